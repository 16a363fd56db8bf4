/*
 * Checks that the hook holds back the values of a stored layout until the record of what may be
 * changed has arrived, even after a failed first try. Requests are collected in an array instead
 * of being sent, and the test answers them itself.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { RequestOptions } from '@/api/request';
import { useLayoutDraft } from './useLayoutDraft';

type Name = 'communityDetail' | 'roomLayoutDetail' | 'getResidentialLayoutRecord';
const mockCalls: RequestOptions<Name>[] = [];
jest.mock('@/api/request', () => ({ request: (call: RequestOptions<Name>) => mockCalls.push(call) }));
jest.mock('@/store/useAppInfo', () => ({ useAppInfo: () => false }));

test('a stored layout is edited only once it is known what of it may be changed', () => {
  const { result } = renderHook(() => useLayoutDraft('XQ1', 'HX1'));
  // The last call counts, because refreshing asks for the same record a second time.
  const callOf = (name: Name) => mockCalls.findLast(({ fetchName }) => fetchName === name);
  const answer = (name: Name, data: object) => act(() => callOf(name)?.success?.(data as never, {}));
  answer('roomLayoutDetail', { id: 1, roomLayoutNo: 'HX1', area: 89.5 });
  answer('communityDetail', {});
  // The layout is loaded by now, yet this failure alone must keep the values missing.
  act(() => callOf('getResidentialLayoutRecord')?.fail?.({ message: '50000:繁忙' }));
  expect(result.current).toMatchObject({ record: { error: '50000:繁忙' }, values: undefined });
  act(() => result.current.record.refresh());
  answer('getResidentialLayoutRecord', { area: [89.5] });
  expect(result.current).toMatchObject({ values: { area: '89.5' }, limitedData: { area: [89.5] } });
});
