/*
 * Lays out one titled block: a head row of fixed height with the title as an accessibility header,
 * the optional `beside` and the edit link, and the children below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditLink } from '@/components/ui/button/EditLink';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface TradeSectionProps {
  title: string;
  /** Drawn right behind the title. */
  beside?: ReactNode;
  edit(): void;
  children: ReactNode;
}

/** One of several sections that share a card. */
export const TradeSection = ({ title, beside, edit, children }: TradeSectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Txt size={16} bold accessibilityRole="header">
        {title}
      </Txt>
      {beside}
      <View style={styles.edit}>
        <EditLink onPress={edit} />
      </View>
    </View>
    {children}
  </View>
);

/**
 * The auto margin of `edit` takes up the free width of the row, which keeps the link at the right
 * edge with or without `beside`.
 */
const styles = StyleSheet.create({
  section: { gap: 10, paddingBottom: 10 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  edit: { marginLeft: 'auto' },
});
