/*
 * Draws a row of three pressable figures for a project: its average price, its built area and its
 * room counts. A note about the data's age follows when `endAveragePrice` is set. The price figure
 * and the note's link share one handler that pushes the price log, while the area and room figures
 * share another that pushes the list of room layouts. What is shown comes straight from the props;
 * nothing is fetched or kept in state here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { knownAmount } from '@/api/value/knownAmount';
import { Figure } from '@/components/record/detail/Figure';
import { roomCountsText } from '@/components/record/house/houseFacts';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { NewHouseCardProps } from './NewHouseBasicCard';

/** What homes in a project cost, how large they are, and since when that is known. */
export function NewHouseFigures({ newHouseNo, house, community }: NewHouseCardProps) {
  const navigation = useNavigation<Navigation>();
  // Despite its name, `endAveragePrice` is printed as the time of the last update: the note shows
  // the part before its first space, so the time of day is cut off.
  const { averagePrice, referencePrice, endAveragePrice, residentialQuarterNo } = house;
  const openPrices = () =>
    navigation.push('OperateLog', { fetchName: 'newHouseLog', fieldName: 'averagePrice', newHouseNo });
  // The layouts are looked up by the community's number, so without one a press does nothing.
  // `price` passes on the raw average price, not the text shown in the figure.
  const openLayouts = () => {
    if (!residentialQuarterNo) return;
    navigation.push('RoomLayoutList', { residentialQuarterNo, disabled: true, price: averagePrice });
  };

  return (
    <>
      <View style={styles.figures}>
        <Figure
          value={knownAmount(averagePrice)}
          unit="元/㎡"
          label={`约${knownAmount(referencePrice) ?? '—'}万/套起`}
          onPress={openPrices}
        />
        <View style={styles.divider} />
        <Figure value={areaOf(house)} label="建面" onPress={openLayouts} />
        <View style={styles.divider} />
        <Figure
          value={roomCountsText(house.roomlayoutRoom)}
          label={community?.buildHeightName || '—'}
          onPress={openLayouts}
        />
      </View>
      {endAveragePrice && (
        <View style={styles.note}>
          <Txt size={10} color="c9" style={styles.text}>
            提示：以上数据更新于{endAveragePrice.split(' ')[0]}，最新报价以开发商为准。
          </Txt>
          <RecordLink onPress={openPrices} />
        </View>
      )}
    </>
  );
}

/** Opens the log of a value. */
export const RecordLink = ({ onPress }: { onPress(): void }) => (
  <Touch accessibilityRole="link" hitSlop={10} onPress={onPress}>
    <Txt size={12} color="primary">
      记录
    </Txt>
  </Touch>
);

/** "89-143㎡", or the one end that is known. */
function areaOf({ houseAreaMin, houseAreaMax }: NewHouseDetail) {
  // An unknown end is dropped here, so 89 with no maximum gives "89㎡" rather than a dangling dash.
  const ends = [houseAreaMin, houseAreaMax].map(knownAmount).filter(Boolean);
  // The set merges equal ends and keeps the smaller first: 89 and 143 give "89-143㎡", 89 and 89
  // give "89㎡". With neither end known the result is undefined, not a bare unit.
  return ends.length ? `${[...new Set(ends)].join('-')}㎡` : undefined;
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  divider: { width: 1, height: 30, backgroundColor: colors.ce },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
