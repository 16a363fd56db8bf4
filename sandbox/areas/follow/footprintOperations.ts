/*
 * Answers questions about the visits to a company's pages: figures, lists and the details of one
 * visit. Most calls take their rows from `asked`, which narrows the footprints to one customer or
 * else to the user's company, and then count, merge or page them. Nothing here changes a
 * footprint; rows that need another address or extra figures are copied. Sites are compared
 * through `siteOf`, so that old and new codes count as one.
 */
import type { FootprintCounts, FootprintOwnerQuery } from '@/api/record/follow/footprint';
import { type Operations, Refusal } from '../../backend/operation';
import { indexPage } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { type Footprint, footprints } from './footprints';

interface Asked {
  params: FootprintOwnerQuery;
  user: Employee;
  firm: Firm;
}

/** Codes that older pages send. */
const siteOf = ({ application = '' }: Footprint) => ({ M: 'mobile', swan: 'baidu' })[application] ?? application;

/**
 * Empty and missing values do not count, so visits without a house leave the number of houses as
 * it is.
 */
const distinct = (values: unknown[]) => new Set(values.filter(Boolean)).size;
const newestFirst = (a: Footprint, b: Footprint) => (a.createTime < b.createTime ? 1 : -1);

/** The visits of one customer, or else of everybody, whether the company knows them yet or not. */
const asked = ({ params: { myCustomerNo }, user, firm }: Asked) =>
  footprints(firm).filter((one) =>
    myCustomerNo ? one.myCustomerNo === myCustomerNo : one.companyId === user.companyId,
  );

/** Pages of the firm's own sites are named without their host. */
const withHost = (origin: string) => (one: Footprint) =>
  one.url?.startsWith('/') ? { ...one, url: `${origin}/partners/site${one.url}` } : one;

function countsOf(rows: Footprint[]): FootprintCounts {
  const count = (site: string) => rows.filter((one) => siteOf(one) === site).length;
  // Each code tells that at least one visit carries that kind of identity. Visits with a customer
  // and a phone, but no device or union id, give '0|3'.
  const known = [
    rows.some((one) => one.myCustomerNo) && '0',
    rows.some((one) => one.deviceCoding) && '2',
    rows.some((one) => one.phoneCoding) && '3',
    rows.some((one) => one.wxUnionId || one.douyinUnionId || one.baiduUnionId) && '4',
  ];
  return {
    existId: known.filter(Boolean).join('|'),
    mobileCount: count('mobile'),
    pcCount: count('pc'),
    douyinCount: count('douyin'),
    baiduCount: count('baidu'),
    wechatCount: count('wechat'),
    alipayCount: count('alipay'),
    kuaishouCount: count('kuaishou'),
  };
}

/** Visits that have something in common become one row: the newest of them, with the figures of all. */
function merged(rows: Footprint[], keyOf: (row: Footprint) => string | undefined): Footprint[] {
  const groups = new Map<string, Footprint[]>();
  for (const row of rows) {
    // Rows without a key are dropped, not gathered into a group of their own.
    const key = keyOf(row);
    if (key) groups.set(key, [...(groups.get(key) ?? []), row]);
  }
  return [...groups.values()].flatMap((all) => {
    // `toSorted` returns a copy, so the group keeps its order. Five visits to two houses become
    // the newest visit with `views` 5 and `houses` 2.
    const [newest] = all.toSorted(newestFirst);
    return newest ? { ...newest, views: all.length, houses: distinct(all.map(({ houseNo }) => houseNo)) } : [];
  });
}

export const footprintOperations: Operations = {
  trackPlatformCount: (call) => countsOf(asked(call)),
  trackCount: (call) => {
    const rows = asked(call);
    const [lastFootmark] = rows.toSorted(newestFirst);
    return {
      houseCount: distinct(rows.map(({ houseNo }) => houseNo)),
      urlCount: distinct(rows.map(({ url }) => url)),
      myCustomerCount: distinct(rows.map(({ myCustomerNo }) => myCustomerNo)),
      phoneCount: distinct(rows.map(({ deviceCoding }) => deviceCoding)),
      ...(call.params.isLastFootmark && { lastFootmark }),
    };
  },
  trackList: (call) => {
    // The site is taken out of the parameters and compared here, because `indexPage` would see the
    // raw code: a visit stored as 'M' has to be found under 'mobile'.
    const { application, angleView, ...params } = call.params;
    const rows = asked(call).filter((one) => !application || siteOf(one) === application);
    // View 2 shows a row for each visitor, known by the customer's number or else by the device. A
    // visit with neither does not appear in it.
    const shown = angleView === 2 ? merged(rows, (one) => one.myCustomerNo ?? one.deviceCoding) : rows;
    const found = indexPage(shown, params);
    // The host is added after paging, so only the rows of this page are copied.
    return { ...found, data: found.data.map(withHost(call.origin)) };
  },
  trackMapList: (call) => indexPage(asked(call), call.params),
  // Visits without a house fall out here. Each row stands for one house, so its `houses` is 1 and
  // `views` tells how often it was seen.
  trackHouseList: (call) =>
    indexPage(
      merged(asked(call), ({ houseNo }) => houseNo),
      call.params,
    ),
  trackSearchList: (call) =>
    indexPage(
      asked(call).filter(({ searchKeyword }) => searchKeyword),
      call.params,
    ),
  trackDetail: ({ params: { id }, user, firm, origin }) => {
    // A visit to another company's pages is answered like one that does not exist.
    const found = footprints(firm).find((one) => one.id === id && one.companyId === user.companyId);
    if (!found) throw new Refusal(40040, '足迹不存在');
    // The visitor's other visits are found by the customer's number if the visit has one, and by
    // the device only if it has not.
    const visitor = footprints(firm).filter(({ deviceCoding, myCustomerNo }) =>
      found.myCustomerNo ? myCustomerNo === found.myCustomerNo : deviceCoding === found.deviceCoding,
    );
    return { footmarkEsBean: withHost(origin)(found), globalFootmarkCount: countsOf(visitor) };
  },
};
