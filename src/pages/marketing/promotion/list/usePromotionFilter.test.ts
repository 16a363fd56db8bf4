/*
 * Runs the hook that keeps a list's query parameters and checks what survives when a search, a
 * filter or a new day replaces part of them. The clock is set anew before each test, because the
 * calendar test moves it on.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { planFilters } from './planFilters';
import { usePromotionFilter } from './usePromotionFilter';

// Only `useFocusEffect`, which needs a screen around it, does nothing here; the rest of the module
// stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));
// Without `data`, the domain tree is built from an empty list.
jest.mock('@/components/record/useRecord', () => ({ useRecord: () => ({}) }));

const today = { startTime: '2026-03-10 00:00:00', endTime: '2026-03-10 23:59:59' };
const orders = [{ asc: false, column: '`create_time`' }];
const parent = { planId: '7' };

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) }));
afterAll(() => jest.useRealTimers());

test('a search goes with every filter, and neither leaves the plan whose list it is', () => {
  const { result } = renderHook(() => usePromotionFilter(planFilters, { parent }));
  expect(result.current.params).toEqual({ ...today, orders, ...parent });
  act(() => result.current.search('湖滨'));
  expect(result.current.params).toEqual({ ...today, orders, ...parent, fuzzy: '湖滨' });
  // The parent is spread last, so plan 7 wins over the 8 given here. Dates and order go, since a
  // filter's result replaces all but the search.
  act(() => result.current.bar.changeValue({ status: '2', planId: '8' }));
  expect(result.current.params).toEqual({ status: '2', ...parent, fuzzy: '湖滨' });
  act(() => result.current.search(''));
  expect(result.current.params).toEqual({ status: '2', ...parent });
});

test.each([
  [false, '2026-03-11 23:59:59'],
  [true, '2026-03-10 23:59:59'],
])('come back to the next day; days from a calendar stay: %s', (calendar, endTime) => {
  // The spy must be in place before the hook renders, to catch the listeners it registers.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(() => usePromotionFilter(planFilters, { calendar }));
  jest.setSystemTime(new Date(2026, 2, 11, 8));
  act(() => {
    for (const [, tell] of listen.mock.calls) {
      tell('background');
      tell('active');
    }
  });
  expect(result.current.params).toMatchObject({ endTime });
});
