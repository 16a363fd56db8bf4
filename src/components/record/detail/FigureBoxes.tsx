/*
 * Splits a row evenly among the figures, one box each, and keys the boxes by label, so labels
 * within one set have to differ.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';
import { Figure, type FigureProps } from './Figure';

/** Figures side by side, each in a box of its own. */
export const FigureBoxes = ({ figures }: { figures: readonly FigureProps[] }) => (
  <View style={styles.row}>
    {figures.map((figure) => (
      <View key={figure.label} style={styles.box}>
        <Figure {...figure} />
      </View>
    ))}
  </View>
);

/**
 * `flex: 1` with `minWidth: 0` keeps the boxes equally wide, however long their content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  box: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: colors.cf9,
  },
});
