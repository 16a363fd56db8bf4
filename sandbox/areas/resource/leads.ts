import type { LeadTransfer } from '@/api/record/resource/transfer';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { neglectedBy, summaries } from '../call/calls';
import { ownerOf } from '../customer/customerOperations';
import { usualStatus } from '../customer/customers';
import { newCustomer } from '../customer/newCustomer';
import { communities } from '../house/estates';
import { type EcSource, sourceOf } from '../newHouse/ecSources';
import { newHouseOf } from '../newHouse/newHouses';
import { listings } from '../secondHouse/listings';
import { charge } from './coins';

/** Somebody whom the platform caught for the firms and who is nobody's customer yet. */
interface Lead {
  poolNo: string;
  /** Type and sub-type: "4-0". */
  keyType: string;
  name: string;
  sex: '男' | '女';
  cityCode: string;
  /** What it costs to take the lead over. */
  fee: number;
  /** The customer who turns out to be the same person. */
  knownAs?: string;
  /** The community in which the owner of a flat has it. */
  houseNo?: string;
  /** Made by the platform for trying things out. */
  isTest?: true;
  /** How many companies may still take it over. */
  left: number;
}

/** Number, kind, name, price; then what is special about it. */
const start: [number: number, keyType: string, name: string, fee: number, special?: Partial<Lead>][] = [
  [1, '2-0', '沈女士', 0],
  [2, '4-0', '陆先生', 5],
  [3, '4-0', '韩先生', 5, { knownAs: 'KY1700000000000001900' }],
  [4, '10-0', '工业园区湖东精密机械科技有限公司行政部', 5000],
  [5, '4-0', '测试客户', 0, { isTest: true }],
  [6, '4-0', '顾女士', 0, { left: 0 }],
  [7, '6-0', '房东施先生', 0, { houseNo: communities.find(({ cityCode }) => cityCode === '320500')?.houseNo }],
];

export const leads = records((): Lead[] =>
  start.map(([number, keyType, name, fee, special]) => ({
    poolNo: `PL17000000000000${String(number).padStart(5, '0')}`,
    keyType,
    name,
    fee,
    sex: name.includes('女士') ? '女' : '男',
    cityCode: '320500',
    left: 3,
    ...special,
  })),
);

/** Somebody whom the platform caught elsewhere. */
export function addLead(name: string, firm: Firm) {
  const poolNo = firm.newId('PL');
  leads(firm).push({ poolNo, keyType: '4-0', name, sex: '男', cityCode: '320500', fee: 5, left: 3 });
}

/** A firm may ask its agents to look after the customers they have before they get new ones. */
const rule = { entryTime: 48, contactNum: 2, recording: true };

export const leadOperations: Operations = {
  transferCustomer: ({ params, user, firm }) => {
    const source = sourceOf(firm, params.relatedNo);
    const lead = source ? leadIn(source, firm) : leadOf(params.poolNo ?? params.relatedNo, firm);
    const { appointMyCustomerNo } = params;
    if (appointMyCustomerNo) {
      ownerOf(appointMyCustomerNo, user, firm);
      lead.knownAs = appointMyCustomerNo;
      if (source) source.myCustomerNo = appointMyCustomerNo;
      return { type: 2, myCustomerNo: appointMyCustomerNo };
    }
    const neglected = neglectedBy(user, 'calls', firm);
    for (const [attribute, code] of [
      [1, 81021],
      [2, 81022],
    ] as const) {
      const named = neglected.filter(({ attributeId }) => attributeId === attribute);
      const data = { rule, myCustomerNoList: summaries(named) };
      if (named.length) throw new Refusal(code, '有客户不符合跟踪要求', JSON.stringify(data));
    }
    takeOver(lead, params, user, firm);
    if (lead.knownAs) return { type: 2, myCustomerNo: lead.knownAs };

    const { name, sex, cityCode, keyType } = lead;
    const { myCustomerNo } = newCustomer(firm, user, {
      words: name,
      contactsBase: JSON.stringify({ name, sex }),
      cityCode,
      keyType,
      attributeId: 1,
      statusId: usualStatus,
    });
    if (source) source.myCustomerNo = myCustomerNo;
    return { type: 1, myCustomerNo };
  },

  transferHouse: ({ params, user, firm }) => {
    const lead = leadOf(params.poolNo ?? params.relatedNo, firm);
    const estate = communities.find(({ residentialQuarterNo }) => residentialQuarterNo === lead.houseNo);
    if (!estate) throw new Refusal(40010, '该资源没有房源信息');
    takeOver(lead, params, user, firm);
    const now = timeText();
    const { cityCode, areaCode, businessCode, address, residentialQuarterNo, name } = estate;
    const secondHouseNo = firm.newId('SH');
    listings(firm).unshift({
      id: String(Date.now()),
      secondHouseNo,
      companyId: user.companyId,
      cityCode,
      areaCode,
      businessCode,
      address,
      residentialQuarterNo,
      residentialQuartersName: name,
      transactionType: 1,
      room: 0,
      salePriceSumChange: 0,
      rentPriceSumChange: 0,
      callNum: 0,
      callSuccessNum: 0,
      createId: user.employeeId,
      entryId: user.employeeId,
      entrustDate: now,
      entryTime: now,
      createTime: now,
      updateTime: now,
    });
    return { type: 1, houseNo: secondHouseNo };
  },
};

/** Agencies that sell new houses become customers too, at no charge. */
const leadIn = ({ ecSourceNo, newHouseNo, coordinatorName = '', myCustomerNo }: EcSource, firm: Firm): Lead => ({
  poolNo: ecSourceNo,
  keyType: '10-0',
  name: coordinatorName,
  sex: '男',
  cityCode: newHouseOf(firm, newHouseNo).cityCode ?? '',
  fee: 0,
  knownAs: myCustomerNo,
  left: 1,
});

function takeOver(lead: Lead, { personalPay }: LeadTransfer, user: Employee, firm: Firm) {
  if (lead.isTest) throw new Refusal(101000, '测试资源不能转换');
  if (!lead.left) throw new Refusal(102003, '该资源的可转次数已用完');
  if (lead.fee) charge(lead.fee, Number(personalPay) === 1, user, firm);
  lead.left -= 1;
}

function leadOf(number: string | undefined, firm: Firm): Lead {
  const found = leads(firm).find(({ poolNo }) => poolNo === number);
  if (!found) throw new Refusal(40040, '资源不存在');
  return found;
}
