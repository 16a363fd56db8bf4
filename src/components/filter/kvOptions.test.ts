/*
 * Runs the hook against a request that only queues its calls, so that each test decides when and
 * how a load ends. The module's maps outlive a test, which is why each uses a dictionary of its
 * own.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { RequestOptions } from '@/api/request';
import { useKvOptions } from './kvOptions';

type Call = RequestOptions<'fetchKvChildren'>;
const mockCalls: Call[] = [];
// Jest moves this above the imports and lets the factory use outer variables only if their names
// begin with `mock`.
jest.mock('@/api/request', () => ({ request: (call: Call) => mockCalls.push(call) }));

test('an answer that is no list leaves a dictionary empty, and the next form asks again', () => {
  const answer = (entries: unknown) =>
    act(() => {
      const call = mockCalls.shift();
      call?.success?.(entries as never, {});
      call?.final?.(true);
    });
  const first = renderHook(() => useKvOptions('KV1'));
  answer({});
  expect(first.result.current).toEqual([]);

  // The empty list kept from the first answer doesn't count as loaded.
  const next = renderHook(() => useKvOptions('KV1'));
  const entries = [{ id: '1', name: '出售' }];
  answer(entries);
  expect(next.result.current).toEqual(entries);
});

test('a field whose options failed to load gets them without being left, and tells of it only once', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useKvOptions('KV2'));
  for (const isTold of [true, false]) {
    const call = mockCalls.shift();
    // Only the first load goes without a `fail` of its own; the retry brings one that does
    // nothing.
    expect(call?.fail === undefined).toBe(isTold);
    act(() => call?.final?.(false));
    expect(result.current).toEqual([]);
    act(() => jest.advanceTimersByTime(10_000));
  }
  const entries = [{ id: '1', name: '精装' }];
  act(() => {
    mockCalls[0]?.success?.(entries as never, {});
    mockCalls[0]?.final?.(true);
    jest.advanceTimersByTime(60_000);
  });
  expect(result.current).toEqual(entries);
  // The answered call was left in the queue, so one entry means that the minute brought no further
  // request.
  expect(mockCalls).toHaveLength(1);
});
