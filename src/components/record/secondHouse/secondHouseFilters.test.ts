/*
 * Gives chosen filter values to `formatFilter` and compares the request parameters that come back,
 * one named case at a time.
 */
import { type SecondHouseValues, secondHouseFilters } from './secondHouseFilters';

// Room numbers are split from the right: '1203' is floor 12 and room 3, while '3' is too short and
// '12033' too long, so neither sends anything.
test.each<[string, SecondHouseValues, object]>([
  ['a community', { fuzzyObj: { id: 'RD1', text: '湖滨苑' } }, { residentialQuarterNo: 'RD1' }],
  ['a keyword', { fuzzyObj: { id: null, text: '地铁' } }, { fuzzySearch: '地铁' }],
  ['a room alone', { buildingName: '3', roomNumber: '03' }, { buildingName: '3', roomNumber: 3 }],
  ['floor and room', { roomNumber: '203' }, { floorNum: 2, roomNumber: 3 }],
  ['a high floor', { roomNumber: '1203' }, { floorNum: 12, roomNumber: 3 }],
  ['one digit', { roomNumber: '3' }, {}],
  ['five digits', { roomNumber: '12033' }, {}],
  ['letters', { roomNumber: '12A' }, {}],
  ['never dialled', { callSuccessNum: ['*|*'] }, { callNum: '*|0' }],
  ['never connected', { callSuccessNum: ['*|0'] }, { callSuccessNum: '*|0' }],
  ['no key', { keyFlag: [0] }, { keyFlag: 0 }],
  [
    'rents by their own price',
    { transactionType: ['2'], sort: ['salePriceAvg:desc'] },
    { transactionType: '2', sort: 'rentPriceAvg:desc' },
  ],
  [
    'both kinds by the sale price',
    { transactionType: ['3'], sort: ['salePriceAvg:desc'] },
    { transactionType: '3', sort: 'salePriceAvg:desc' },
  ],
  [
    'what is sent as chosen, and what isn’t sent',
    {
      codes: '320500|320571|32057102',
      room: ['2', '6,7,8,9,10'],
      entrustDate: ['2025-01-01', '2025-01-31'],
      extra: [1, 3],
      departmentId: 'DP1',
      employees: [{ employeeId: 'EP1', name: '' }],
    },
    {
      cityCode: '320500',
      areaCode: '320571',
      businessCode: '32057102',
      room: '2,6,7,8,9,10',
      entrustDate: '2025-01-01 00:00:00|2025-01-31 23:59:59',
    },
  ],
])('%s', (_case, values, params) => {
  // `toEqual` passes over keys that are undefined, so a case lists only the parameters with a
  // value, and `{}` means that none has one. The last case relies on this check to show that
  // `extra`, `departmentId` and `employees` stay out.
  expect(secondHouseFilters.formatFilter(values, 'me')).toEqual(params);
});
