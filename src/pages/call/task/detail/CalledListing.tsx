/*
 * Draws one listing as a row: picture, name, transaction tag and price, with a line of facts
 * below. `factsOf` builds that line from whichever details the record has. Nothing is loaded here;
 * the parent supplies the listing and the action for a press.
 */
import { StyleSheet, View } from 'react-native';
import type { RoomCounts } from '@/api/record/house/housePlace';
import type { SecondHouseRecord } from '@/api/record/secondHouse/secondHouse';
import { knownAmount, measured } from '@/api/value/knownAmount';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { areaRange, roomsOf } from '@/components/record/house/houseFacts';
import { roomsText, transactionName } from '@/components/record/secondHouse/listingTexts';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';

interface CalledListingProps {
  /**
   * A task's answer may carry these details besides the usual record; each is optional, and
   * `factsOf` skips what is missing.
   */
  listing: Partial<SecondHouseRecord> & {
    areaName?: string;
    businessName?: string;
    houseAreaMin?: number;
    houseAreaMax?: number;
    roomlayoutRoom?: RoomCounts;
  };
  onPress(): void;
}

/** A listing whose owner a robot calls. */
export const CalledListing = ({ listing, onPress }: CalledListingProps) => (
  <Touch style={styles.row} onPress={onPress}>
    <HouseThumb url={listing.homePage} style={styles.picture} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Txt bold numberOfLines={1} style={styles.name}>
          {listing.residentialQuartersName || '—'}
        </Txt>
        <TagList tint small bgColor="#E8FFE6" color="#10C200" tags={[transactionName(listing) ?? '在售']} />
        <Txt size={12} color="primary">
          {knownAmount(listing.salePriceSum) ?? '—'}万/套
        </Txt>
      </View>
      <Txt size={12} color="c9" numberOfLines={1}>
        {factsOf(listing)}
      </Txt>
    </View>
  </Touch>
);

/** "工业园区-湖东 | 98㎡ | 3室 | 3室2厅" */
function factsOf(listing: CalledListingProps['listing']): string {
  // The place is shown only if both names are known, so no dash is left hanging beside a single
  // one.
  const { areaName, businessName } = listing;
  const area = areaRange(listing);
  // Several room counts share one unit: 2 and 3 give "2/3室". No counts give an empty text, which
  // is dropped below.
  const rooms = roomsOf(listing.roomlayoutRoom).join('/');
  const facts = [
    areaName && businessName && `${areaName}-${businessName}`,
    area && `${area}㎡`,
    measured(listing.houseArea, '㎡'),
    rooms && `${rooms}室`,
    roomsText(listing),
  ];
  // Missing facts leave no stray separators: with only the house area of 98 and the room text
  // known, the line reads "98㎡ | 3室2厅". With none at all it is a dash.
  return facts.filter(Boolean).join(' | ') || '—';
}

/**
 * The picture has a fixed size and `texts` takes the rest. Within the line only `name` stretches,
 * so a long name is cut off before the tag and the price lose their room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 70, height: 50 },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1 },
});
