/*
 * Runs the community operations end to end against a fresh test firm and checks that one write
 * reaches the places that depend on it: the company's own record of what it gave, details, lists,
 * scores, the log and the sizes taken from layouts. The steps within a test build on each other,
 * so their order matters.
 */
import { emptied } from '@/api/record/community/communityDetail';
import { manualOrder } from '@/api/record/community/roomLayout';
import { testFirm } from '../../testFirm';
import { exampleCommunity } from '../house/estates';

const residentialQuarterNo = exampleCommunity;

test('a company may take back what it gave, also after another has changed it', async () => {
  const { own, neighbour } = testFirm();
  const given = () => own('getResidentialRecord', { residentialQuarterNo });
  // Asked before the first edit: our company has given no level yet, so the KV1 found later can
  // only come from this test.
  expect(await given()).not.toHaveProperty('level');
  const address = {
    cityCode: '320500',
    areaCode: '320571',
    address: '星湖街1号',
    longitude: '120.7',
    latitude: '31.3',
  };
  // Written by the other company, so the address must not turn up among the values that ours may
  // take back.
  await neighbour('editCommunityAddress', { residentialQuarterNo, ...address });
  expect((await given()).address).not.toContain('星湖街1号');

  await own('editCommunityHeader', { residentialQuarterNo, type: 2, level: 'KV1' });
  await neighbour('editCommunityHeader', { residentialQuarterNo, type: 2, level: 'KV2' });
  // KV2 is now the latest value, yet our company still finds its own KV1 and nothing else under
  // level.
  expect(await given()).toMatchObject({ level: ['KV1'] });
  expect(await neighbour('getResidentialRecord', { residentialQuarterNo })).toMatchObject({
    level: expect.arrayContaining(['KV2']),
    address: ['星湖街1号'],
    longitude: ['120.7'],
  });
});

test('what is written shows in details, lists, scores and the log', async () => {
  const { own } = testFirm();
  const score = async () => (await own('communityScore', { residentialQuarterNo })).alias?.fraction ?? 0;
  // Reading the score before the edit matters: the 0 expected afterwards shows that points worked
  // out earlier don't outlive a write.
  expect(await score()).toBe(3);
  // Clearing needs the emptied marker, because an alias sent as empty text is left out of the
  // change.
  await own('editCommunityHeader', { residentialQuarterNo, residentialQuartersName: '文萃人才公寓', alias: emptied });
  await own('editCommunityBuild', { residentialQuarterNo, constructionYear: '2019|2021' });
  expect(await score()).toBe(0);

  const detail = await own('communityDetail', { residentialQuarterNo });
  expect(detail).toMatchObject({
    residentialQuartersName: '文萃人才公寓',
    alias: undefined,
    constructionYear: '2019|2021',
  });
  const [row] = (await own('communityList', { fuzzySearch: '文萃人才公寓' })).data;
  expect(row).toMatchObject({
    residentialQuarterNo,
    constructionYear: ['2019', '2021'],
    perfectPoint: detail.perfectPoint,
  });
  const { records } = await own('getCommunityLog', { residentialQuarterNo });
  // The latest write comes first in the log, so the construction years stand at 0 and the renaming
  // at 1.
  expect(records[1]?.remarks).toContain('改为文萃人才公寓');
  expect(await own('communityDetail', { residentialQuarterNo, selectColumns: 'home_page' })).toEqual({
    homePage: expect.any(String),
  });
});

test('layouts keep their pictures, their order and one main layout, and tell the community its sizes', async () => {
  const { own } = testFirm();
  const layouts = async () =>
    (await own('getRoomLayout', { residentialQuarterNo, size: 99, orders: manualOrder })).records;
  const [main, second] = await layouts();
  if (!main || !second) throw new Error('no layouts');
  await expect(own('deleteRoomLayout', { roomLayoutNo: main.roomLayoutNo })).rejects.toThrow('主推户型');
  // The main layout was refused deletion just above. Recommending the second one takes that role
  // from it, and the same deletion then goes through.
  await own('editRoomLayout', { id: second.id, flag: 2, recommend: 1 });
  await own('deleteRoomLayout', { roomLayoutNo: main.roomLayoutNo });
  await own('addRoomLayout', {
    residentialQuarterNo,
    room: '5',
    board: '2',
    toilet: '3',
    area: '210.5',
    picInfo: 'a|b',
  });

  const added = (await layouts()).at(-1);
  expect(added).toMatchObject({ room: 5, area: 210.5, recommend: 0 });
  // The text a|b has become two picture objects with a uid each. Sending b alone must keep that
  // very object, not make a new one.
  const [a, b] = JSON.parse(added?.picInfo ?? '[]');
  await own('editRoomLayout', { id: added?.id ?? 0, area: '200', picInfo: 'b' });
  expect(JSON.parse((await layouts()).at(-1)?.picInfo ?? '[]')).toEqual([b]);
  // The record remembers what the company ever gave: both areas, and also the picture that the
  // layout itself no longer has.
  expect(
    await own('getResidentialLayoutRecord', { residentialQuarterNo, roomLayoutNo: added?.roomLayoutNo ?? '' }),
  ).toMatchObject({
    area: ['200', '210.5'],
    photoInfo: expect.arrayContaining([a.uid, b.uid]),
  });
  // The upper size of 200 is the added layout's area after its edit, not the 210.5 it was entered
  // with.
  expect(await own('communityDetail', { residentialQuarterNo })).toMatchObject({ houseAreaMin: 78, houseAreaMax: 200 });
});
