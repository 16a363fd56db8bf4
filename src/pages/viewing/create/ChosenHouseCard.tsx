/*
 * Shows the chosen house as a card with its picture, price and place, and opens its detail page on
 * a tap. New houses and listings share one record type, so the number that is filled in decides
 * the badge and the page to open. The text lines are built in `chosenHouseTexts`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { houseKindNames } from '@/api/record/house/houseKind';
import { knownAmount } from '@/api/value/knownAmount';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { houseFacts, housePlace } from './chosenHouseTexts';
import type { ChosenHouse } from './newViewing';

export function ChosenHouseCard({ house }: { house: ChosenHouse }) {
  const { newHouseNo, secondHouseNo, residentialQuartersName, sellStatusName, salePriceAvg, averagePrice } = house;
  const navigation = useNavigation<Navigation>();
  // A listing is opened by `secondHouseNo`, a new house by `newHouseNo`, and a record with neither
  // opens nothing. `push` puts the page on top of the form, so going back returns to what was
  // entered.
  const open = () => {
    if (secondHouseNo) navigation.push('SecondHouseDetail', { id: secondHouseNo });
    else if (newHouseNo) navigation.push('NewHouseDetail', { id: newHouseNo });
  };
  // The price takes `salePriceAvg` if it is known, otherwise `averagePrice`; with neither the card
  // reads —元/㎡.
  return (
    <Touch accessibilityLabel="房源详情" style={styles.house} onPress={open}>
      <HouseThumb
        url={house.homePage}
        label={houseKindNames[newHouseNo ? 'newHouse' : 'secondHouse']}
        style={styles.cover}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Txt bold numberOfLines={2} style={styles.name}>
            {residentialQuartersName || '—'}
          </Txt>
          {sellStatusName && (
            <Txt size={10} style={styles.status}>
              {sellStatusName}
            </Txt>
          )}
          <Txt size={12} color="warning" style={styles.price}>
            {knownAmount(salePriceAvg) ?? knownAmount(averagePrice) ?? '—'}元/㎡
          </Txt>
        </View>
        <FitTxt size={12} color="c6">
          {houseFacts(house)}
        </FitTxt>
        <PlaceLine text={housePlace(house)} />
      </View>
    </Touch>
  );
}

/**
 * Only the name may shrink in the title line. The status and the price keep their full width, and
 * the auto margin pushes the price to the right edge.
 */
const styles = StyleSheet.create({
  house: { flexDirection: 'row', gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  cover: { width: 80, height: 70 },
  texts: { flex: 1, justifyContent: 'space-evenly' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  status: { flexShrink: 0, color: '#2C923A' },
  price: { flexShrink: 0, marginLeft: 'auto' },
});
