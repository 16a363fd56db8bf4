/*
 * Lays out a firm's logo, its name above a note, and whatever the caller adds at the end. A
 * missing name shows as a dash.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CompanyLogo } from '@/components/record/organization/CompanyLogo';
import { Txt } from '@/components/ui/Txt';

interface CompanyHeadProps {
  logo?: string;
  name?: string;
  note: string;
  /** Shown at the right end. */
  children?: ReactNode;
}

/** A firm that has seats or numbers. */
export const CompanyHead = ({ logo, name, note, children }: CompanyHeadProps) => (
  <View style={styles.row}>
    <CompanyLogo logo={logo} />
    <View style={styles.texts}>
      <Txt size={16}>{name || '—'}</Txt>
      <Txt size={12} color="c9">
        {note}
      </Txt>
    </View>
    {children}
  </View>
);

/**
 * The texts take all the width that is left, which pushes the children to the right end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 6 },
});
