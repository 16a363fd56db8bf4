/*
 * Runs `formatFilter` over a table of filter choices and compares the queries. A row states just
 * what its choice adds to, or changes in, the query for no choice at all. The first entry of
 * `type` becomes `keyType`, and with some kinds part of the conditions moves into a nested query
 * object. The same choice can thus come out differently: `relevanceId: [1]` is 'esExistFlag' for
 * calls that were made, but `changeFlag: 1` for owners who let.
 */
import type { CornucopiaQuery } from '@/api/record/resource/leadQuery';
import { cornucopiaFilters } from './cornucopiaFilters';
import type { LeadValues } from './leadListStart';

/**
 * The second argument is the same in every case, so differences between results come from the
 * values alone.
 */
const format = (values: LeadValues) => cornucopiaFilters.formatFilter(values, 'EP1');
/**
 * The baseline that expectations are spread over, so defaults needn't be repeated in each row.
 */
const nothing = format({});
const date: [string, string] = ['2027-01-04', '2027-01-05'];
/**
 * Both days count in full: the first from 00:00:00, the last to 23:59:59. Where the nested query
 * has separate `startTime` and `endTime` fields, the same two moments are expected there unjoined.
 */
const range = '2027-01-04 00:00:00|2027-01-05 23:59:59';
const employee = (employeeId: string) => ({ employeeId, name: employeeId });

/** What the choice adds to the query that is always sent. */
test.each<[what: string, values: LeadValues, query: CornucopiaQuery]>([
  [
    'all leads',
    { relevanceId: [1], trueFlag: ['3'], date, codes: '320500||' },
    {
      relevanceId: 'esExistFlag',
      trueFlag: 0,
      suspectNum: '1|*',
      sort: 'suspectNum:asc',
      accessTime: range,
      cityCode: '320500',
    },
  ],
  ['real numbers that were virtual', { trueFlag: ['2'] }, { trueFlag: 1, resourceType: 2 }],
  [
    'visitors whose real number was found',
    { type: ['4-0'], trueFlag: ['2'], relevanceId: [2], pt: ['KV1', 'KV2'] },
    {
      keyType: '4-0',
      resourceType: 2,
      pt: 'KV1|KV2',
      resCompanyQueryDTO: { changeMyCustomerFlag: 2, trueFlag: 1, orders: [{ asc: false, column: 'access_time' }] },
    },
  ],
  [
    'visitors with few suspects first',
    { type: ['4-0'], trueFlag: ['3'], date, share: [1] },
    {
      keyType: '4-0',
      resCompanyQueryDTO: {
        trueFlag: 0,
        suspectFlag: 3,
        suspectNumMin: 1,
        orders: [{ asc: true, column: 'suspect_num' }],
        startTime: '2027-01-04 00:00:00',
        endTime: '2027-01-05 23:59:59',
      },
    },
  ],
  [
    'users of two platforms',
    { type: ['3-0'], application: ['pc', 'wechat'], trueFlag: ['1'] },
    {
      keyType: '3-0',
      customerQueryDTO: { application: 'pc|wechat', orders: [{ asc: false, column: 'login_last_time' }] },
    },
  ],
  [
    'calls that came in',
    { type: ['1-2'], relevanceId: [2], date, callTime: ['601|*'] },
    {
      keyType: '1-2',
      calledRecordEsQueryDTO: {
        sort: 'startTime:desc',
        relevanceId: 'esNotExistFlag',
        startTime: range,
        callTime: '601|*',
      },
    },
  ],
  [
    'calls that were made',
    { type: ['1-1'], relevanceId: [1], callState: ['未接通'], origin: [3] },
    {
      keyType: '1-1',
      relevanceId: 'esExistFlag',
      origin: '3',
      callRecordEsQueryDTO: { sort: 'startTime:desc', callState: '未接通' },
    },
  ],
  [
    'appointments',
    { type: ['2-0'], relevanceId: [1], date, share: [2] },
    { keyType: '2-0', relevanceId: 'esExistFlag', accessTime: range, share: '2' },
  ],
  [
    'owners who let',
    { type: ['8-0'], relevanceId: [1] },
    { keyType: '8-0', hcShForRentQueryDTO: { changeFlag: 1, orders: [{ asc: false, column: 'create_time' }] } },
  ],
  [
    'calls by the map',
    { type: ['7'], trueFlag: ['0'], houseType: ['2'] },
    { keyType: '7', trueFlag: '0', houseType: '2' },
  ],
  [
    'those of employees and not of their department',
    { departmentId: 'DP1', employees: [employee('EP1'), employee('EP2')] },
    { employeeId: 'EP1,EP2' },
  ],
])('%s', (_, values, query) => {
  // `query` is spread last, so a row can override a default such as the sort. `toEqual` ignores
  // properties that are undefined, but an unexpected one with a value fails, which is how the last
  // row shows that the department is left out once employees are chosen.
  expect(format(values)).toEqual({ ...nothing, ...query });
});
