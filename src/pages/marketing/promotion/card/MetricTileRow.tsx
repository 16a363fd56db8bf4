import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import type { Figures } from '@/api/record/marketing/promotion';
import { toMoney } from '@/api/value/format';
import { RowStrip } from '@/components/record/RowStrip';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';
import { clickPrice, clickRate } from '../figures';

interface Tile {
  label: string;
  value: Amount;
  tip?: string;
  /** Opens the editor of the value. */
  edit?(): void;
}

interface MetricTileRowProps {
  /** The id of the row's record: a list row that is used again then scrolls back to its start. */
  owner: string;
  tiles: readonly Tile[];
}

export const figureTiles = (row: Figures): Tile[] => [
  { label: '消费(元)', value: toMoney(row.cost) },
  { label: '展现(次)', value: row.impression || 0 },
  { label: '点击(次)', value: row.click || 0 },
  { label: '点击率', value: clickRate(row), tip: '点击率=点击/展现' },
  { label: '平均点击价格(元)', value: clickPrice(row) },
];

/** The number of customers and the cost of each; "—" where the backend sends none. */
export const customerTiles = ({ kh, kdj }: { kh?: Amount; kdj?: Amount } = {}): Tile[] => [
  { label: '客户总数(组)', value: kh ?? '—' },
  { label: '平均客单价(元/组)', value: kdj ?? '—', tip: '平均客单价(元/组)=总消费/客户数' },
];

/** A row of figures that scrolls sideways. A tap on it doesn't open the card around it. */
export const MetricTileRow = ({ owner, tiles }: MetricTileRowProps) => (
  <Touch accessibilityRole={undefined} tabIndex={-1} pressedOpacity={1} style={styles.strip}>
    <RowStrip owner={owner} contentContainerStyle={styles.row}>
      {tiles.map((tile) =>
        tile.edit ? (
          <Touch key={tile.label} accessibilityLabel={`修改${tile.label}`} style={styles.tile} onPress={tile.edit}>
            <TileTexts {...tile} />
          </Touch>
        ) : (
          <View key={tile.label} style={styles.tile}>
            <TileTexts {...tile} />
          </View>
        ),
      )}
    </RowStrip>
  </Touch>
);

const TileTexts = ({ label, value, tip, edit }: Tile) => (
  <>
    <View style={styles.line}>
      <Txt bold color={edit ? 'primary' : 'c3'}>
        {value}
      </Txt>
      {edit && <Pencil size={12} color={colors.primary} />}
    </View>
    <View style={styles.line}>
      <Txt size={10} color="c9">
        {label}
      </Txt>
      {tip && <Tip message={tip} size={12} />}
    </View>
  </>
);

const styles = StyleSheet.create({
  strip: { cursor: 'auto' },
  row: { gap: 8, cursor: 'auto' },
  tile: {
    // Narrow enough for the next tile to peek in at the edge, also on the narrowest phones.
    minWidth: 64,
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.cf9,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
