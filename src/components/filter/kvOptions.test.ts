import { act, renderHook } from '@testing-library/react-native';
import type { RequestOptions } from '@/api/request';
import { useKvOptions } from './kvOptions';

const mockCalls: RequestOptions<'fetchKvChildren'>[] = [];
jest.mock('@/api/request', () => ({ request: (call: RequestOptions<'fetchKvChildren'>) => mockCalls.push(call) }));

test('a field whose options failed to load gets them without being left, and tells of it only once', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useKvOptions('KV1'));
  for (const isTold of [true, false]) {
    const call = mockCalls.pop();
    expect(call?.fail === undefined).toBe(isTold);
    act(() => call?.final?.(false));
    expect(result.current).toEqual([]);
    act(() => jest.advanceTimersByTime(10_000));
  }
  act(() => {
    mockCalls[0]?.success?.([{ id: '1', name: '精装' }] as never, {});
    mockCalls[0]?.final?.(true);
    jest.advanceTimersByTime(60_000);
  });
  expect(result.current).toEqual([{ id: '1', name: '精装' }]);
  expect(mockCalls).toHaveLength(1);
});
