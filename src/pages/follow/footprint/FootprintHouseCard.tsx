/*
 * Draws a pressable card with a house's picture, name, average price and size. Opening it relies
 * on houseNo alone, so the details in house serve only for display and may be missing. In that
 * case the empty default object makes each field undefined, and name, price and size each fall
 * back to a dash.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { HouseInfo } from '@/api/record/customer/customer';
import { knownAmount } from '@/api/value/knownAmount';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { sizeFacts } from '@/components/record/house/houseFacts';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface FootprintHouseCardProps {
  /**
   * Handed to openHouseByNo on a press, and kept apart from house so that a card without details
   * still passes on its number.
   */
  houseNo?: string;
  /** Missing when the backend doesn't know the house any more. */
  house?: HouseInfo;
  /** Tells on the picture whether the house is on sale. */
  showState?: boolean;
}

/** The house that a visitor looked at. */
export function FootprintHouseCard({ houseNo, house = {}, showState }: FootprintHouseCardProps) {
  const navigation = useNavigation<Navigation>();
  // The price falls back with ??, so only null or undefined from knownAmount becomes a dash. The
  // name and the joined size facts use ||, because there an empty text has to become a dash too:
  // no facts join to ''.
  return (
    <Touch style={styles.card} onPress={() => openHouseByNo(navigation, houseNo)}>
      <HouseThumb url={house.homePage} label={showState ? house.sellStatusName : undefined} />
      <View style={styles.text}>
        <View style={styles.line}>
          <Txt numberOfLines={2} style={styles.name}>
            {house.name || '—'}
          </Txt>
          <Txt size={12} color="c6">
            <Txt bold color="warning">
              {knownAmount(house.averagePrice) ?? '—'}
            </Txt>
            元/㎡
          </Txt>
        </View>
        <FitTxt size={12} color="c9">
          {sizeFacts(house).join(' | ') || '—'}
        </FitTxt>
      </View>
    </Touch>
  );
}

/**
 * Both the text column and the name take the free width, so a long name wraps within its two lines
 * and leaves the price its place.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 8, padding: 8, borderRadius: radii.card, backgroundColor: colors.cf9 },
  text: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
