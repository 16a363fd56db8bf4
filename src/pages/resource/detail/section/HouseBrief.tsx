/*
 * Shows a house in one row: picture, name, state, price and rooms. The house's numbers decide its
 * kind, which sets the picture's label and the page to open; its transaction type decides the
 * state and which price is shown. The two are worked out separately, so a new house or a community
 * without a transaction type still gets a state and a price.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { houseKindNames, houseKindOf } from '@/api/record/house/houseKind';
import type { LeadDetail, LeadHouse } from '@/api/record/resource/lead';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import { knownAmount } from '@/api/value/knownAmount';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { leadHouseRooms, unbroken } from '../../lead/leadTexts';

interface HouseBriefProps {
  /** Number of the house, where `house` lacks it. */
  houseNo?: string;
  house?: LeadHouse & Pick<LeadDetail, 'areaCodeName' | 'businessCodeName'>;
}

/**
 * Indexed by the transaction type: 0, which also stands for a missing one, reads 在售, 2 reads 出租
 * and 3 reads 租售. The order therefore must not change; a type beyond the list falls back to 在售.
 */
const states = ['在售', '出售', '出租', '租售'];

/** A house that has to do with a lead; a tap opens its page. */
export function HouseBrief({ houseNo, house = {} }: HouseBriefProps) {
  const navigation = useNavigation<Navigation>();
  // The type may come as '2' or 2, and both become 2. A missing one gives NaN, which turns into 0.
  const transaction = Number(house.transactionType) || 0;
  // From the most specific to the least: a listing often carries its community's number too, so
  // with SH1 and RD1 the tap must open SH1. The `houseNo` prop counts only if the house has none
  // of the three.
  const number = house.secondHouseNo || house.newHouseNo || house.residentialQuarterNo || houseNo;
  // A number of no known kind disables the tap, as there is no page to open for it.
  const kind = houseKindOf(number);
  // Changes only the label, from 二手房 to 租房; the page that opens is the same.
  const isFlatToLet = kind === 'secondHouse' && transaction === transactionTypes.rent;
  const [price, unit] = priceOf(house, transaction);
  return (
    <Touch disabled={!kind} style={styles.row} onPress={() => openHouseByNo(navigation, number)}>
      <HouseThumb
        url={house.homePage}
        label={kind && (isFlatToLet ? '租房' : houseKindNames[kind])}
        style={styles.thumb}
      />
      <View style={styles.texts}>
        <View style={styles.title}>
          <Txt numberOfLines={2} style={styles.name}>
            {house.name || house.residentialQuartersName || '—'}
          </Txt>
          <Txt size={10} color="success" style={styles.whole}>
            {states[transaction] ?? '在售'}
          </Txt>
          <Txt bold style={[styles.whole, styles.price]}>
            {knownAmount(price) ?? '—'}
            <Txt size={10} color="c9">
              {unit}
            </Txt>
          </Txt>
        </View>
        <Txt size={12} color="c9" numberOfLines={2}>
          {unbroken(leadHouseRooms(house))}
        </Txt>
      </View>
    </Touch>
  );
}

/**
 * Picks the amount and its unit together, so that they can't get out of step. Type 0 gives the
 * average, such as 20000元/㎡, type 2 the rent, such as 4500元/月, and the others the sale price, such
 * as 210万元, so a house both for sale and to let shows its sale price.
 */
function priceOf({ rentPriceSum, salePriceSum, averagePrice }: LeadHouse, transaction: number) {
  if (!transaction) return [averagePrice, '元/㎡'];
  return transaction === transactionTypes.rent ? [rentPriceSum, '元/月'] : [salePriceSum, '万元'];
}

/**
 * `whole` keeps the state and the price from shrinking, so a long name wraps instead.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  thumb: { width: 60 },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  price: { marginLeft: 'auto' },
});
