/*
 * Sells packages of leads to companies and keeps count of how many leads each has left. A purchase
 * finds the offer among those open to the company, moves the coins, then raises the count and
 * notes the change in a log. The platform can also change the count by hand and edit the offers.
 * Offers, accounts and logs belong to the firm and are changed in place, so a change shows in the
 * next call.
 */
import { platformCompanyId } from '@/api/appConfig';
import type { ResourcePackageLog } from '@/api/record/resource/bills';
import { type ResourcePackageConfig, type ScopeType, scopeTypes } from '@/api/record/resource/packages';
import { coinTransactions } from '@/api/record/resource/payment';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { movedBy, refuseUnlessPlatform } from './billOperations';
import { accountOf, balanceOf, move, workAccount } from './coins';

const { standard, company, city } = scopeTypes;

/** The offers at the start: for whom they are, and how many leads cost how much. */
const start: [type: ScopeType, typeId: string, ...offers: [leads: number, price: number, before: number][]][] = [
  [standard, platformCompanyId, [50, 2500, 2500], [10, 550, 600], [30, 1600, 1800]],
  [city, '320500', [100, 4200, 6000], [20, 1020, 1200], [50, 2400, 3000]],
  [city, '320200', [30, 1530, 1800]],
  [city, '310100', [20, 1900, 2000]],
  [company, 'AC732685944074797056203', [200, 6800, 12000], [500, 15000, 30000]],
  [company, 'AC732685944074797056205', [80, 3999, 4800]],
];

/**
 * The list itself is what resourceConfigSet edits later. Of the three numbers in each offer above,
 * the last is the price before the discount: 10 leads cost 550 instead of 600.
 */
export const packageOffers = records((firm) =>
  start.flatMap(([type, typeId, ...offers]) =>
    offers.map(
      ([resourceNum, price, originPrice]): ResourcePackageConfig => ({
        id: firm.newId('RC'),
        type,
        typeId,
        resourceNum,
        price,
        originPrice,
      }),
    ),
  ),
);

/** What a company can buy: offers of its own, else those of its city, else everybody's. */
function offersFor(companyId: string, firm: Firm) {
  const cityCode = firm.companies.find((one) => one.companyId === companyId)?.cityCode;
  // From the narrowest to the widest, as the loop below stops at the first scope that has offers.
  const scopes = [
    [company, companyId],
    [city, cityCode],
    [standard, platformCompanyId],
  ];
  // Scopes aren't mixed: a company with a single offer of its own sees that one and none of its
  // city's. Once its own offers are gone, it gets those of the city again.
  for (const [type, typeId] of scopes) {
    const offers = packageOffers(firm).filter((one) => one.type === type && one.typeId === typeId);
    if (offers.length) return offers;
  }
  return [];
}

interface LeadLog extends ResourcePackageLog {
  companyId: string;
  createTime: string;
  createId: string;
}

/** Why a company's leads have become more or fewer. */
const leadLogKinds = { bought: 1, used: 2, added: 3, removed: 4 } as const;
const { bought, used, added, removed } = leadLogKinds;

/**
 * The order matters: the newest change has to come first, because the counts are worked out
 * backwards from what is left now.
 */
const past: [days: number, type: NonNullable<ResourcePackageLog['type']>, change: number, remark?: string][] = [
  [1, used, -3],
  [4, removed, -10, '重复下发，已核减'],
  [8, bought, 50],
  [12, added, 20, '平台补偿'],
  [15, used, -37],
  [40, bought, 100],
];

/** Newest first. */
const leadLogs = records((firm) =>
  firm.companies.flatMap(({ companyId }) => {
    const staff = firm.employees.filter((one) => one.companyId === companyId);
    // Starts from the current count and undoes one change after the other. With 320 left, the use
    // of 3 went from 323 to 320, the removal of 10 before it from 333 to 323, and the oldest
    // purchase from 200 to 300.
    let after = accountOf(companyId, firm).leadsLeft;
    return past.map(([days, type, change, remark], i): LeadLog => {
      const before = after - change;
      const id = firm.newId('RL');
      // Takes the staff in turn. In a company without staff the index is NaN, which finds nobody,
      // and the id stays empty.
      const createId = staff[i % staff.length]?.employeeId ?? '';
      const createTime = timeText(firm.openedAt - days * day);
      const entry = { id, packageLogNo: id, companyId, type, before, after, createTime, createId, remark };
      after = before;
      return entry;
    });
  }),
);

/**
 * The sign of the change is up to the caller and has to fit the type, as neither is derived from
 * the other.
 */
interface LeadChange {
  type: (typeof leadLogKinds)[keyof typeof leadLogKinds];
  /** More or fewer. */
  change: number;
  remark?: string;
}

/** Changes how many leads a company has left, and leaves a note of it. */
function changeLeadsLeft(companyId: string, { type, change, remark }: LeadChange, by: Employee, firm: Firm) {
  const account = accountOf(companyId, firm);
  const before = account.leadsLeft;
  const after = before + change;
  // Refuses before anything is written, so a refused change leaves both the count and the log as
  // they were. Going down to exactly 0 is allowed.
  if (after < 0) throw new Refusal(40010, '剩余资源数不足');
  account.leadsLeft = after;
  const id = firm.newId('RL');
  const { employeeId: createId } = by;
  const entry = { id, packageLogNo: id, companyId, type, before, after, createTime: timeText(), createId, remark };
  // Put at the front, because the log is kept newest first.
  leadLogs(firm).unshift(entry);
}

export const packageOperations: Operations = {
  resourcePackageInfo: ({ user, firm }) => {
    const { companyBalance, leadsLeft } = accountOf(user.companyId, firm);
    const own = firm.companies.find(({ companyId }) => companyId === user.companyId);
    return {
      totalRemainingNum: leadsLeft,
      resourcePackageConfigBeanList: offersFor(user.companyId, firm),
      companyBean: { mainCityCode: own?.cityCode },
      payAccountBalanceDTO: { ...balanceOf(user, firm), companyBalance },
    };
  },
  resourcePackageBuy: ({ params, user, firm }) => {
    // Searches only what this company can buy, so the id of an offer for somebody else, or of a
    // wider scope that its own offers hide, counts as unknown. Price and number come from the
    // offer, never from the request.
    const offer = offersFor(user.companyId, firm).find(({ id }) => id === params.resourcePackageConfigId);
    if (!offer) throw new Refusal(40040, '套餐不存在');
    const { resourceNum, price } = offer;
    const { consumption: transactionType } = coinTransactions;
    const remark = `购买${resourceNum}条资源`;
    // Coins move before the leads are added: if the payment is refused, the error ends the
    // purchase here and the count stays as it was.
    move(workAccount(user), { transactionType, fee: Number(price), prefix: 'PORP', remark }, user, firm);
    changeLeadsLeft(user.companyId, { type: bought, change: Number(resourceNum) }, user, firm);
  },
  resourcePackageLog: ({ params, user, firm }) => {
    // Without a companyId users get the log of their own company; only the platform may name
    // another.
    const { companyId = user.companyId, businessId = '' } = params;
    if (companyId !== user.companyId) refuseUnlessPlatform(user);
    const own = leadLogs(firm).filter((one) => one.companyId === companyId && one.id.includes(businessId.trim()));
    return page(movedBy(own, params, firm), params);
  },
  getResourceLeftNum: ({ params: { companyId }, user, firm }) => {
    if (companyId !== user.companyId) refuseUnlessPlatform(user);
    return { totalRemainingNum: accountOf(companyId, firm).leadsLeft };
  },
  addOrSubResourceNum: ({ params: { companyId, type, resourceNum, remark }, user, firm }) => {
    refuseUnlessPlatform(user);
    // Only type 3 adds; any other type takes leads away. A resourceNum of 20 becomes +20 with type
    // 3 and -20 with type 4.
    const isMore = Number(type) === added;
    const change = Number(resourceNum) * (isMore ? 1 : -1);
    changeLeadsLeft(companyId, { type: isMore ? added : removed, change, remark }, user, firm);
  },

  resourceConfig: ({ params, user, firm }) => {
    refuseUnlessPlatform(user);
    return page(packageOffers(firm), params, { oneOf: ['type'] });
  },
  resourceConfigSet: ({ params: { resourcePackageConfigBeanList }, user, firm }) => {
    refuseUnlessPlatform(user);
    const offers = packageOffers(firm);
    const known = new Set(offers.map(({ id }) => id));
    // Checks the ids of the whole list before the first edit, so that one unknown id can't leave
    // the list half changed.
    if (resourcePackageConfigBeanList.some(({ id }) => id && !known.has(id))) throw new Refusal(40040, '套餐不存在');
    for (const change of resourcePackageConfigBeanList) {
      // Looked up anew for each change, since a removal shifts the positions of the offers after
      // it.
      const at = offers.findIndex(({ id }) => id === change.id);
      if ('deleteFlag' in change) offers.splice(at, 1);
      else if (at >= 0) offers[at] = { ...offers[at], ...change, id: change.id ?? '' };
      else offers.push({ ...change, id: firm.newId('RC') });
    }
  },
};
