/*
 * Drives `useRecord` through loading, failing, switching and stopping, with a `request` that only
 * notes its calls in `mockCalls`. A call stays open until a test ends it by `answer` or `refuse`,
 * so the state in between can be checked too. The index in `mockCalls` is the order of asking, and
 * its length tells whether a refresh asked at all.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { RequestOptions } from '@/api/request';
import { Toast } from '@/api/toast';
import { useRecord } from './useRecord';

type Call = RequestOptions<'customerFollowDetail'>;
/**
 * The prefix `mock` is needed: Jest lifts `jest.mock` above the other code and lets its factory
 * use only outside variables named so.
 */
const mockCalls: Call[] = [];
jest.mock('@/api/request', () => ({ request: (call: Call) => mockCalls.push(call) }));

const toast = jest.spyOn(Toast, 'show');

const followUp = (followUpNo: string, followUpInfo: string) => ({ id: followUpNo, followUpNo, followUpInfo });
/**
 * The awaited `act` also lets the hook's microtask run, which ends the moment in which repeated
 * refreshes are dropped. Without it the next `refresh` of a test would ask for nothing.
 */
const answer = (call: Call | undefined, text: string) =>
  act(async () =>
    call?.success?.(followUp(call.params && 'followUpNo' in call.params ? call.params.followUpNo : '', text), {}),
  );
const refuse = (call: Call | undefined, message = '50000:繁忙') => act(async () => call?.fail?.({ message }));

const open = () =>
  renderHook(
    ({ no }: { no?: string }) => {
      // The params are a new object at each render, so the hook has to compare them by content.
      return useRecord({ fetchName: no ? 'customerFollowDetail' : undefined, params: { followUpNo: no ?? '' } });
    },
    { initialProps: { no: 'FU1' } as { no?: string } },
  );

beforeEach(() => {
  // Emptied in place, since the mocked `request` keeps pushing to this same array.
  mockCalls.length = 0;
});

test('a record stays while it is loaded anew, also when that fails, but not once it is deleted', async () => {
  const { result } = open();
  expect(result.current).toMatchObject({ loading: true, data: undefined });
  await refuse(mockCalls[0]);
  expect(result.current).toMatchObject({ loading: false, data: undefined, error: '50000:繁忙' });

  act(() => result.current.refresh());
  await answer(mockCalls[1], 'one');
  expect(result.current).toMatchObject({ loading: false, data: { followUpInfo: 'one' }, error: undefined });

  act(() => result.current.refresh());
  expect(result.current).toMatchObject({ loading: true, data: { followUpInfo: 'one' } });
  // An ordinary failure keeps what was shown; the refusal with 40040 below removes it.
  await refuse(mockCalls[2]);
  expect(result.current.data?.followUpInfo).toBe('one');

  act(() => result.current.refresh());
  await refuse(mockCalls[3], '40040:跟进不存在');
  expect(result.current).toMatchObject({ data: undefined, error: '40040:跟进不存在' });

  // The page may lie below others by now, on which the user is told how something else went.
  toast.mockClear();
  // The error kept from the last try means that this is no first load, so the deleted record stays
  // silent.
  act(() => result.current.refresh());
  await refuse(mockCalls[4], '40040:跟进不存在');
  expect(toast).not.toHaveBeenCalled();
});

test.each([
  ['customerFollowDetail', { data: undefined, error: '未查到数据' }],
  ['getCompanyConfig', { data: [], error: undefined }],
] as const)('what null means is for the operation to say: %s', async (fetchName, shown) => {
  const { result } = renderHook(() => useRecord({ fetchName, params: undefined }));
  // Both operations get the same empty list. Where one record is expected it means that nothing
  // was found; elsewhere it is a valid answer.
  await act(async () => mockCalls[0]?.success?.([] as never, {}));
  expect(result.current).toMatchObject({ ...shown, loading: false });
});

test('another record starts afresh, and the calls share what cancels the older one', async () => {
  const { result, rerender } = open();
  await answer(mockCalls[0], 'one');
  // Same number, same query: no second call.
  rerender({ no: 'FU1' });
  expect(mockCalls).toHaveLength(1);

  rerender({ no: 'FU2' });
  // The old answer belongs to another query, so it is hidden at once, before the new one is in.
  expect(result.current).toMatchObject({ loading: true, data: undefined });
  expect(mockCalls[1]?.cancelFlag).toBe(mockCalls[0]?.cancelFlag);
  await answer(mockCalls[1], 'two');
  expect(result.current.data?.followUpInfo).toBe('two');

  rerender({ no: undefined });
  expect(mockCalls).toHaveLength(2);
  expect(result.current).toMatchObject({ loading: false, data: undefined });
});

test('several signals of one moment ask once', async () => {
  const { result, rerender } = open();
  // Still the moment of the first load, so this refresh is dropped.
  act(() => result.current.refresh());
  expect(mockCalls).toHaveLength(1);
  await answer(mockCalls[0], 'one');

  act(() => {
    result.current.refresh();
    result.current.refresh();
  });
  expect(mockCalls).toHaveLength(2);
  // Only repeats of the same query are dropped; another record is asked for even within that
  // moment.
  rerender({ no: 'FU2' });
  expect(mockCalls).toHaveLength(3);
});

test('a record that was deleted here stays as it is, whichever comes first, the signal or the end', async () => {
  const { result, rerender } = open();
  await answer(mockCalls[0], 'one');
  const cancel = jest.fn();
  // The mocked `request` sets no `cancel`, so the test puts its own into the object that all calls
  // of the hook share.
  Object.assign(mockCalls[0]?.cancelFlag ?? {}, { cancel });
  act(() => result.current.refresh());
  act(() => result.current.stop());
  expect(cancel).toHaveBeenCalledTimes(1);

  act(() => result.current.refresh());
  expect(mockCalls).toHaveLength(2);
  expect(result.current.data?.followUpInfo).toBe('one');
  // `stop` holds for the query it was called on, so another record loads again.
  rerender({ no: 'FU2' });
  expect(mockCalls).toHaveLength(3);
});
