/*
 * Finds out the kind of a house from its number, requests the matching record and converts it for
 * the poster. The caller gets the record for its loading state, and the house once there is data.
 */
import { houseKindOf } from '@/api/record/house/houseKind';
import { useRecord } from '@/components/record/useRecord';
import type { RecordState } from '@/components/record/WhenLoaded';
import { ofCommunity, ofListing, ofNewHouse, type PosterHouse } from './posterHouse';

interface LoadedPosterHouse {
  record: RecordState;
  /**
   * Undefined until the record has data, and for a number of unknown kind.
   */
  house?: PosterHouse;
}

/** Loads the house with this number; the number tells its kind. */
export function usePosterHouse(houseNo = ''): LoadedPosterHouse {
  const kind = houseKindOf(houseNo);
  // All three hooks run on every render, as React needs the same hooks in the same order; only the
  // one of the matching kind gets a `fetchName`.
  const newHouse = useRecord({
    fetchName: kind === 'newHouse' ? 'newHouseDetail' : undefined,
    params: { newHouseNo: houseNo, rdFlag: true },
    translateKeys: [
      'customerTag',
      'decorateType',
      'propertyType',
      'sellStatus',
      'hbResidentialQuarterBean|decorateType',
    ],
  });
  const community = useRecord({
    fetchName: kind === 'community' ? 'communityDetail' : undefined,
    params: { residentialQuarterNo: houseNo },
    translateKeys: ['buildPropertyRight', 'buildStructure', 'propertyType', 'decorateType'],
  });
  const listing = useRecord({
    fetchName: kind === 'secondHouse' ? 'secondHouseDetail' : undefined,
    params: { shNo: houseNo },
    translateKeys: ['decorateType', 'buyTimeKv'],
  });

  switch (kind) {
    case 'newHouse':
      return { record: newHouse, house: newHouse.data && ofNewHouse(newHouse.data) };
    case 'community':
      return { record: community, house: community.data && ofCommunity(community.data) };
    case 'secondHouse':
      return { record: listing, house: listing.data && ofListing(listing.data) };
    default:
      // Borrows the listing's record, for which no fetch was named, and puts the error in its
      // place.
      return { record: { ...listing, error: '错误的房源类型' } };
  }
}
