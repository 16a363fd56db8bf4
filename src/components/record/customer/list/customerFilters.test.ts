/*
 * Checks the two parts of `customerFilters` that are computed: the query made from chosen values,
 * and the names made for chips. The first is a table of cases run against a fixed clock, since
 * several filters count back from the present moment.
 */
import { customerFilters } from './customerFilters';
import type { CustomerValues } from './formatCustomerFilter';

/**
 * Begins with KV as the ids of dictionary entries do, so it is passed on as a level, while the
 * number 1 beside it is taken out and becomes `exclusiveEmployee`.
 */
const levelA = 'KV601799756242485248220';
const colleagues = [{ employeeId: 'EP1' }, { employeeId: 'EP2' }];

// Months count from 0, so this is 10 March 2026, 15:30 local time. The expected dates below are
// local too, which makes them hold in any time zone.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 15, 30) }));
// Gives the real clock back once the cases are done.
afterAll(() => jest.useRealTimers());

// Each case has a name, the chosen values and the full query expected from them. Cases named "win
// over" fill two competing filters and expect only one of them to be sent. For the age of a
// company, 1 to 5 years becomes a span from five years ago to one year ago, so the ends change
// places.
test.each<[string, CustomerValues, object]>([
  [
    'several at once',
    {
      attributeId: [3],
      levelId: [1, levelA],
      callSuccessNum: ['*|*'],
      size: ['90|110'],
      maintainProgress: 4,
      callProgress: ['callsThreeMin'],
    },
    {
      attributeId: 1,
      agents: 'me',
      exclusiveEmployee: 'me',
      levelId: levelA,
      callNum: '*|0',
      sizeMin: '90',
      sizeMax: '110',
      maintainProgress: '4|99',
      callsThreeMin: 1,
    },
  ],
  ['exclusive customers of any level', { levelId: [1] }, { exclusiveEmployee: 'me' }],
  ['several levels', { levelId: [levelA, 'KV2'] }, { levelId: `${levelA}|KV2` }],
  [
    'my customers win over chosen colleagues',
    { attributeId: [3], employees: colleagues },
    { attributeId: 1, agents: 'me' },
  ],
  ['colleagues win over their department', { employees: colleagues, departmentId: 'DP1' }, { agents: 'EP1,EP2' }],
  ['a department', { employees: [], departmentId: 'DP1' }, { departments: 'DP1' }],
  ['a city alone', { codes: '320500' }, { cityCode: '320500' }],
  [
    'a place',
    { codes: '320500|320571|32057102' },
    { cityCode: '320500', areaCode: '320571', businessCode: '32057102' },
  ],
  ['today', { entrustDate: [1] }, { entrustDate: '2026-03-10 00:00:00|2026-03-10 23:59:59' }],
  [
    'the last days win over a range',
    { entrustDate: [3], entrustDate2: ['2026-01-01', '2026-01-31'] },
    { entrustDate: '2026-03-07 00:00:00|2026-03-10 23:59:59' },
  ],
  [
    'ranges of days',
    { entrustDate2: ['2026-01-01', '2026-01-31'], createTime: ['2026-02-01', '2026-02-01'] },
    {
      entrustDate: '2026-01-01 00:00:00|2026-01-31 23:59:59',
      createTime: '2026-02-01 00:00:00|2026-02-01 23:59:59',
    },
  ],
  ['no follow-up today', { followDate: [1] }, { followDate: '*|2026-03-09 23:59:59' }],
  ['age of a company', { comEstablishTime: ['1|5'] }, { comEstablishTime: '2021-03-10 15:30:00|2025-03-10 15:30:00' }],
  ['locked', { lockingId: ['1'] }, { lockingId: 'esExistFlag' }],
  ['not locked', { lockingId: ['2'] }, { lockingId: 'esNotExistFlag' }],
  [
    'what is sent as chosen',
    { fuzzySearch: '王', bsk: [2], keyType: ['1-2', '4-0'], sort: ['callNum:asc'], callSuccessNum: ['3|3'] },
    { fuzzySearch: '王', bsk: [2], keyType: '1-2,4-0', sort: 'callNum:asc', callSuccessNum: '3|3' },
  ],
])('%s', (_case, values, params) => {
  // `toEqual` ignores keys that are undefined, so a case lists only the parameters that have a
  // value; any other parameter with a value makes it fail.
  expect(customerFilters.formatFilter(values, 'me')).toEqual(params);
});

test('chips have a name for every choice that is no dictionary entry', () => {
  // `toMatchObject` compares just these samples. They cover the forms a key can take: a filter's
  // key followed by the id, as in `size` and `0|50`, the bare id for `keyType`, and a stage with
  // its number.
  expect(customerFilters.translate).toMatchObject({
    attributeId3: '我的私客',
    '1-2': '400',
    'callSuccessRate*|0.1': '低于10%',
    'sortcallNum:asc': '沟通次数从低到高',
    'size0|50': '50㎡以下',
    looksesExistFlag: '已带看',
    maintainProgress4: '有意向',
  });
});
