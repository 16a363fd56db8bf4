/*
 * Runs the lead operations of the sandbox end to end: listing, counting, unlocking and taking
 * over. The users of one firm, made once for the whole module, call them, so what one test changes
 * (balances, flags, customers, prices) is still there in the next. The tests look leads up by the
 * names given in the examples of leads.ts, and compare what an operation answers with the firm's
 * own records.
 */
import type { CornucopiaQuery } from '@/api/record/resource/leadQuery';
import { testFirm } from '../../testFirm';
import { contactsOf } from '../customer/contacts';
import { customers } from '../customer/customers';
import { accountOf } from './coins';
import { type Lead, leads } from './leads';

const { firm, own, neighbour, platform, solo } = testFirm();
const [company = ''] = leads(firm).map(({ item }) => item.companyId);
/**
 * The cast hides a missing lead, so a name that is no longer among the examples shows up only when
 * a property is read. When several leads share a name, the first one is taken.
 */
const named = (name: string) => leads(firm).find((one) => one.name === name) as Lead;
/**
 * The sandbox starts with 23 examples and 400 random leads, so a page of 500 holds whatever
 * matches. A query can still set its own size, as it is spread last.
 */
const found = async (query: CornucopiaQuery) => (await own('getCornucopiaList', { pageSize: 500, ...query })).data;

test('the conditions of a kind stand in its own query, others before it', async () => {
  const rows = await found({});
  // The random leads draw from eleven different kinds, and this company must have at least one of
  // each.
  expect(new Set(rows.map(({ keyType }) => keyType)).size).toBe(11);
  expect(new Set(rows.map(({ companyId }) => companyId))).toEqual(new Set([company]));

  const users = await found({
    keyType: '3-0',
    customerQueryDTO: { changeMyCustomerFlag: 2, application: 'pc|mobile' },
  });
  // Without this, an empty answer would pass the loop below unchecked.
  expect(users.length).toBeGreaterThan(0);
  for (const { detail, relevanceId } of users) {
    expect(['pc', 'mobile']).toContain(detail?.application);
    expect(relevanceId).toBeUndefined();
  }
  const virtual = await found({
    keyType: '4-0',
    sort: 'accessTime:desc|id:desc',
    resCompanyQueryDTO: { trueFlag: 0, suspectNumMin: 1, orders: [{ asc: true, column: 'suspect_num' }] },
  });
  // The order asked for inside the kind's own query wins over the general sort by access time, so
  // the counts must rise.
  const counts = virtual.map(({ detail }) => Number(detail?.suspectNum));
  expect(counts.length).toBeGreaterThan(5);
  expect(counts).toEqual(counts.toSorted((one, other) => one - other));
  const calls = await found({ keyType: '1-2', calledRecordEsQueryDTO: { callTime: '61|120' } });
  for (const { detail } of calls) expect(Number(detail?.callTime)).toBeGreaterThan(60);
});

test('leads are counted by place', async () => {
  const query = { aggsKeyType: '1-2|2-0|4-0', trueFlag: 1, pageSize: 1 };
  const { facet = [], totalNum } = await own('getCornucopiaList', { aggsField: 'cityCode', ...query });
  // The count covers whatever matches and not just the page of one row. A lead's city follows from
  // its company, so there is a single entry here.
  expect(facet).toEqual([{ cityCode: '320500', count: totalNum }]);
  const areas = await own('getCornucopiaList', { aggsField: 'areaCode', cityCode: '320500', ...query });
  expect(areas.facet?.length).toBeGreaterThan(3);
});

test('a visitor’s number is paid for once, and its suspects are found', async () => {
  const { item, suspects } = named('严先生');
  const { resourceNo = '' } = item.detail;
  const key = { keyType: '4-0', relatedNo: resourceNo };
  const account = accountOf(company, firm);
  // The account is the firm's own record, so setting it here changes what the operations see.
  // Unlocking is refused at 2999 and works at 3000, though it takes only 5: two calls leave 2995,
  // as the second is free.
  account.companyBalance = 2999;
  await expect(own('unlockResource', { resourceNo })).rejects.toMatchObject({ code: 121001 });
  account.companyBalance = 3000;
  await own('unlockResource', { resourceNo });
  await own('unlockResource', { resourceNo });
  expect(account.companyBalance).toBe(2995);

  await own('unlockResourceByIp', { resourceNo });
  // The first look after the search by address still shows 1, and the next one shows 3 with the
  // number found. These have to stay two separate calls.
  expect((await own('getCornucopiaDetail2', key)).detail).toMatchObject({ suspectFlag: 1, suspectFlag2: 1 });
  const { detail } = await own('getCornucopiaDetail2', key);
  expect(detail).toMatchObject({ suspectFlag: 3, suspectFlag2: 3, suspectNum2: suspects[2].length });

  const { myCustomerNoList = [] } = await own('searchResembleCustomer', { resourceNo });
  expect(myCustomerNoList).toHaveLength(Number(detail?.suspectNum));
  // The platform's staff are told the same number.
  expect((await platform('searchResembleCustomer', { resourceNo })).myCustomerNoList).toEqual(myCustomerNoList);
  const appointMyCustomerNo = myCustomerNoList[0]?.myCustomerNo ?? '';
  await own('transferCustomer', { ...key, appointMyCustomerNo });
  expect((await own('getCornucopiaDetail2', key)).relevanceId).toBe(appointMyCustomerNo);
});

test('a lead becomes one customer, with its number and its house, however often it is asked for', async () => {
  const { poolNo, detail } = named('陆先生').item;
  const key = { keyType: '4-0', poolNo, personalPay: 1 } as const;
  const { myCustomerNo } = await own('transferCustomer', key);
  // Asking again makes no second customer: the answer has type 2 and names the one made before.
  expect(await own('transferCustomer', key)).toEqual({ type: 2, myCustomerNo });
  expect(await found({ relevanceId: myCustomerNo })).toHaveLength(1);
  const customer = customers(firm).find((one) => one.myCustomerNo === myCustomerNo);
  expect(customer?.latestIntentionHouse).toBe(detail.houseNo);
  expect(customer && contactsOf(customer, firm).map(({ phone }) => phone)).toEqual([detail.phone]);
  // Another company is told that the lead doesn't exist, not that it lacks the permission.
  await expect(neighbour('transferCustomer', key)).rejects.toThrow('资源不存在');
});

test('single agents pay what the platform has set for them', async () => {
  const { poolNo, cityCode = '', detail } = named('费先生').item;
  // The prefix BNH makes soloFee charge the price for new houses, which the next line sets to
  // 21.5.
  detail.houseNo = 'BNH1';
  await platform('setResourceConfig', { cityCode, resourceConfig: { nhDiscountPrice: '21.5' } });
  const refusal = await solo('transferCustomer', { keyType: '4-0', poolNo }).catch((error) => error);
  expect(JSON.parse(refusal.data)).toMatchObject({ chargeFee: 21.5 });
});
