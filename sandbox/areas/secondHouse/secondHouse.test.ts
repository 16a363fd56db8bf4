/*
 * Runs the sandbox's second-hand listings through the calls that the app makes. The first test
 * checks the start data directly; the others add a listing, change the example flat and edit its
 * album, then read the result back through details, lists and logs. Each test makes its own firm,
 * so what one writes doesn't reach the next. Within a test the steps build on each other.
 */
import { layoutPhotos } from '@/api/record/house/albumMediaTypes';
import { validStatus } from '@/api/record/secondHouse/secondHouse';
import { readJson } from '@/api/value/readJson';
import { readRoomKey } from '@/api/value/roomKey';
import { testFirm } from '../../testFirm';
import { exampleSite as residentialQuarterNo, exampleFlat as secondHouseNo } from '../house/estates';
import { listings } from './listings';
import { roomKeyOf } from './rooms';

test('every home exists, and no two listings have the same', () => {
  const { firm } = testFirm();
  // The room key names only the building, so the community goes in front; the same building name
  // may occur in several communities.
  const homes = listings(firm).flatMap((one) =>
    one.buildingNo ? [`${one.residentialQuarterNo} ${roomKeyOf(one)}`] : [],
  );
  // Without this, an empty list would pass the comparison below.
  expect(homes.length).toBeGreaterThan(1000);
  expect(new Set(homes).size).toBe(homes.length);
  // Being valid requires a room, and write holds edits to the same rule.
  expect(listings(firm).filter((one) => one.houseStatusId === validStatus && !one.buildingNo)).toEqual([]);
});

test('a new listing has its room, its prices and its owner, and nobody else gets its room', async () => {
  const { own, neighbour } = testFirm();
  // The large size brings all buildings of the community onto one page.
  const { records: buildings } = await own('getBuilds', { residentialQuarterNo, size: 999 });
  const { buildingNo = '', buildingName = '' } = buildings.find((one) => one.buildingName === 'A-1座') ?? {};
  const unit = { residentialQuarterNo, buildingName, unitNumber: 2 };
  const taken = await own('existRoomKey', unit);
  // Takes the lowest floor on which room 3 of unit 2 is free, so the test doesn't depend on which
  // homes the start data drew.
  const floorNum = Array.from({ length: 18 }, (_, i) => i + 1).find((one) => !taken.includes(`A-1座-2-${one}-3`));
  // Numbers are sent as text, as a form does, to show that they are stored as numbers.
  const listing = {
    residentialQuarterNo,
    residentialQuartersName: '唯亭新著',
    cityCode: '320500',
    buildingNo,
    buildingName,
    unitNumber: '2',
    floorNum,
    roomNumber: '3',
    houseStatusId: validStatus,
    transactionType: '1',
    roomlayout: '3-2-1',
    houseArea: '89.5',
    salePriceSum: '210',
    photoInfo: JSON.stringify([
      { id: layoutPhotos, name: '户型图', imageInfo: [{ uid: '1', src: 'a', isShow: true }] },
    ]),
    hbShContactsBeanList: [{ name: '沈先生', phone: '051265551234' }],
  };
  const added = await own('addSecondHouse', listing);
  // Some of these were never sent: room comes from "3-2-1", floorTotal from the building and
  // photoNum from the one photo in the album.
  expect(await own('secondHouseDetail', { shNo: added })).toMatchObject({
    floorNum,
    roomNumber: 3,
    floorTotal: 18,
    room: 3,
    houseArea: 89.5,
    salePriceSum: 210,
    photoNum: 1,
    hbResidentialQuarterBean: { residentialQuarterNo },
  });
  expect(await own('getSHContacts', { secondHouseNo: added })).toMatchObject([
    { name: '沈先生', phone: '051****1234' },
  ]);
  // The photo of the layout group has become the row's floor plan.
  const [row] = (await own('secondHouseList', { secondHouseNo: added })).data;
  expect(row).toMatchObject({ secondHouseNo: added, roomLayoutOne: 'a', contactsJson: expect.any(String) });

  expect(await own('existRoomKey', unit)).toEqual(expect.arrayContaining([...taken, `A-1座-2-${floorNum}-3`]));
  // The same home is refused to another user too, since the check covers the whole firm's
  // listings.
  await expect(neighbour('addSecondHouse', listing)).rejects.toThrow('已有房源');
  // With no building sent the room check is skipped, so the refusal comes from the rule that a
  // valid listing needs a room.
  const { buildingNo: _, ...homeless } = listing;
  await expect(own('addSecondHouse', homeless)).rejects.toThrow('未设置房号');
});

test('a change touches only what was sent, and stands in the log of its field', async () => {
  const { own } = testFirm();
  const read = (selectColumns?: string) => own('secondHouseDetail', { shNo: secondHouseNo, selectColumns });
  const before = await read();
  await own('updateSecondHouse', { secondHouseNo, salePriceSum: '280.5', lookStartTime: '', lookEndTime: '' });
  // The empty texts have emptied both look times. toEqual treats an undefined field like a missing
  // one; only the price, its change and the editor's marks may differ.
  expect(await read()).toEqual({
    ...before,
    salePriceSum: 280.5,
    lookStartTime: undefined,
    lookEndTime: undefined,
    salePriceSumChange: expect.any(Number),
    updateId: expect.any(String),
    updateTime: expect.any(String),
  });
  // Columns are asked for in snake case and come back in camel case, with nothing else beside
  // them.
  expect(await read('second_house_no|rent_json')).toEqual({ secondHouseNo, rentJson: before.rentJson });
  expect(readJson(before.rentJson)).toHaveProperty('services');

  // One entry is enough, as the log has the newest first.
  const newest = async (fieldName: 'salePriceSum' | 'roomKey') =>
    (await own('SHEditLog', { secondHouseNo, fieldName, size: 1 })).records[0];
  expect(await newest('salePriceSum')).toMatchObject({ beforeValue: before.salePriceSum, afterValue: 280.5 });

  const { roomKey, hbFloorInfoBean } = await own('getSHRoom', { secondHouseNo });
  expect(readRoomKey(roomKey)?.building).toBe('A-1座');
  expect(hbFloorInfoBean).toMatchObject({ buildingName: 'A-1座' });
  // Read after the first look at the room, so the next look must add exactly one.
  const looks = (await own('getSHRoomLog', { secondHouseNo })).total;
  await own('getSHRoom', { secondHouseNo });
  expect((await own('getSHRoomLog', { secondHouseNo })).total).toBe(looks + 1);

  const { total, records } = await own('takeLookList', { houseNo: secondHouseNo, current: 1, size: 99 });
  expect(total).toBeGreaterThan(1);
  expect(records[0]).toMatchObject({ houseNo: secondHouseNo });
  expect(await own('takeLookHouseCount', { houseNo: secondHouseNo })).toMatchObject({ lookListings: total });
});

test('albums take photos, move and delete them, and lists know how many there are', async () => {
  const { own } = testFirm();
  // Reads the album anew each time, since every upload writes a new text.
  const album = async () => JSON.parse((await own('secondHouseDetail', { shNo: secondHouseNo })).photoInfo ?? '[]');
  const photoNum = async () => (await own('secondHouseList', { secondHouseNo })).data[0]?.photoNum ?? 0;
  const count = await photoNum();
  const [bedroom, kitchen] = ['KV601832303148138496964', 'KV60178915705172787249'];
  // Operation 1 adds both photos to the bedroom group.
  await own('uploadSecondHousePhoto', { shNo: secondHouseNo, operationType: 1, id: bedroom, src: ['a', 'b'] });
  expect(await photoNum()).toBe(count + 2);
  const uidOf = async (id: string, src: string) =>
    (await album())
      .find((one: { id: string }) => one.id === id)
      ?.imageInfo.find((one: { src: string }) => one.src === src)?.uid;
  const uid = await uidOf(bedroom, 'a');
  // Operation 2 moves the photo from oldId to id. The uid has to survive, because the deletion
  // below uses it.
  await own('uploadSecondHousePhoto', {
    shNo: secondHouseNo,
    operationType: 2,
    id: kitchen,
    oldId: bedroom,
    transfer: [uid],
  });
  expect(await uidOf(kitchen, 'a')).toBe(uid);
  await own('uploadSecondHousePhoto', { shNo: secondHouseNo, operationType: 3, uids: [uid] });
  // Two were added and one deleted, while the move changed nothing in the count.
  expect(await photoNum()).toBe(count + 1);
});
