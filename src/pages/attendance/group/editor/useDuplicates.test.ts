/*
 * Runs the hook on a mocked `request` whose callbacks the test calls by hand, so that it decides
 * when and how each question is answered.
 */
import { renderHook } from '@testing-library/react-native';
import { request } from '@/api/request';
import { useDuplicates } from './useDuplicates';

jest.mock('@/api/request', () => ({ request: jest.fn() }));
const asked = jest.mocked(request);

/** Answers the newest request, or without `taken` fails it. */
function answer(taken?: string[]) {
  const { success, final } = asked.mock.lastCall?.[0] ?? {};
  if (taken) success?.(taken as never, {});
  // Runs after a success too, where it changes nothing: the promise has already been resolved.
  final?.(Boolean(taken));
}

const members = (...ids: string[]) => ids.map((employeeId) => ({ employeeId }));

test('new members are asked about once, and again when that has failed or after a save', async () => {
  const { result } = await renderHook(() => useDuplicates());
  expect(await result.current.find([])).toEqual([]);
  expect(asked).not.toHaveBeenCalled();

  const failing = result.current.find(members('a', 'b'));
  answer();
  expect(await failing).toBeUndefined();

  const first = result.current.find(members('a', 'b'));
  const second = result.current.find(members('a', 'b'));
  // One call for the failed question and one for `first`; `second` waits for the same promise.
  expect(asked).toHaveBeenCalledTimes(2);
  expect(asked.mock.lastCall?.[0].params).toEqual({ employeeIds: ['a', 'b'] });
  // The repeated id and the one nobody asked about drop out, and the order of the answer stays: b,
  // then a.
  answer(['b', 'nobody', 'a', 'b']);
  expect([await first, await second]).toEqual([members('b', 'a'), members('b', 'a')]);

  result.current.forget();
  const third = result.current.find(members('a', 'b'));
  // An empty answer means nobody is taken, unlike `undefined`. Without `forget`, `third` would
  // still get b and a.
  answer([]);
  expect(await third).toEqual([]);
});
