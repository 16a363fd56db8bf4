/*
 * Lays out a row of equally wide tiles, each with a number above its label. The caller supplies
 * the numbers and what a tap does; nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import { toMoney } from '@/api/value/format';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';

interface CountTile {
  /**
   * Also serves as the React key, so two tiles of one row mustn't have the same label.
   */
  label: string;
  count?: Amount;
  onPress(): void;
}

/** The numbers of units, keywords and so on in a plan or unit; a tap on one lists them. */
export const CountTiles = ({ tiles }: { tiles: readonly CountTile[] }) => (
  <View style={styles.row}>
    {tiles.map(({ label, count, onPress }) => (
      <Card key={label} style={styles.tile} onPress={onPress}>
        <Txt size={18} bold>
          {toMoney(count, 0)}
        </Txt>
        <Txt size={12} color="c9" numberOfLines={1}>
          {label}
        </Txt>
      </Card>
    ))}
  </View>
);

/**
 * `flex: 1` with `minWidth: 0` keeps the tiles equally wide however long a label is; the label is
 * then cut to its one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginHorizontal: spacings.page, marginBottom: spacings.card },
  tile: { flex: 1, minWidth: 0, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
});
