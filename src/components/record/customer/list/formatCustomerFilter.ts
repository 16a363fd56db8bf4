/*
 * Turns the choices made in the filter bar into the parameters of a customer query. Most filters
 * are joined and sent under their own key; the rest pass through small helpers that work out
 * dates, bounds or flags. The helpers for a single choice read the first id of a list and return
 * nothing for an empty or missing one, which leaves the parameter undefined. Dates are counted
 * from the moment of the call, so the same values give another query on another day.
 */
import dayjs from 'dayjs';
import { type CallCadenceKey, type CustomerQuery, customerAttributes } from '@/api/record/customer/customer';
import type { BarValues, OptionId } from '@/components/filter/FilterDefinition';
import { joined, timeRange } from '@/components/filter/filterQuery';
import { toPlace } from '@/components/picker/city/place';
import type { DateRange } from '@/components/picker/date/DateRangePicker';
import { callsOf } from '../../house/filterParts';

/** Filters of which the chosen ids are sent as they are. */
const plain = [
  'propertyType',
  'statusId',
  'intentionKv',
  'toPublicType',
  'totalCallTime',
  'callSuccessRate',
  'roomNum',
  'sourceKv',
  'bloodType',
  'constellation',
  'comCapital',
  'isRealNumber',
  'perfectPoint',
  'promotionSource',
  'keyType',
  'looks',
] as const;
/**
 * Gives each key of `plain` a field in `CustomerValues`, so a filter added to that list needs no
 * field of its own.
 */
type Plain = (typeof plain)[number];

export interface CustomerValues extends BarValues, Partial<Record<Plain, OptionId[]>> {
  fuzzySearch?: string;
  attributeId?: OptionId[];
  levelId?: OptionId[];
  callSuccessNum?: OptionId[];
  /** Days back from today, as is `followDate`. */
  entrustDate?: OptionId[];
  entrustDate2?: DateRange;
  createTime?: DateRange;
  finalTraceTime?: DateRange;
  followDate?: OptionId[];
  size?: OptionId[];
  budget?: OptionId[];
  comEstablishTime?: OptionId[];
  lockingId?: OptionId[];
  /** 1 for customers of the user's own company, 2 for those that are shared with it. */
  bsk?: OptionId[];
  /**
   * Each chosen key becomes a parameter of its own with the value 1.
   */
  callProgress?: CallCadenceKey[] | null;
  maintainProgress?: number | '';
}

const time = 'YYYY-MM-DD HH:mm:ss';
/** Choices that concern the signed-in employee. */
export const myPrivate = 3;
export const myExclusive = 1;

/** The parameters that the chosen filters stand for. */
export function formatCustomerFilter(values: CustomerValues, employeeId: string): CustomerQuery {
  const { fuzzySearch, employees, departmentId, codes, sort, bsk, createTime, finalTraceTime, maintainProgress } =
    values;
  // `Number` lets the id be 3 or '3'.
  const isMine = Number(values.attributeId?.[0]) === myPrivate;
  // Compared strictly, so `myExclusive` has to arrive as a number. A list that gets shorter here
  // shows that it was chosen: from [1, 'KV2'] only 'KV2' remains, and `exclusiveEmployee` is set.
  const levels = values.levelId?.filter((id) => id !== myExclusive);
  // An empty list counts as no colleagues, so that the department is used instead.
  const agents = employees?.length ? joined(employees.map((one) => one.employeeId)) : undefined;
  // Order matters where one filter overrules another: the employee's own customers replace chosen
  // colleagues as `agents`, and `lastDays` comes before the range of dates. A stage is sent as an
  // open-ended range, so 4 becomes `4|99` and takes in the later stages.
  return {
    ...Object.fromEntries((values.callProgress ?? []).map((key) => [key, 1])),
    ...Object.fromEntries(plain.map((key) => [key, joined(values[key])])),
    ...toPlace(codes),
    fuzzySearch,
    bsk,
    sort: joined(sort),
    attributeId: isMine ? customerAttributes.private : joined(values.attributeId),
    agents: isMine ? employeeId : agents,
    departments: agents ? undefined : departmentId,
    exclusiveEmployee: levels?.length === values.levelId?.length ? undefined : employeeId,
    levelId: joined(levels, '|'),
    ...callsOf(values.callSuccessNum),
    entrustDate: lastDays(values.entrustDate) ?? timeRange(values.entrustDate2),
    createTime: timeRange(createTime),
    finalTraceTime: timeRange(finalTraceTime),
    followDate: before(values.followDate),
    ...bounds('size', values.size),
    ...bounds('budget', values.budget),
    comEstablishTime: yearsAgo(values.comEstablishTime),
    maintainProgress: maintainProgress ? `${maintainProgress}|99` : undefined,
    lockingId: lockedOrNot(values.lockingId),
  };
}

/**
 * Nothing chosen must stay apart from 未锁定, or every query would ask for customers that are not
 * locked.
 */
function lockedOrNot([chosen]: OptionId[] = []) {
  if (chosen === undefined) return;
  return Number(chosen) === 1 ? 'esExistFlag' : 'esNotExistFlag';
}

function lastDays([days]: OptionId[] = []): string | undefined {
  if (!days) return;
  // One day is today; more reach back that many days before it.
  const back = Number(days) === 1 ? 0 : Number(days);
  // Read once, so both ends are counted from the same day even around midnight.
  const today = dayjs();
  return `${today.subtract(back, 'day').startOf('day').format(time)}|${today.endOf('day').format(time)}`;
}

/**
 * Matches what was last followed before the given days: on 10 March, 3 gives `*|2026-03-07
 * 23:59:59`.
 */
const before = ([days]: OptionId[] = []) =>
  days ? `*|${dayjs().subtract(Number(days), 'day').endOf('day').format(time)}` : undefined;

/**
 * For `size`, `90|110` gives `sizeMin` '90' and `sizeMax` '110', both still strings.
 */
function bounds(key: 'size' | 'budget', [range]: OptionId[] = []) {
  if (!range) return {};
  const [min, max] = String(range).split('|');
  return { [`${key}Min`]: min, [`${key}Max`]: max };
}

function yearsAgo([range]: OptionId[] = []): string | undefined {
  if (!range) return;
  const [from, to] = String(range).split('|');
  const now = dayjs();
  // More years ago is the earlier date, so the ends are swapped: on 10 March 2026, `5|10` runs
  // from 2016 to 2021, each at the present time of day.
  return [to, from].map((years) => now.subtract(Number(years), 'year').format(time)).join('|');
}
