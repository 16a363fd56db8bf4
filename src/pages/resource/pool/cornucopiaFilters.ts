import type { CornucopiaQuery, LeadSubQuery } from '@/api/record/resource/leadQuery';
import type { FilterDefinition } from '@/components/filter/FilterDefinition';
import { endOfDay, joined, startOfDay, timeRange, withoutUndefined } from '@/components/filter/filterQuery';
import { toPlace } from '@/components/picker/city/place';
import { isOffered, leadFilterTypes } from './leadFilterTypes';
import type { LeadValues } from './leadListStart';

const newest = (column: string): LeadSubQuery => ({ orders: [{ asc: false, column }] });

/** The query for all kinds of leads. Each kind has a query of its own in it, with the field names of its records. */
const base = {
  customerQueryDTO: newest('login_last_time'),
  appointmentQueryDTO: newest('create_time'),
  resCompanyQueryDTO: newest('access_time'),
  callRecordEsQueryDTO: { sort: 'startTime:desc' },
  calledRecordEsQueryDTO: { sort: 'startTime:desc' },
  customerJoinQueryDTO: newest('create_time'),
  hcShForRentQueryDTO: newest('create_time'),
  hcShForSaleQueryDTO: newest('create_time'),
  hcShRentQueryDTO: newest('create_time'),
  hcShSaleQueryDTO: newest('create_time'),
  sort: 'accessTime:desc',
} satisfies CornucopiaQuery;

interface KindQuery {
  query: Exclude<keyof typeof base, 'sort'>;
  /** The field of `query` that tells whether a lead was taken over; without it the common query filters by that. */
  taken?: 'changeMyCustomerFlag' | 'changeFlag' | 'relevanceId';
  /** Whether `query` takes the days as one range or as two ends; without it the common query takes them. */
  days?: 'range' | 'ends';
}

const kindQueries: Partial<Record<string, KindQuery>> = {
  '1-1': { query: 'callRecordEsQueryDTO', days: 'range' },
  '1-2': { query: 'calledRecordEsQueryDTO', taken: 'relevanceId', days: 'range' },
  '3-0': { query: 'customerQueryDTO', taken: 'changeMyCustomerFlag', days: 'ends' },
  '4-0': { query: 'resCompanyQueryDTO', taken: 'changeMyCustomerFlag', days: 'ends' },
  '5-0': { query: 'customerJoinQueryDTO', taken: 'changeMyCustomerFlag', days: 'ends' },
  '6-0': { query: 'hcShForSaleQueryDTO', taken: 'changeFlag' },
  '7-0': { query: 'hcShSaleQueryDTO', taken: 'changeFlag' },
  '8-0': { query: 'hcShForRentQueryDTO', taken: 'changeFlag' },
  '9-0': { query: 'hcShRentQueryDTO', taken: 'changeFlag' },
};

function formatFilter(values: LeadValues): CornucopiaQuery {
  const { type, fuzzySearch, codes, employees, departmentId, date } = values;
  const kind = joined(type);
  const kindQuery = kindQueries[kind ?? ''];
  /** Leaves out what was chosen for another kind of lead and isn't shown now. */
  const offered = (key: 'share' | 'origin' | 'pt') => (isOffered(key, kind) ? joined(values[key], '|') : undefined);
  const inIndex: CornucopiaQuery = {
    keyType: kind,
    fuzzySearch,
    ...toPlace(codes),
    houseType: joined(values.houseType),
    share: offered('share'),
    origin: offered('origin'),
    pt: offered('pt'),
    employeeId: joined(employees?.map((one) => one.employeeId)),
    departmentId: employees?.length ? undefined : departmentId,
    accessTime: kindQuery?.days ? undefined : timeRange(date),
    relevanceId: kindQuery?.taken ? undefined : existence(values),
    ...(kind !== '4-0' && isOffered('trueFlag', kind) && numbersInIndex(values)),
  };
  if (!kindQuery) return { ...base, ...withoutUndefined(inIndex) };

  const { query, taken, days } = kindQuery;
  const own: LeadSubQuery = {
    ...(taken && { [taken]: taken === 'relevanceId' ? existence(values) : values.relevanceId?.[0] }),
    ...(days === 'range' && { startTime: timeRange(date) }),
    ...(days === 'ends' && date && { startTime: startOfDay(date[0]), endTime: endOfDay(date[1]) }),
    application: kind === '3-0' ? joined(values.application, '|') : undefined,
    callTime: kind?.startsWith('1-') ? joined(values.callTime) : undefined,
    callState: kind === '1-1' ? joined(values.callState) : undefined,
    ...(kind === '4-0' && numbersOfVisitors(values)),
  };
  return {
    ...base,
    ...withoutUndefined(inIndex),
    ...(kind === '4-0' && joined(values.trueFlag) === wasVirtual && { resourceType: 2 }),
    [query]: { ...base[query], ...withoutUndefined(own) },
  };
}

/** Options of `trueFlag`: virtual numbers whose real one was found, and those with the fewest suspects first. */
const wasVirtual = '2';
const bySuspects = '3';

function numbersInIndex({ trueFlag }: LeadValues): CornucopiaQuery {
  const chosen = joined(trueFlag);
  if (chosen === wasVirtual) return { trueFlag: 1, resourceType: 2 };
  if (chosen === bySuspects) return { trueFlag: 0, sort: 'suspectNum:asc', suspectNum: '1|*' };
  return { trueFlag: chosen };
}

function numbersOfVisitors({ trueFlag }: LeadValues): LeadSubQuery {
  const chosen = joined(trueFlag);
  if (chosen === wasVirtual) return { trueFlag: 1 };
  if (chosen !== bySuspects) return { trueFlag: chosen };
  return { trueFlag: 0, suspectFlag: 3, suspectNumMin: 1, orders: [{ asc: true, column: 'suspect_num' }] };
}

function existence({ relevanceId }: LeadValues) {
  const chosen = joined(relevanceId);
  return chosen && (chosen === '1' ? 'esExistFlag' : 'esNotExistFlag');
}

const untaken: LeadValues = { relevanceId: [2], trueFlag: ['1'] };

/** The filters of the lead pool. */
export const cornucopiaFilters: FilterDefinition<'getCornucopiaList', LeadValues> = {
  filterTypes: leadFilterTypes,
  init: {
    formatValue: { relevanceId: 'esNotExistFlag', trueFlag: 1 },
    initValue: untaken,
    originValue: untaken,
  },
  formatFilter,
};
