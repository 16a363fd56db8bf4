/*
 * Draws one intended house as a card with two separate press areas. The upper one shows the
 * picture, name, price and facts and opens the house; the lower one shows how many customers want
 * it and calls back to the list. The texts come from the helpers in intentionTexts, and the kind
 * of house is derived from its number.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { IntentionHouse } from '@/api/record/customer/intention';
import { houseKindNames, houseKindOf } from '@/api/record/house/houseKind';
import { Toast } from '@/api/toast';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { intentionFacts, intentionName, intentionPrice } from './intentionTexts';

interface IntentionHouseCardProps {
  house: IntentionHouse;
  /** Shows who else wants this house. */
  openCustomers(): void;
}

/** A house that a customer is interested in, and how many others are. */
export function IntentionHouseCard({ house, openCustomers }: IntentionHouseCardProps) {
  const navigation = useNavigation<Navigation>();
  // houseObj holds the details and may be missing, so the picture is read from it with care. The
  // counts stand on the record itself.
  const { houseNo, houseObj, companyCount, platformCount } = house;
  // The price comes as a pair so that the number can be bold and coloured while its unit stays
  // plain.
  const [price, unit] = intentionPrice(house);
  // Used twice: for the label on the picture, and to decide whether the house can be opened.
  const kind = houseKindOf(houseNo);
  // A number that yields no kind has no page to go to, so the user gets a message instead of a
  // navigation.
  const open = () => (kind ? openHouseByNo(navigation, houseNo) : Toast.show('数据异常'));
  // The two press areas are siblings, not nested, so pressing the counts doesn't open the house as
  // well.
  return (
    <View style={styles.card}>
      <Touch style={styles.house} onPress={open}>
        <HouseThumb url={houseObj?.homePage} label={kind && houseKindNames[kind]} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Txt bold numberOfLines={2} style={styles.name}>
              {intentionName(house)}
            </Txt>
            <Txt size={10} color="c6">
              <Txt bold color="warning">
                {price}
              </Txt>
              {unit}
            </Txt>
          </View>
          <FitTxt size={10} color="c9">
            {intentionFacts(house)}
          </FitTxt>
          <Txt size={10} color="c9">
            同楼盘成交分：0
          </Txt>
        </View>
      </Touch>
      <Touch style={styles.counts} onPress={openCustomers}>
        <Count label="本公司客户：" value={companyCount} />
        <View style={styles.divider} />
        <Count label="平台客户：" value={platformCount} />
      </Touch>
    </View>
  );
}

/**
 * A missing count is shown as 0. Being a constant, it is set only after the card's function is
 * defined, which works because the card reads it when it renders, not when the module loads.
 */
const Count = ({ label, value }: { label: string; value?: number }) => (
  <Txt size={12} color="c6">
    {label}
    <Txt size={12} color="primary">
      {value ?? 0}
    </Txt>
  </Txt>
);

/**
 * The card draws the outer border and the counts add only a line at their top, which separates the
 * two press areas.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card, backgroundColor: colors.cf },
  house: { flexDirection: 'row', gap: 8, padding: 8 },
  texts: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  counts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    height: 32,
    borderTopWidth: 1,
    borderColor: colors.cf6,
  },
  divider: { width: 1, height: 10, backgroundColor: colors.cd9 },
});
