import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import type { CornucopiaItem, LeadDetail } from '@/api/record/resource/lead';
import type { LeadKind } from '@/api/record/resource/leadKinds';
import { Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import { day, hour, minute } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { customers } from '../customer/customers';
import { type Person, person } from '../customer/people';
import { communities, flats } from '../house/estates';
import { suzhou, wuxi } from '../organization/companies';
import { leadDetail, numberFields } from './leadDetails';

/** Somebody whom the platform has found for the firms and who is nobody's customer yet. */
export interface Lead extends Person {
  /** As the client gets it. */
  item: CornucopiaItem & { keyType: LeadKind; poolNo: string; companyId: string; detail: LeadDetail };
  /** What it costs to take the lead over. */
  fee: number;
  /** The customer who turns out to be the same person. */
  knownAs?: string;
  /** Made by the platform for trying things out. */
  isTest?: true;
  /** Customers who may be the visitor: by what was looked at, and by the visitor's address. */
  suspects: Record<1 | 2, string[]>;
  /** What single agents have made of it, by employee id. */
  taken: Map<string, string>;
  /** The code of the channel through which a call came. */
  origin?: number;
}

interface Special {
  name?: string;
  fee?: number;
  companyId?: string;
  knownAs?: string;
  isTest?: true;
  item?: Pick<CornucopiaItem, 'relevanceId' | 'shareFlag' | 'changeTotalNum' | 'changeRemainingNum'>;
  detail?: LeadDetail;
}

const website = 'CL1700000000000000021';
const colleague = 'EP1700000000000000003';
const unlocked = { payFlag: 1, suspectEmployeeId: colleague };
const home = communities.find(({ cityCode }) => cityCode === '320500');
const shared = (changeRemainingNum: number) => ({ shareFlag: 1, changeTotalNum: 3, changeRemainingNum });

/** The leads that are more than random: kind, how long ago, and what is special about them. */
const examples: [kind: LeadKind, ago: number, special: Special][] = [
  ['2-0', 3 * hour, { name: '沈女士', fee: 0, detail: { appointmentNo: 'YY1700000000000000001' } }],
  ['4-0', 2 * hour, { name: '陆先生', fee: 5, detail: { trueFlag: 1 } }],
  ['4-0', 4 * hour, { name: '韩先生', fee: 5, knownAs: 'KY1700000000000001900', detail: { trueFlag: 1 } }],
  ['10-0', 5 * hour, { name: '工业园区湖东精密机械科技有限公司行政部', fee: 5000 }],
  ['4-0', 6 * hour, { name: '测试客户', fee: 0, isTest: true, detail: { trueFlag: 1 } }],
  ['4-0', 7 * hour, { name: '顾女士', fee: 0, item: shared(0), detail: { trueFlag: 1 } }],
  ['6-0', 8 * hour, { name: '房东施先生', fee: 0, detail: { houseNo: home?.houseNo, houseName: home?.name } }],

  // Visitors: just now, with a real and with a virtual number; an hour ago, locked; unlocked; related.
  ['4-0', minute, { name: '郁先生', detail: { trueFlag: 1 } }],
  ['4-0', minute, { name: '秦女士', detail: { trueFlag: 0 } }],
  ['4-0', hour, { name: '严先生', detail: { trueFlag: 0, ipAddress: '中国|0|安徽省|合肥市|联通' } }],
  ['4-0', hour, { name: '戴女士', detail: { trueFlag: 0, ...unlocked, suspectFlag: 3, suspectFlag2: 3 } }],
  ['4-0', 90 * minute, { name: '柏先生', detail: { trueFlag: 0, ...unlocked, suspectFlag: 1, suspectFlag2: 1 } }],
  [
    '4-0',
    2 * hour,
    {
      name: '窦女士',
      item: { relevanceId: 'KY1700000000000001901' },
      detail: { trueFlag: 0, ...unlocked, suspectFlag: 3 },
    },
  ],
  // Single agents can take the first one.
  ['4-0', 100 * minute, { name: '费先生', item: shared(2), detail: { trueFlag: 1 } }],
  ['2-0', 110 * minute, { name: '岑女士', item: shared(1) }],
  ['6-0', 3 * hour, { name: '房东倪女士', item: { relevanceId: flats[0]?.houseNo } }],

  // Somebody who uses the site with an account, and somebody who doesn't.
  ['3-0', 70 * minute, { name: '樊女士', detail: { customerNo: website } }],
  ['3-0', 80 * minute, { name: '访客', detail: { customerNo: undefined } }],
  ...[2, 26, 50, 74, 98].map((hours): [LeadKind, number, Special] => [
    '2-0',
    hours * hour,
    { name: '樊女士', fee: 5, detail: { customerNo: website } },
  ]),
];

const count = 400;
const usual: readonly [LeadKind, ...LeadKind[]] = [
  '4-0',
  '4-0',
  '4-0',
  '4-0',
  '2-0',
  '2-0',
  '1-2',
  '1-1',
  '3-0',
  '5-0',
  '6-0',
  '7-0',
  '8-0',
  '9-0',
  '10-0',
];

export const leads = records((firm): Lead[] => [
  ...examples.map(([kind, ago, special], i) => lead(i + 1, kind, firm.openedAt - ago, { ...special }, firm)),
  ...Array.from({ length: count }, (_, i) => {
    const random = randomBy(`caught ${i}`);
    const time = firm.openedAt - 2 * hour - (i / count) ** 2 * 90 * day;
    const companyId = pick([suzhou, suzhou, suzhou, suzhou, wuxi, platformCompanyId], random);
    return lead(
      examples.length + i + 1,
      pick(usual, random),
      time,
      { companyId, ...fate(companyId, random, firm) },
      firm,
    );
  }),
]);

/** Every third one was taken over by somebody. */
function fate(companyId: string, random: () => number, firm: Firm): Special {
  if (random() > 0.3) return {};
  const taken = pick(
    customers(firm).filter((one) => one.companyId === companyId),
    random,
  );
  return { item: { relevanceId: taken?.myCustomerNo } };
}

/** The sex that a name like 郁先生 or 樊女士 tells. */
const addressed = (name: string) => {
  if (name.endsWith('女士')) return '女';
  if (name.endsWith('先生')) return '男';
};

function lead(number: number, kind: LeadKind, time: number, special: Special, firm: Firm): Lead {
  const random = randomBy(`lead ${number}`);
  const { companyId = suzhou, item, fee = pick([0, 5], random), knownAs, isTest } = special;
  const somebody = person(random);
  const { name = somebody.name } = special;
  const colleagues = firm.employees.filter((one) => one.companyId === companyId);
  const digits = `17000000000000${String(number).padStart(5, '0')}`;
  const cityCode = companyId === wuxi ? '320200' : '320500';
  const employeeId = pick(colleagues, random)?.employeeId;
  const made = leadDetail(kind, { number: digits, name, time, cityCode, employeeId, random, firm });
  const detail: LeadDetail = { ...made, companyId, ...special.detail };
  const suspects = { 1: suspectsOf(companyId, random, firm), 2: suspectsOf(companyId, random, firm) };
  if (kind === '4-0' && !detail.trueFlag) detail.suspectNum = suspects[1].length;
  if (detail.suspectFlag2 === 3) detail.suspectNum2 = suspects[2].length;
  if (detail.payFlag) detail.suspectTime = detail.updateTime;
  const [type, subType] = kind.split('-').map(Number);
  const { areaCode, businessCode, houseName, updateTime } = detail;
  return {
    name,
    sex: addressed(name) ?? somebody.sex,
    fee,
    knownAs,
    isTest,
    suspects,
    taken: new Map(),
    origin: kind.startsWith('1') ? 1 + Math.floor(random() * 8) : undefined,
    item: {
      id: digits,
      type: type ?? 0,
      ...(subType && { subType }),
      keyType: kind,
      poolNo: `PL${digits}`,
      companyId,
      cityCode,
      areaCode,
      businessCode,
      houseName,
      updateTime,
      resourcePoolBean: random() < 0.4 ? { searchKeyword: '湖东 学区房' } : undefined,
      ...item,
      detail,
    },
  };
}

function suspectsOf(companyId: string, random: () => number, firm: Firm): string[] {
  const known = customers(firm).filter((one) => one.companyId === companyId && !one.neglected);
  const found = Array.from({ length: 1 + Math.floor(random() * 4) }, () => pick(known, random)?.myCustomerNo);
  return [...new Set(found)].flatMap((one) => one ?? []);
}

/** Adds a lead that the platform has found elsewhere, for the agents of a company. */
export function addLead(name: string, firm: Firm, companyId = suzhou, detail: LeadDetail = {}): Lead {
  const special = { name, companyId, fee: 5, detail: { trueFlag: 1, ...detail } };
  const made = lead(leads(firm).length + 1, '4-0', Date.now(), special, firm);
  leads(firm).push(made);
  return made;
}

/** The platform sees all of them, a single agent those that are shared, and a company its own. */
export const leadsFor = ({ companyId }: Employee, firm: Firm) =>
  leads(firm).filter(({ item }) => {
    if (companyId === platformCompanyId) return true;
    return companyId === soloCompanyId ? Boolean(item.shareFlag) : item.companyId === companyId;
  });

/** Finds a lead by its entry in the pool or by its own record. */
export function leadOf(
  { poolNo, relatedNo }: { poolNo?: string; relatedNo?: string },
  user: Employee,
  firm: Firm,
): Lead {
  const found = leadsFor(user, firm).find(({ item }) =>
    relatedNo ? numberOf(item) === relatedNo : item.poolNo === poolNo,
  );
  if (!found) throw new Refusal(40040, '资源不存在');
  return found;
}

export function numberOf({ keyType, detail }: Lead['item']): string | undefined {
  const field = numberFields[keyType];
  return field && detail[field];
}

/** What the lead has become for this user. */
export function relationOf({ item, taken }: Lead, { employeeId, companyId }: Employee): string | undefined {
  return companyId === soloCompanyId ? taken.get(employeeId) : item.relevanceId?.toString();
}
