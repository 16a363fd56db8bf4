/*
 * Lays out labelled figures as framed cells that wrap into rows. Values arrive ready to show, and
 * a cell reacts to a tap only if its figure brings an `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';

interface StatFigure {
  /**
   * Also the React key of the cell, so it must be unique within a grid.
   */
  label: string;
  value: string | number;
  /** Explains how the figure comes about. */
  tip?: string;
  /**
   * Without it the cell is disabled and isn't announced as a button.
   */
  onPress?(): void;
}

/** Framed figures, three or two in a row. */
export function StatFigureGrid({ figures, columns = 3 }: { figures: readonly StatFigure[]; columns?: 2 | 3 }) {
  return (
    <View style={styles.grid}>
      {figures.map(({ label, value, tip, onPress }) => (
        <Touch
          key={label}
          style={[styles.cell, columns === 2 && styles.wide]}
          disabled={!onPress}
          accessibilityRole={onPress ? 'button' : 'none'}
          onPress={onPress}
        >
          <View style={styles.value}>
            <FitTxt size={18} bold style={styles.number}>
              {value}
            </FitTxt>
            {tip && <Tip message={tip} size={12} />}
          </View>
          <FitTxt size={10} color="c6">
            {label}
          </FitTxt>
        </Touch>
      ))}
    </View>
  );
}

/**
 * Three bases of 30% leave a tenth of the row for two gaps of 8, and a fourth cell wraps; two of
 * 45% work likewise. `flexGrow` shares out the rest, so a lone last cell fills its row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: {
    flexGrow: 1,
    flexBasis: '30%',
    minWidth: 0,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.bg4,
    borderRadius: 8,
  },
  wide: { flexBasis: '45%' },
  value: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 2 },
  number: { flexShrink: 1, color: '#1F4E8C' },
});
