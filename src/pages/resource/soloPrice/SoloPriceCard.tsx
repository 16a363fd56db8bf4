/*
 * Turns the stored JSON text of one price column into a card with a tile for each kind of house
 * and two further limits below. The parsed rule feeds the display and is also what the editor
 * starts from. `priceKinds` names the two fields of the rule that hold the current and the former
 * price of a kind, and `soloDiscount` compares them.
 */
import { StyleSheet, View } from 'react-native';
import type { SoloPriceRule } from '@/api/record/resource/soloPrices';
import { readJson } from '@/api/value/readJson';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { ConfigCard } from './ConfigCard';
import { priceKinds, shownAmount, soloDiscount } from './soloPrices';

interface SoloPriceCardProps {
  title: string;
  /** The stored prices as a JSON text. */
  text?: string;
  /** Missing until it is known what is stored. */
  onEdit?(rule: SoloPriceRule): void;
}

/** What one kind of leads costs, by the house that they are about. */
export function SoloPriceCard({ title, text, onEdit }: SoloPriceCardProps) {
  const rule = readJson<SoloPriceRule>(text);
  // The pencil works just when `onEdit` is given, and then hands over the whole rule, including
  // the fields shown in the foot. A kind without a discount reads 0 here, where the editor shows a
  // dash.
  return (
    <ConfigCard title={title} note="*小区的价格按照二手房价格" onEdit={onEdit && (() => onEdit(rule))}>
      <View style={styles.row}>
        {priceKinds.map((kind) => (
          <View key={kind.name} style={styles.tile}>
            <Txt size={10} color="primary" style={styles.kind}>
              {kind.name}
            </Txt>
            <Txt size={12}>
              <Txt size={16} bold>
                {shownAmount(rule[kind.now])}
              </Txt>
              币/条
            </Txt>
            <Txt size={10} color="c9" style={styles.before}>
              原价:{shownAmount(rule[kind.before])}币/条
            </Txt>
            <Txt size={10} color="warning">
              折扣{soloDiscount(rule, kind) ?? 0}折
            </Txt>
          </View>
        ))}
      </View>
      <View style={styles.foot}>
        <Txt size={12} color="c6">
          转客户次数：{shownAmount(rule.transferCustomerNumber)}次
        </Txt>
        <Txt size={12} color="c6">
          延迟时间：{shownAmount(rule.delayTime)}min
        </Txt>
      </View>
    </ConfigCard>
  );
}

/**
 * `flex: 1` gives the tiles equal widths whatever the length of their prices.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingBottom: 10,
    borderRadius: radii.card,
    backgroundColor: colors.cf9,
  },
  kind: { paddingHorizontal: 8, lineHeight: 18, borderRadius: 6, overflow: 'hidden', backgroundColor: colors.bg4 },
  before: { textDecorationLine: 'line-through' },
  foot: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 6 },
});
