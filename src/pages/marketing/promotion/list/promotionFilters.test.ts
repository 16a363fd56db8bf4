/*
 * Checks that filter values become the expected query fields, and that a period counted in days
 * follows the calendar. The clock is frozen for the whole file, because `lastDays` and `upToToday`
 * both read the current day.
 */
import { planFilters } from './planFilters';
import { lastDays, upToToday } from './promotionFilters';
import { unitFilters } from './unitFilters';

// Months count from 0, so this is 10 March, five minutes past midnight local time. In zones ahead
// of UTC, a day worked out in UTC would still be the 9th.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 0, 5) }));
afterAll(() => jest.useRealTimers());

const path = (...names: string[]) => names.map((name) => ({ id: name, name }));

// `toEqual` ignores undefined keys, so `{}` matches although `formatFilter` returns `domain` and
// others as undefined.
test.each([
  [{}, {}],
  [{ domain: path('a.cn') }, { domain: 'a.cn' }],
  [{ domain: path('a.cn', '01', 'S-园区') }, { domain: 'a.cn', account: '01', campaignName: 'S-园区' }],
  [
    { city: path('19000', '19059'), status: ['0'] },
    { regionTarget: '19059', status: '0' },
  ],
  [{ sort: ['descCost:0'] }, { descCost: false }],
  [{ sort: ['descClick:1'] }, { descClick: true }],
  [
    { date: ['2026-03-01', '2026-03-01'] as [string, string] },
    { startTime: '2026-03-01 00:00:00', endTime: '2026-03-01 23:59:59' },
  ],
])('%j asks for %j', (values, params) => expect(planFilters.formatFilter(values, '')).toEqual(params));

test('the last days move on with the day', () => {
  const week = { fuzzy: '园区', startTime: '2026-03-03 00:00:00', endTime: '2026-03-09 23:59:59' };
  expect(upToToday(week)).toEqual({ ...week, startTime: '2026-03-04 00:00:00', endTime: '2026-03-10 23:59:59' });
  const today = lastDays(1);
  expect(today).toEqual({ startTime: '2026-03-10 00:00:00', endTime: '2026-03-10 23:59:59' });
  // `toBe` demands the very same object, since a copy would count as a change of state.
  expect(upToToday(today)).toBe(today);
});

test('units are also found by their houses, in the last days', () =>
  expect(unitFilters.formatFilter({ city: path('320500', '320571'), houseType: [2], date: [3] }, '')).toEqual({
    startTime: '2026-03-08 00:00:00',
    endTime: '2026-03-10 23:59:59',
    cityCode: '320500',
    areaCode: '320571',
    houseType: '2',
  }));
