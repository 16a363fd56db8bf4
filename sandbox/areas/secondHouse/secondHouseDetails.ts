/*
 * Answers the questions of a listing's own page: its details, its edit log and its room. The
 * listing is found through listingOf and filled in by detailed before it is shown. Asking for a
 * room also leaves a trace, which other calls can list and count.
 */
import { platformCompanyId } from '@/api/appConfig';
import { columnsOf } from '../../backend/columns';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { buildings } from '../community/buildings';
import { detailOf } from '../community/communityOperations';
import { noteRoomCheck } from '../follow/numberChecks';
import { detailed } from './detailed';
import { logsOf } from './listingLogs';
import { listings } from './listings';
import { roomKeyOf } from './rooms';
import { listingOf } from './secondHouseOperations';

export const secondHouseDetails: Operations = {
  secondHouseDetail: ({ params: { shNo, selectColumns }, user, firm }) => {
    const listing = detailed(listingOf(shNo, user, firm), firm);
    // Chosen columns come alone, without the community.
    if (selectColumns) return columnsOf(listing, selectColumns);
    // A copy, so the community's data doesn't end up in the stored listing.
    return { ...listing, hbResidentialQuarterBean: detailOf(listing.residentialQuarterNo, user, firm) };
  },

  SHEditLog: ({ params, user, firm }) =>
    page(logsOf(listingOf(params.secondHouseNo, user, firm), firm), params, { oneOf: ['fieldName'] }),

  /** Looks at the listings of all companies, as two of them can't have the same home. */
  existRoomKey: ({ params: { residentialQuarterNo, buildingName, unitNumber }, firm }) =>
    listings(firm).flatMap((one) => {
      // The unit may arrive as text: "2" has to match a stored 2. A listing without a room has no
      // unit and never matches.
      const isThere =
        one.residentialQuarterNo === residentialQuarterNo &&
        one.buildingName === buildingName &&
        one.unitNumber === Number(unitNumber);
      // The empty array makes flatMap drop listings that don't match or have no key.
      return (isThere && roomKeyOf(one)) || [];
    }),

  getSHRoom: ({ params, user, firm }) => {
    const listing = listingOf(params.secondHouseNo, user, firm);
    // Checked before the look is noted, so a refused user leaves no entry. Users of the platform's
    // company may see all rooms.
    if (user.companyId !== listing.companyId && user.companyId !== platformCompanyId)
      throw new Refusal(40300, '您没有查看该房号的权限');
    noteRoomCheck(listing.secondHouseNo, user, firm);
    const hbFloorInfoBean = buildings(firm).find(({ buildingNo }) => buildingNo === listing.buildingNo);
    return { roomKey: roomKeyOf(listing), hbFloorInfoBean };
  },
};
