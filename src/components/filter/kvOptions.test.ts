import { act, renderHook } from '@testing-library/react-native';
import type { RequestOptions } from '@/api/request';
import { useKvOptions } from './kvOptions';

type Call = RequestOptions<'fetchKvChildren'>;
const mockCalls: Call[] = [];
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

  const next = renderHook(() => useKvOptions('KV1'));
  const entries = [{ id: '1', name: '出售' }];
  answer(entries);
  expect(next.result.current).toEqual(entries);
});
