/*
 * Shows the picked house with picture, name, price and place, and opens its page on a touch.
 * Everything is derived from the house that is passed in, with a fallback for each missing text,
 * so an incomplete record still gives a full row.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { houseKindNames, houseKindOf } from '@/api/record/house/houseKind';
import { knownAmount } from '@/api/value/knownAmount';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import type { PickedHouse } from '@/components/record/house/HouseTypePickerModal';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';

/** The chosen house, and the way to its page. */
export function PickedHouseRow({ house }: { house: PickedHouse }) {
  // Taken from the context, so the form around this row needn't pass the navigation down.
  const navigation = useNavigation<Navigation>();
  const { houseNo, homePage, residentialQuartersName } = house;
  // May be without a value; then the picture gets no name of a kind as its label.
  const kind = houseKindOf(houseNo);
  // The two shapes of a picked house keep their price in different fields. The presence of
  // secondHouseNo tells them apart, and also narrows the type for each branch.
  const price = 'secondHouseNo' in house ? house.salePriceAvg : house.averagePrice;
  // Missing parts are dropped before joining, so no stray hyphens appear: with the area missing,
  // city and business district are joined directly. If all three are missing the result is empty,
  // and the address is shown instead.
  const place = [house.cityCodeName, house.areaCodeName, house.businessCodeName].filter(Boolean).join('-');
  return (
    <Touch style={styles.row} onPress={() => openHouseByNo(navigation, houseNo)}>
      <HouseThumb url={homePage} label={kind && houseKindNames[kind]} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Txt bold numberOfLines={2} style={styles.name}>
            {residentialQuartersName || '—'}
          </Txt>
          <Txt size={12}>{knownAmount(price) ?? '—'}元/㎡</Txt>
        </View>
        <Txt size={12} color="c9" numberOfLines={1}>
          {place || house.address}
        </Txt>
      </View>
    </Touch>
  );
}

/**
 * The name takes the width that the price leaves over, and wraps to two lines at most.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 60, height: 40 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
});
