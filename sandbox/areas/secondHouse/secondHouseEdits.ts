/*
 * Takes what forms and uploads send, turns it into stored fields and writes it to a listing.
 * Everything passes through write: asStored converts the values, derived adds the fields that
 * follow from them, and changeListing stores and logs the result. Refusals are thrown before
 * changeListing runs, so a refused edit leaves the listing as it was. Existing listings go through
 * detailed first, since facts made up later would overwrite the edit.
 */
import type { AlbumGroup } from '@/api/record/house/album';
import { layoutPhotos } from '@/api/record/house/albumMediaTypes';
import type { KeyDetails } from '@/api/record/secondHouse/listingParts';
import { transactionTypes, validStatus } from '@/api/record/secondHouse/secondHouse';
import { readJson, readList } from '@/api/value/readJson';
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { buildings } from '../community/buildings';
import { communityOf } from '../community/communityOperations';
import { addContact } from '../customer/contacts';
import { changedAlbum, mediaIn } from '../house/albums';
import { detailed } from './detailed';
import { changeListing } from './listingLogs';
import { type Listing, listings } from './listings';
import { roomFacts, roomKeyOf } from './rooms';
import { listingOf } from './secondHouseOperations';

/** Typed as text, stored as numbers. */
const numbers = new Set([
  'transactionType',
  'attributeType',
  'houseArea',
  'salePriceSum',
  'salePriceAvg',
  'saleFloorPriceSum',
  'saleFloorPriceAvg',
  'buyPrice',
  'decoratePrice',
  'rentPriceSum',
  'rentPriceAvg',
  'rentFloorPriceSum',
  'unitNumber',
  'floorNum',
  'roomNumber',
]);

/** Turns what a form sends into what the record holds; an empty text empties the field. */
const asStored = (given: object): Partial<Listing> =>
  Object.fromEntries(
    Object.entries(given).map(([field, value]) => {
      // The field stays in the result with undefined, so the write empties it and the checks with
      // "in" still see it as sent.
      const filled = value === '' ? undefined : value;
      // "280.5" becomes 280.5, while "0" and text that is no number empty the field.
      return [field, numbers.has(field) ? Number(filled) || undefined : filled];
    }),
  );

/** Fields that are worked out from those that were sent. */
function derived(listing: Listing, given: Partial<Listing>, firm: Firm): Partial<Listing> {
  // Still the old prices, as the write comes later.
  const { salePriceSum, rentPriceSum } = listing;
  const photos = readList<AlbumGroup>(given.photoInfo);
  const { keyType, keyName, keyNo } = readJson<KeyDetails>(given.keyJson);
  // Only fields that were sent are worked out anew, even if they were emptied. "3-2-1" gives 3
  // rooms. A price going from 300 to 280.5 gives a change of -19.5; if the old or the new price is
  // missing, the last change stays as it is.
  return {
    ...('buildingNo' in given && roomIn(listing, given, firm)),
    ...('roomlayout' in given && { room: Number(given.roomlayout?.split('-')[0]) || undefined }),
    ...('keyJson' in given && { keyFlag: keyType || keyName || keyNo ? 1 : 0 }),
    ...('photoInfo' in given && {
      photoNum: mediaIn(photos).length,
      roomLayoutOne: mediaIn(photos.filter(({ id }) => id === layoutPhotos))[0]?.src,
    }),
    ...(given.salePriceSum && salePriceSum && { salePriceSumChange: given.salePriceSum - salePriceSum }),
    ...(given.rentPriceSum && rentPriceSum && { rentPriceSumChange: given.rentPriceSum - rentPriceSum }),
  };
}

/** A home that exists and that no other listing has. */
function roomIn({ secondHouseNo, residentialQuarterNo }: Listing, given: Partial<Listing>, firm: Firm) {
  // A building of another community counts as not found.
  const building = buildings(firm).find(
    (one) => one.buildingNo === given.buildingNo && one.residentialQuarterNo === residentialQuarterNo,
  );
  const { unitNumber: unit, floorNum: floor, roomNumber: index } = given;
  // Units, floors and rooms count from 1, so 0 is refused like a missing number.
  if (!building || !unit || !floor || !index) throw new Refusal(40040, '楼栋房号不存在');
  const room = roomFacts(building, { unit, floor, index });
  // The listing itself is left out, so sending its own room again is no conflict. Listings of all
  // companies count.
  const isTaken = listings(firm).some(
    (one) =>
      one.secondHouseNo !== secondHouseNo && one.buildingNo === room.buildingNo && roomKeyOf(one) === roomKeyOf(room),
  );
  if (isTaken) throw new Refusal(40043, '该房号已有房源');
  return room;
}

function write(listing: Listing, sent: object, user: Employee, firm: Firm) {
  const given = asStored(sent);
  // Derived fields come last: the building's own name and height replace those that were sent.
  const change = { ...given, ...derived(listing, given, firm) };
  // Looks at the listing as it will be, so the rule holds both when the status turns valid and
  // when other fields of a valid listing change.
  const { houseStatusId, buildingNo } = { ...listing, ...change };
  if (houseStatusId === validStatus && !buildingNo) throw new Refusal(40030, '房源未设置房号，无法设置为有效状态');
  changeListing(listing, change, user, firm);
}

export const secondHouseEdits: Operations = {
  addSecondHouse: ({ params: { hbShContactsBeanList, alias, ...sent }, user, firm }) => {
    const { residentialQuarterNo } = communityOf(firm, sent.residentialQuarterNo);
    const secondHouseNo = firm.newId('SH');
    const now = timeText();
    const { employeeId, companyId } = user;
    // The layout gives the title its first two numbers: "3-2-1" reads 3室2厅.
    const [room = 0, hall = 0] = sent.roomlayout?.split('-') ?? [];
    // A base that the sent fields are then written over, so sale is only the default type. Setting
    // entryTime keeps detailed from making up facts for a real entry.
    const listing: Listing = {
      id: secondHouseNo.slice(2),
      secondHouseNo,
      companyId,
      residentialQuarterNo,
      houseTitle: `${sent.residentialQuartersName} ${room}室${hall}厅 ${sent.houseArea}㎡`,
      transactionType: transactionTypes.sale,
      salePriceSumChange: 0,
      rentPriceSumChange: 0,
      callNum: 0,
      callSuccessNum: 0,
      createId: employeeId,
      entryId: employeeId,
      entrustDate: now,
      entryTime: now,
      createTime: now,
      updateTime: now,
      contactsJson: hbShContactsBeanList.length
        ? JSON.stringify(hbShContactsBeanList.map(({ name }) => ({ name })))
        : undefined,
    };
    // Comes before the listing joins the list: if it is refused, neither the listing nor its
    // contacts are kept.
    write(listing, sent, user, firm);
    listings(firm).unshift(listing);
    for (const contact of hbShContactsBeanList) addContact(listing, contact, firm);
    return secondHouseNo;
  },

  updateSecondHouse: ({ params: { secondHouseNo, homePageFlag, ...sent }, user, firm }) => {
    const listing = detailed(listingOf(secondHouseNo, user, firm), firm);
    // Users of another company may still fill in a room that is missing, but not replace one that
    // is known.
    if (listing.companyId !== user.companyId && listing.buildingNo && 'buildingNo' in sent)
      throw new Refusal(40300, '其他公司的房源不能修改房号');
    write(listing, sent, user, firm);
  },

  uploadSecondHousePhoto: ({ params: { shNo, ...change }, user, firm }) => {
    const listing = detailed(listingOf(shNo, user, firm), firm);
    // Going through write keeps photoNum and the floor plan in step with the album.
    write(listing, { photoInfo: changedAlbum(listing.photoInfo, change, user, firm) }, user, firm);
  },
  uploadSecondHouseVideo: ({ params: { shNo, ...change }, user, firm }) => {
    const listing = detailed(listingOf(shNo, user, firm), firm);
    // No other field depends on the videos, so only this text changes, along with the editor and
    // the time.
    write(listing, { videoInfo: changedAlbum(listing.videoInfo, change, user, firm) }, user, firm);
  },
};
