/*
 * Runs `useNames` against a mocked `request`, so nothing is answered until a test calls `answer`,
 * and fake timers bring on the next retry. The hook's module keeps its names from one test to the
 * next, which is why the two tests ask for different ids.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type RequestOptions, request } from '@/api/request';
import { useNames } from './useNames';

jest.mock('@/api/request', () => ({ request: jest.fn() }));
const calls = jest.mocked(request).mock.calls as unknown as [RequestOptions<'translateCode'>][];
const answer = (at: number, names?: Record<string, { name: string }>) =>
  act(() => {
    const call = calls[at]?.[0];
    if (names) call?.success?.(names, {});
    // `final` goes last: it frees the ids for another request and wakes the hooks, which then read
    // what `success` stored.
    call?.final?.(Boolean(names));
  });

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because `calls` holds on to this very array.
  calls.length = 0;
});
afterEach(() => jest.useRealTimers());

test('a name that could not be had is asked for again, without a second complaint, until it is there', () => {
  const { result } = renderHook(() => useNames(['320500']));
  answer(0);
  expect(calls).toHaveLength(1);
  expect(calls[0]?.[0].fail).toBeUndefined();
  act(() => void jest.advanceTimersByTime(15_000));
  expect(calls[1]?.[0]).toMatchObject({ fetchName: 'translateCode', params: ['320500'], fail: expect.any(Function) });
  answer(1, { 320500: { name: '苏州' } });
  expect(result.current['320500']?.name).toBe('苏州');
  act(() => void jest.advanceTimersByTime(60_000));
  expect(calls).toHaveLength(2);
});

test('whoever asks for the same name shares the answer; one that nobody knows is asked for once', () => {
  const first = renderHook(() => useNames(['310000', 'DP7']));
  const second = renderHook(() => useNames(['DP7']));
  expect(calls.map(([call]) => call.params)).toEqual([{ translateObj: '{"cityCode":"310000","other":"DP7"}' }]);
  // 310000 is left out of the answer, so it gets an empty record and no longer counts as missing.
  answer(0, { DP7: { name: '湖东店' } });
  act(() => void jest.advanceTimersByTime(60_000));
  expect([first.result.current, second.result.current].map((names) => names.DP7?.name)).toEqual(['湖东店', '湖东店']);
  expect(calls).toHaveLength(1);
});
