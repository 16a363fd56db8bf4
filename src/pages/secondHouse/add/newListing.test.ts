/*
 * Checks how choices and typing change the input of a listing, and what is sent in the end. The
 * helpers answer only the changed part, so the tests spread it over the listing before, as the
 * screen does. The cases build on each other within a test, because what was typed earlier decides
 * what a later layout may replace.
 */
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { type EnteredListing, emptyListing, followingEdit, newListing, withCommunity, withLayout } from './newListing';

const communities = ['RD1', 'RD2'].map((residentialQuarterNo) => ({ id: residentialQuarterNo, residentialQuarterNo }));
const [first, second] = communities as [(typeof communities)[0], (typeof communities)[0]];
const layout = (facts: Partial<RoomLayoutRecord>): RoomLayoutRecord => ({ id: 1, roomLayoutNo: 'RL1', ...facts });
const user = { employeeId: 'EP1', name: '林晓雯' };

/**
 * Has sale prices and a rent at once, so that the last test can see which of them are left out for
 * each trade.
 */
const entered: EnteredListing = {
  ...emptyListing,
  community: first,
  home: {
    key: 'A-1座-1-6-2',
    name: '602室',
    fullName: 'A-1座-1单元-602室',
    room: { buildingNo: 'FL1', buildingName: 'A-1座', unitNumber: '1', floorNum: '6', roomNumber: '2' },
  },
  room: '3|2|1',
  area: '90',
  totalPrice: '180',
  avgPrice: '20000',
  rentPrice: '4000',
};

// A first community keeps the facts typed before it. The copy of the same community shows that the
// numbers are compared, not the objects. The house status stays even with another community, as it
// isn't among the cleared fields.
test('only another community takes back what was entered of the home', () => {
  const typedBefore = { ...emptyListing, area: '90', totalPrice: '180' };
  expect(withCommunity(typedBefore, first)).toEqual({ community: first });
  expect(withCommunity(entered, { ...first })).toEqual({ community: first });
  expect({ ...entered, ...withCommunity(entered, second) }).toMatchObject({
    community: second,
    home: null,
    room: '',
    area: '',
    totalPrice: '',
    houseStatusId: emptyListing.houseStatusId,
  });
});

// The typed total of 180万 stays while the unit price follows the area: 1,800,000 / 60 is 30000,
// and / 90 is 20000. The missing toilet count becomes 0 in '3|2|0'. Once the rooms are chosen by
// hand, the last layout leaves them alone, and its area of 0 doesn't replace the 90.
test('each layout brings its area and its rooms, until the user has chosen the rooms', () => {
  const typed = { ...emptyListing, totalPrice: '180', ...followingEdit('totalPrice', { totalPrice: '180' }) };
  const small = { ...typed, ...withLayout(typed, layout({ room: 2, board: 1, toilet: 1, area: 60 })) };
  expect(small).toMatchObject({ room: '2|1|1', area: '60', totalPrice: '180', avgPrice: '30000' });
  const large = { ...small, ...withLayout(small, layout({ room: 3, board: 2, area: 90 })) };
  expect(large).toMatchObject({ room: '3|2|0', area: '90', totalPrice: '180', avgPrice: '20000' });
  const chosen = { ...large, room: '4|2|2', ...followingEdit('room', large) };
  expect({ ...chosen, ...withLayout(chosen, layout({ room: 2, area: 0 })) }).toMatchObject({
    room: '4|2|2',
    area: '90',
  });
});

// The 5 is passed as the current time, so createTime can be compared exactly.
test('a listing is sent with its room, the pictures that were kept, and the prices of its trade alone', () => {
  const picInfo = '[{"src":"a","uid":"1"},{"src":"b","uid":"2"}]';
  const sold = newListing({ ...entered, layout: layout({ picInfo }), leftOut: ['a'] }, user, 5);
  expect(sold).toMatchObject({
    buildingName: 'A-1座',
    floorNum: '6',
    roomlayout: '3-2-1',
    attributeType: 2,
    salePriceSum: '180',
    hbShContactsBeanList: [{}],
  });
  // Prices of the other trade must be absent altogether, not just undefined.
  expect(sold).not.toHaveProperty('rentPriceSum');
  expect(JSON.parse(sold.photoInfo ?? '')).toMatchObject([
    { name: '户型图', imageInfo: [{ src: 'b', uid: '2', isShow: true, createTime: 5, creator: 'EP1' }] },
  ]);

  // The average rent is worked out on sending: 4000 / 90 is 44.44. With both pictures left out
  // there is no album to send, so photoInfo is absent.
  const letOut = newListing({ ...entered, tradeType: '2', layout: layout({ picInfo }), leftOut: ['a', 'b'] }, user);
  expect(letOut).toMatchObject({ rentPriceSum: '4000', rentPriceAvg: 44.44 });
  expect(letOut).not.toHaveProperty('salePriceSum');
  expect(letOut).not.toHaveProperty('photoInfo');
});
