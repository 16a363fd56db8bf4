/*
 * Lays out entries as tappable icons with labels, wrapping into rows of a given number of columns.
 * A tap hands the entry's open, which may be undefined, to gotoPage, so the parent decides what
 * then happens.
 */
import { StyleSheet, View } from 'react-native';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import type { GotoPage, MineEntry } from './entry';

interface EntryGridProps {
  entries: readonly MineEntry[];
  columns?: number;
  gotoPage: GotoPage;
}

/**
 * Labels serve as React keys, so they must differ within one grid. Four columns make each entry
 * 25% wide.
 */
export const EntryGrid = ({ entries, columns = 4, gotoPage }: EntryGridProps) => (
  <View style={styles.grid}>
    {entries.map(({ label, icon: Icon, open }) => (
      <Touch key={label} style={[styles.entry, { width: `${100 / columns}%` }]} onPress={() => gotoPage(open)}>
        <Icon size={24} strokeWidth={1.6} color={colors.c6} />
        <FitTxt size={12} color="c6">
          {label}
        </FitTxt>
      </Touch>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { alignItems: 'center', gap: 8, paddingVertical: 10, paddingHorizontal: 3 },
});
