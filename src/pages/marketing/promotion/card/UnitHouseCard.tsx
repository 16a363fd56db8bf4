/*
 * Shows the house of a unit with its picture, name and a line of facts, and opens the house's page
 * on a tap. Everything comes from the unit record that is passed in. Missing facts are left out
 * one by one, and a dash stands for a missing name or an empty line.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { InnerUnitRecord } from '@/api/record/marketing/promotion';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { areaRange, roomsOf } from '@/components/record/house/houseFacts';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';

/** The `translateKeys` for the unit of a keyword or creative. */
export const unitKeys = ['adgroup|houseId', 'adgroup|businessCode', 'adgroup|areaCode'];

/** The house that a keyword or creative promotes; a new house can be opened. */
export function UnitHouseCard({ unit = {} }: { unit?: InnerUnitRecord }) {
  const navigation = useNavigation<Navigation>();
  // An empty object stands in for a missing house, so the reads below give undefined instead of
  // throwing and the card is still drawn.
  const house = unit.houseIdInfo ?? {};
  const area = areaRange(house);
  // `filter(Boolean)` drops undefined and also the empty text that joining no rooms gives, so no
  // stray separators appear. With the area 'A', the business district 'B', a size of 80 and no
  // rooms, the line is 'A-B | 80㎡'.
  const facts = [
    unit.areaCodeName && `${unit.areaCodeName}-${unit.businessCodeName ?? ''}`,
    area && `${area}㎡`,
    roomsOf(house.roomlayoutRoom).join('/'),
  ].filter(Boolean);
  // Without this number there is no page to open, so the row is disabled. The check in the handler
  // is still needed for the types: it narrows the number before it is passed as `id`.
  const { newHouseNo } = house;
  return (
    <Card apart>
      <Txt size={16} bold style={styles.title}>
        推广单元
      </Txt>
      <Touch
        disabled={!newHouseNo}
        style={styles.house}
        onPress={() => newHouseNo && navigation.push('NewHouseDetail', { id: newHouseNo })}
      >
        <HouseThumb url={house.homePage} label="在售" color="#00F225" />
        <View style={styles.facts}>
          <Txt bold numberOfLines={2}>
            {house.name || '—'}
          </Txt>
          <Txt size={12} color="c9" numberOfLines={2}>
            {facts.join(' | ') || '—'}
          </Txt>
        </View>
      </Touch>
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 10 },
  house: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  facts: { flex: 1, minWidth: 0, gap: 6 },
});
