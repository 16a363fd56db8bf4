/*
 * Runs the operations of a project end to end, calling them by name as a client would and then
 * reading the results back through other operations. Each test takes its own `testFirm`; `own`
 * acts for the firm's user and `neighbour` for one of another company. Most tests change the
 * example project and check that the change shows wherever the same fact is read.
 */
import { ecOrder } from '@/api/record/newHouse/ecSource';
import { namesIn } from '../../backend/namesIn';
import { testFirm } from '../../testFirm';
import { exampleSite, exampleProject as newHouseNo, projects } from '../house/estates';

const residentialQuarterNo = exampleSite;

test('prices and terms show in details, lists, scores and the log of their field', async () => {
  const { own } = testFirm();
  const head = { promotionStatus: 'KV603955092076363776490', deliveryTime: '2027-10-01' };
  // Prices go in as form text: '51000.5' has to come back as a number, and the empty reference
  // price has to clear the field.
  await own('editNewHouseHeader', { newHouseNo, averagePrice: '51000.5', referencePrice: '', ...head });
  const detail = await own('newHouseDetail', { newHouseNo, rdFlag: true });
  // The date gains a time of day, and the promotion status sent is read back as
  // `ownPromotionStatus`.
  expect(detail).toMatchObject({
    averagePrice: 51_000.5,
    referencePrice: undefined,
    deliveryTime: '2027-10-01 00:00:00',
    ownPromotionStatus: head.promotionStatus,
    hbResidentialQuarterBean: { residentialQuarterNo },
  });
  const [row] = (await own('newHouseList', { newHouseNo })).data;
  expect(row).toMatchObject({ averagePrice: 51_000.5, perfectPoint: detail.perfectPoint });
  const history = await own('newHouseLog', { newHouseNo, fieldName: 'averagePrice' });
  // The first record must be the edit just made, so this relies on the log giving the newest first
  // and on the example starting at 55000.
  expect(history.records[0]?.remarks).toBe('参考均价由55000改为51000.5');
  expect((await own('newHouseScore', { newHouseNo })).averagePrice).toMatchObject({ fraction: 1, empCount: 1 });

  // Covers four cases: text turned into a number, a zero that must not be lost, a minimum that
  // isn't sent, and a field the terms don't know.
  const terms = { commission: '300', commissionRateMin: 0, takeNotice: '戴安全帽', unknown: 'kept' };
  await own('editCommissionInfo', { newHouseNo, ...terms });
  const selectColumns = 'commission|commission_min|commission_rate_min|ec_company_info';
  const saved = await own('newHouseDetail', { newHouseNo, selectColumns });
  // The result holds just the columns asked for, renamed to camel case. The three amounts have
  // columns of their own; the rest lands in the JSON text, whose keys keep the order in which they
  // were sent.
  expect(saved).toEqual({
    commission: 300,
    commissionMin: undefined,
    commissionRateMin: 0,
    ecCompanyInfo: '{"takeNotice":"戴安全帽","unknown":"kept"}',
  });
});

test('a new project takes over what its community is, now and later', async () => {
  const { firm, own } = testFirm();
  const community = { residentialQuartersName: '新盘', cityCode: '320500', address: '星湖街1号' };
  const site = await own('addCommunity', community);
  const added = await own('addNewHouse', { residentialQuarterNo: site, deliveryTime: '2028-01-01' });
  // Renaming the community and adding a layout happen after the project exists, so the checks
  // below fail if the project only copied its community at the start.
  await own('editCommunityHeader', { residentialQuarterNo: site, residentialQuartersName: '新盘二期' });
  await own('addRoomLayout', { residentialQuarterNo: site, room: '3', area: '99', picInfo: '' });
  // The later name replaces the one spread from `community`. The area sent as '99' comes back as
  // the number 99, while the room count stays text.
  expect(await own('newHouseDetail', { newHouseNo: added })).toMatchObject({
    ...community,
    residentialQuartersName: '新盘二期',
    houseAreaMin: 99,
    roomlayoutRoom: '3',
  });
  expect(namesIn(added, firm)[added]).toMatchObject({ name: '新盘二期' });
  // A community takes one project only; `toThrow` looks for this piece of the message.
  await expect(own('addNewHouse', { residentialQuarterNo: site, deliveryTime: '2028-01-01' })).rejects.toThrow('已有');
});

test('a home gets the layout that a special offer gives it', async () => {
  const { firm, own } = testFirm();
  const { records: layouts } = await own('getRoomLayout', { residentialQuarterNo, size: 9, orders: [] });
  const roomLayoutNo = layouts[0]?.roomLayoutNo ?? '';
  const offer = { houseNo: newHouseNo, roomNo: '1-2-6-1', originalPrice: '256.5', currentPrice: '238.8' };
  // The offer is the only step that ties this home to the layout, so finding the layout in the
  // building proves the link.
  await own('addSpecial', { ...offer, roomLayoutNo });
  const buildings = await own('getBuilds', { residentialQuarterNo, size: 999 });
  // Room 1-2-6-1 has to appear as unit 2, index 1 in the JSON of the first building.
  expect(JSON.parse(buildings.records[0]?.unitInfo ?? '')).toContainEqual(
    expect.objectContaining({ unit: 2, index: 1, roomLayoutNo }),
  );
  expect(namesIn(buildings, firm)[roomLayoutNo]).toMatchObject({ roomLayoutNo });

  // A function, so that each check asks again instead of looking at an old row.
  const newest = async () => (await own('specialList', { houseNo: newHouseNo, current: 1, size: 1 })).records[0];
  const id = (await newest())?.id ?? '';
  await own('editSpecial', { ...offer, id, currentPrice: '230' });
  expect(await newest()).toMatchObject({ id, roomNo: '1-2-6-1', currentPrice: '230' });
  await own('deleteSpecial', { id });
  expect(await newest()).not.toMatchObject({ id });
});

test('agencies keep their order, belong to who entered them, and become customers once', async () => {
  const { own, neighbour } = testFirm();
  // Asks with `ecOrder` each time, because the checks on first and last place mean the displayed
  // order.
  const sources = async () => (await own('eCompanyList', { newHouseNo, orders: ecOrder })).records;
  await own('addECompany', { newHouseNo, companyName: '新渠道' });
  // A new source gets `ecSort` 0, below the 3, 2 and 1 of the example's own, and so comes last.
  const added = (await sources()).at(-1);
  expect(added).toMatchObject({ companyName: '新渠道' });
  const { ecSourceNo = '' } = added ?? {};
  // Reverses the four sources and numbers them 9, 8, 7 and 6, which brings the new one to the
  // front.
  await own(
    'sortECompany',
    [...(await sources())].reverse().map((one, i) => ({ ecSourceNo: one.ecSourceNo, ecSort: 9 - i })),
  );
  expect((await sources())[0]).toMatchObject({ companyName: '新渠道' });
  // The neighbour belongs to another company and must be refused; the steps below still need the
  // source.
  await expect(neighbour('deleteECompany', { ecSourceNo })).rejects.toThrow('本公司');

  const { myCustomerNo } = await own('transferCustomer', { keyType: '10-0', relatedNo: ecSourceNo });
  expect((await sources())[0]).toMatchObject({ myCustomerNo });
  // A second transfer gives back the same customer number, with type 2, instead of making another
  // customer.
  expect(await own('transferCustomer', { keyType: '10-0', relatedNo: ecSourceNo })).toEqual({ type: 2, myCustomerNo });
});

test('what is written of a project takes replies, and takes them along when it goes', async () => {
  // The reply comes from the neighbour, so that the refused edit further down concerns somebody
  // else's text.
  const { own, neighbour } = testFirm();
  const page = (signFlag?: true) => own('dynamicList', { houseNo: newHouseNo, signFlag });
  // Counted before anything is written, for comparison once the post is gone.
  const before = (await page(true)).total;
  await own('addDynamic', { houseNo: newHouseNo, title: '加推', content: '周六开盘', photo: 'a|b' });
  const [{ dynamicsNo = '' } = {}] = (await page()).records;
  await neighbour('dynamicReply', { parentNo: dynamicsNo, content: '收到', identity: '1', anonymity: 2 });
  // With `signFlag` the newest row is the reply, which carries the text it answers as `original`.
  const [reply] = (await page(true)).records;
  expect(reply).toMatchObject({ parentNo: dynamicsNo, original: '周六开盘', content: '收到', anonymity: 2 });
  expect(await own('dynamicReplyList', { parentNo: dynamicsNo })).toHaveLength(1);
  expect(await own('dynamicDetail', { dynamicsNo })).toMatchObject({ photo: 'a|b', otherVo: { replyCount: 1 } });

  await expect(own('editDynamic', { ...reply, content: '不是我写的' })).rejects.toThrow('自己');
  await own('deleteDynamic', { dynamicsNo });
  // The total returns to its start only if the reply went along with its post.
  expect((await page(true)).total).toBe(before);
  await expect(own('dynamicDetail', { dynamicsNo })).rejects.toThrow('不存在');
});

test('the map tells regions, and houses where it shows them', async () => {
  const { own } = testFirm();
  const { longitude: x = 0, latitude: y = 0 } = projects.find(({ houseNo }) => houseNo === newHouseNo) ?? {};
  const search = async (levelType: 0 | 1 | 2, half: number) => {
    // The left corner is the upper one, hence `y + half` there and `y - half` on the right.
    const view = { levelType, leftX: x - half, leftY: y + half, rightX: x + half, rightY: y - half };
    return (await own('mapSearchBNH', { mapType: 1, type: 3, cityCode: '320500', companyId: '', ...view })).data ?? [];
  };
  const areas = await search(0, 3);
  const circles = await search(1, 3);
  const total = (regions: object[]) => (regions as { count: number }[]).reduce((sum, { count }) => sum + count, 0);
  expect(areas.length).toBeLessThan(circles.length);
  // Both levels cover the same wide view, so areas and circles must add up to the same number of
  // houses though there are fewer areas.
  expect(total(areas)).toBe(total(circles));
  // The view is so narrow that the example project alone fits in it.
  expect(await search(2, 0.0001)).toEqual([expect.objectContaining({ newHouseNo, location: { lon: x, lat: y } })]);
});
