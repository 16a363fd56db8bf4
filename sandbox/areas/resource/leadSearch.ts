import type { CornucopiaPage, CornucopiaQuery, LeadCount, LeadSubQuery } from '@/api/record/resource/leadQuery';
import { type Filters, indexPage, page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { subtree } from '../organization/employeeOperations';
import { type Lead, leadsFor, numberOf } from './leads';

/** The field of a query that holds the conditions for leads of one kind, by the key of that kind in `resourceTypes`. */
const subQueries: Partial<Record<string, keyof CornucopiaQuery>> = {
  '1-1': 'callRecordEsQueryDTO',
  '1-2': 'calledRecordEsQueryDTO',
  '2-0': 'appointmentQueryDTO',
  '3-0': 'customerQueryDTO',
  '4-0': 'resCompanyQueryDTO',
  '5-0': 'customerJoinQueryDTO',
  '6-0': 'hcShForSaleQueryDTO',
  '7-0': 'hcShSaleQueryDTO',
  '8-0': 'hcShForRentQueryDTO',
  '9-0': 'hcShRentQueryDTO',
};

const houseTypes = ['RD', 'BNH', 'SH'];
/** The `origin` of those who found the firm on a map (高德). */
const calledByMap = 7;

/** A lead as the search index knows it. */
function entryOf(lead: Lead) {
  const { item, name, origin } = lead;
  const { detail, keyType, relevanceId } = item;
  const { houseNo = detail.residentialQuarterNo } = detail;
  const isVirtual = keyType === '4-0' && !Number(detail.trueFlag);
  return {
    ...detail,
    lead,
    id: item.id,
    keyType,
    houseNo,
    relevanceId: relevanceId?.toString(),
    companyId: item.companyId,
    accessTime: detail.accessTime ?? detail.createTime,
    employeeId: detail.employeeId ?? detail.suspectEmployeeId,
    trueFlag: isVirtual ? 0 : 1,
    // Every fourth real number was found behind a virtual one.
    resourceType: !isVirtual && Number(item.id.slice(-5)) % 4 === 0 ? 2 : 1,
    houseType: houseNo && houseTypes.findIndex((prefix) => houseNo.startsWith(prefix)) + 1,
    share: item.shareFlag ? 1 : 2,
    origin,
    changeMyCustomerFlag: relevanceId ? 1 : 2,
    changeFlag: relevanceId ? 1 : 2,
    words: [name, detail.phone, detail.houseName, numberOf(item)].join(' '),
  };
}

type Entry = ReturnType<typeof entryOf>;

const filters: Filters<Entry> = {
  oneOf: [
    'cityCode',
    'areaCode',
    'businessCode',
    'companyId',
    'relevanceId',
    'trueFlag',
    'resourceType',
    'houseType',
    'share',
    'origin',
    'employeeId',
    'application',
    'customerNo',
    'callState',
    'suspectFlag',
    'changeMyCustomerFlag',
    'changeFlag',
  ],
  between: ['accessTime', 'startTime', 'suspectNum', 'callTime'],
  text: { fuzzySearch: ['words'] },
};

/** The conditions for the chosen kind, under the names that the index has for them. */
function conditionsOf({ startTime, endTime, suspectNumMin, orders, ...query }: LeadSubQuery) {
  return {
    ...query,
    ...(endTime ? { accessTime: `${startTime ?? '*'}|${endTime}` } : { startTime }),
    ...(suspectNumMin && { suspectNum: `${suspectNumMin}|*` }),
    // An order asked for this kind of leads takes the place of that for the whole pool.
    ...(orders && { orders, sort: undefined }),
  };
}

/** Callers who found the firm on a map are asked for as "7", although "7-0" are leads who want to buy. */
const mapCallers = '7';
/** A kind can be asked for without its sub-type: "10" for "10-0". */
const isOfKind = ({ keyType, origin }: Entry, wanted: string) =>
  wanted === mapCallers ? origin === calledByMap : [wanted, `${wanted}-0`].includes(keyType);

export function findLeads(asked: CornucopiaQuery, user: Employee, firm: Firm): CornucopiaPage {
  const { keyType, aggsField, aggsKeyType, departmentId, startTime, endTime, pt, ...top } = asked;
  const sub = subQueries[keyType ?? ''];
  const params = { ...top, ...(sub && conditionsOf((asked[sub] ?? {}) as LeadSubQuery)) };
  const staff = departmentId && subtree(firm, departmentId);
  const kinds = (aggsField ? aggsKeyType : keyType)?.split('|');
  const rows = leadsFor(user, firm)
    .map(entryOf)
    .filter(
      (one) =>
        (!kinds || kinds.some((kind) => isOfKind(one, kind))) &&
        (!staff ||
          firm.employees.some((member) => member.employeeId === one.employeeId && staff.includes(member.departmentId))),
    );
  const found = indexPage(rows, params, filters);
  const answer = { ...found, data: found.data.map(({ lead }) => lead.item) };
  if (!aggsField) return answer;

  const counts = new Map<string, number>();
  const all = page(rows, { ...params, size: rows.length, pageSize: rows.length, current: 1 }, filters);
  for (const { [aggsField]: place } of all.records) if (place) counts.set(place, (counts.get(place) ?? 0) + 1);
  const facet = [...counts].map(([place, count]): LeadCount => ({ [aggsField]: place, count }));
  return { ...answer, facet: facet.sort((one, other) => (other.count ?? 0) - (one.count ?? 0)) };
}
