/*
 * Loads the new houses around one point and shows them twice: as markers on a small map and, if
 * wanted, as rows with their distance. Both views read the same result of useRecord, so they hold
 * the same houses. The arrow in the header opens the full map search at the same point. The point
 * comes from the caller, which must have turned the coordinates into numbers.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IntentionHouseInfo } from '@/api/record/customer/intention';
import { type NewHouseRecord, signedPromotion } from '@/api/record/newHouse/newHouse';
import { getDistance } from '@/api/value/getDistance';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { inTenThousands } from '@/components/record/house/houseFacts';
import { useRecord } from '@/components/record/useRecord';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors } from '@/components/ui/theme';
import type { MapPoint } from '@/platform/map/types';
import { NearbyMap } from './NearbyMap';
import { Distance, NewHouseRow } from './NewHouseRow';
import { translateKeys } from './translateKeys';

interface IntentionMapSectionProps {
  /** The house in the middle. */
  house: IntentionHouseInfo & MapPoint;
  /**
   * Adds the rows below the map; the map is shown either way.
   */
  showList: boolean;
}

/**
 * Declared const so that the type of the chosen kind follows from these keys: 'loupan' or
 * 'second'.
 */
const kinds = [
  { key: 'loupan', label: '新房(签约)' },
  { key: 'second', label: '二手房(有效)' },
] as const;

/** The new houses that the firm sells around the house that the customer wants most. */
export function IntentionMapSection({ house, showList }: IntentionMapSectionProps) {
  const { latitude, longitude, cityCode, newHouseNo } = house;
  // Only the coordinates, without the rest of the house. The query, the map, the distances and the
  // map search all start from this one point.
  const position = { latitude, longitude };
  const navigation = useNavigation<Navigation>();
  const [kind, setKind] = useState<(typeof kinds)[number]['key']>('loupan');
  // Asks only for houses with the signed promotion status. The chosen kind is not among the
  // parameters, so switching tabs doesn't change the query.
  const { data, refresh } = useRecord({
    fetchName: 'newHouseList',
    params: { ...position, ownPromotionStatus: signedPromotion },
    translateKeys,
  });
  // Empty until the first answer, so the map appears at once with just its middle point.
  const houses = data?.data ?? [];

  const change = (next: typeof kind) => {
    setKind(next);
    // Listings aren't loaded yet: the new houses stay on the map.
    if (next === 'loupan') refresh();
  };
  // Hands over the city and the new house's number along with the point, so the search starts from
  // this house.
  const openMap = () =>
    navigation.push('MapSearch', { type: 'loupan', city: cityCode, initHouse: newHouseNo, customer: true, position });

  // The key of the map is built from the coordinates. Another point therefore mounts a new map,
  // which starts again at its first zoom instead of keeping the old one.
  return (
    <DetailCard
      title="地图周边"
      tips="指意向地址-签约/有效的房源"
      right={
        <Touch hitSlop={10} accessibilityLabel="地图找房" onPress={openMap}>
          <ChevronRight size={16} color={colors.c9} />
        </Touch>
      }
    >
      <View style={styles.kinds}>
        {kinds.map(({ key, label }) => {
          // Sets both the background and the text colour of the tab, so the two can't disagree.
          const isActive = key === kind;
          return (
            <TabTouch
              key={key}
              active={isActive}
              style={[styles.kind, isActive && styles.active]}
              onPress={() => change(key)}
            >
              <Txt color={isActive ? 'primary' : 'c9'}>{label}</Txt>
            </TabTouch>
          );
        })}
      </View>
      <NearbyMap key={`${latitude},${longitude}`} position={position} houses={houses} />
      {showList &&
        houses.map((one) => (
          <NewHouseRow
            key={one.newHouseNo}
            house={one}
            label={one.sellStatusName}
            price={`${inTenThousands(one.averagePrice)}万`}
            between=""
            right={<Distance kilometres={kilometresTo(one, position)} />}
          />
        ))}
    </DetailCard>
  );
}

/**
 * Gives whole kilometres as text: 1499 metres become '1', 1500 become '2', and 400 become '0'.
 * Missing coordinates give a dash, and so does a distance of exactly 0.
 */
function kilometresTo({ latitude, longitude }: NewHouseRecord, from: MapPoint): string {
  if (!latitude || !longitude) return '—';
  const metres = getDistance(from.latitude, from.longitude, latitude, longitude);
  return metres ? String(Math.round(metres / 1000)) : '—';
}

/**
 * The fixed minimum width keeps the two tabs alike even though their labels differ in length.
 */
const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', alignSelf: 'center' },
  kind: {
    minWidth: 100,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 6,
  },
  active: { backgroundColor: colors.bg3 },
});
