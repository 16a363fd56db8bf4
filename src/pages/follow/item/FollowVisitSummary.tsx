/*
 * Lists what is known of a viewing as labelled lines and leaves out those without a value. The
 * lines are built as data first, then filtered, and only then cut to the folded length, so a fold
 * never spends a place on an empty line. `open` is the only state, and `FoldToggle` switches it.
 * Houses and prices go in as elements made by two helpers, one for running text and one for boxes.
 */
import { useNavigation } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PricingEntry } from '@/api/record/follow/followUp';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import { FoldToggle } from '@/components/ui/button/FoldToggle';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { FollowRow, RelatedHouse } from './followRow';

/**
 * Counts lines that have a value, not rows on the screen: two `half` lines can share a row.
 */
const folded = 5;

/** The report on a viewing: its first lines, and all of them after a tap. */
export function FollowVisitSummary({ info }: { info: FollowRow }) {
  const [open, setOpen] = useState(false);
  const { visitors, pricing } = info;
  // Visitors with neither a name nor a relation are dropped. `visitors` may be an empty object, in
  // which case `came` is undefined and the line for them falls away too.
  const came = visitors.infos?.filter((one) => one?.name || one?.related);
  // A line disappears when its value is falsy, which covers undefined, an empty text, a count of 0
  // and the `false` of a failed condition. A payment of "0" gives `false`, while "30" gives "30万".
  // The labels serve as keys, so they must differ. The one empty label marks the prices, which are
  // boxes and are drawn without a surrounding `Txt`.
  const lines = [
    { label: '首付是否已到位', value: Number(info.downPaymentsState) === 1 ? '否' : '是', half: true },
    { label: '首付', value: Number(info.payment || 0) !== 0 && `${info.payment}万`, half: true },
    { label: '总价预算(万元)', value: info.totalBudget, half: true },
    { label: '预计购房周期', value: info.purchasePeriod, half: true },
    { label: '购房原因', value: info.purchaseReason },
    { label: '来访人数', value: visitors.count },
    { label: '来访人', value: came?.map((one) => `${one?.name || '—'}:${one?.related || '—'}`).join('；') },
    { label: '工作单位', value: info.workplace },
    { label: '单位地址', value: info.companyAddress },
    { label: '交通工具', value: info.traffic },
    { label: '带看楼盘', value: info.houseInfo.length > 0 && <HouseNames houses={info.houseInfo} /> },
    { label: '满意楼盘', value: info.likedHouses.length > 0 && <HouseNames houses={info.likedHouses} /> },
    { label: '未购买原因', value: info.notPurchaseReason },
    { label: '', value: pricing.length > 0 && <Prices pricing={pricing} /> },
    { label: '反馈总结', value: info.opinion },
  ].filter(({ value }) => Boolean(value));

  // `slice(0, undefined)` keeps everything. With 8 filled lines, 5 are drawn while folded and 8
  // once open.
  return (
    <View style={styles.box}>
      <View style={styles.lines}>
        {lines.slice(0, open ? undefined : folded).map(({ label, value, half }) => (
          <View key={label} style={half ? styles.half : styles.full}>
            {label ? (
              <Txt size={12} style={styles.text}>
                <Txt size={12} color="c9">
                  {label}：
                </Txt>
                {value}
              </Txt>
            ) : (
              value
            )}
          </View>
        ))}
      </View>
      <FoldToggle open={open} setOpen={setOpen} more="查看全部信息" />
    </View>
  );
}

/**
 * Returns bare fragments, to be placed inside the `Txt` of a line, so that the names flow and wrap
 * as one sentence. The separator comes before each name but the first: two houses read "A；B", and
 * each name opens its own house.
 */
function HouseNames({ houses }: { houses: RelatedHouse[] }) {
  const navigation = useNavigation<Navigation>();
  return houses.map(({ houseId, houseName }, i) => (
    <Fragment key={houseId}>
      {i > 0 && '；'}
      <Txt size={12} color="primary" accessibilityRole="link" onPress={() => openHouseByNo(navigation, houseId)}>
        {houseName}
      </Txt>
    </Fragment>
  ));
}

/**
 * Each entry has its own box, with "—" for whatever is missing. The three texts can serve as keys
 * because each begins with a different label.
 */
const Prices = ({ pricing }: { pricing: PricingEntry[] }) => (
  <View style={styles.prices}>
    {pricing.map(({ key, room, price, discount }) => (
      <View key={key} style={styles.price}>
        {[`房号：${room || '—'}`, `价格：${price || '—'}元/㎡`, `优惠：${discount || '—'}万元`].map((text) => (
          <Txt key={text} size={12} style={styles.text}>
            {text}
          </Txt>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 10, paddingTop: 10, borderRadius: 6, backgroundColor: colors.cf9 },
  lines: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6 },
  half: { width: '50%', paddingRight: 6 },
  full: { width: '100%' },
  text: { lineHeight: 18 },
  prices: { gap: 6 },
  price: { padding: 8, borderRadius: 6, backgroundColor: colors.cf },
});
