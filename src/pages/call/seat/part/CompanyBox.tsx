import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface CompanyBoxProps {
  name?: string;
  children?: ReactNode;
}

/** The firm that has a seat or a number, and who uses it there. */
export const CompanyBox = ({ name, children }: CompanyBoxProps) => (
  <View style={styles.box}>
    <Txt>{name || '—'}</Txt>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 8, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: 8 },
});
