/*
 * Drives `useAiTasks` against a queue that stands in for the network. Each request lands in
 * `mockSent`, and `answer` or `refuse` takes the oldest one out and ends it, which may make the
 * hook send the next. The tests then look at what is queued and at `AITaskId` and `AISeatInfo` in
 * the real store.
 */
import { act, renderHook } from '@testing-library/react-native';
import { noAnswer } from '@/api/failureText';
import { recallKinds } from '@/api/record/call/callTask';
import type { RequestOptions } from '@/api/request';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAiTasks } from './useAiTasks';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`, so the prefix has to stay. The array is touched only once a request is
 * made, when it already exists.
 */
const mockSent: RequestOptions<'getAISeatInfo'>[] = [];
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request: (call: RequestOptions<'getAISeatInfo'>) => mockSent.push(call),
}));
const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {});

const seat = { serverIp: 'cc', sipName: '1', sipPwd: '2', agentName: 'a', agentPwd: '3' };
/**
 * The call leaves the queue before its callbacks run, so a request sent from `success` is the only
 * one left to check afterwards.
 */
const answer = (data: unknown) =>
  act(() => {
    const call = mockSent.shift();
    call?.success?.(data as object, {});
    call?.final?.(true);
  });
/** Ends the next write without an answer. */
const refuse = () =>
  act(() => {
    // The `noAnswer` message marks the write as unanswered, which is what sends the hook on to ask
    // for `AITaskDetail`.
    const call = mockSent.shift();
    call?.fail?.({ message: noAnswer });
    call?.final?.(false);
  });
const running = () => store.getState().commonInfo.AITaskId;
const tasks = () => renderHook(() => useAiTasks()).result;

// The store and the session outlive a test, so both are reset. The employee must be set before the
// hook renders, as it remembers the one of its first render.
beforeEach(() => {
  mockSent.length = 0;
  toast.mockClear();
  store.dispatch(updateInfo({ AITaskId: '', AISeatInfo: '' }));
  session.selfEmpId = 'EP1';
});

// The second start is dropped while the first waits for its seat, so one answer empties the queue.
// An empty list has no `agentName` and counts as no seat.
test('a task starts only with a seat to supervise it from, and once', () => {
  const result = tasks();
  act(() => result.current.start('T1'));
  act(() => result.current.start('T1'));
  answer([]);
  expect(result.current.seatless).toBe(true);
  expect(mockSent).toEqual([]);

  act(() => result.current.start('T1'));
  answer(seat);
  // The order to start is 2, although a running task has status 1: orders and statuses are
  // numbered separately.
  expect(mockSent).toMatchObject([{ fetchName: 'OperateAITask', params: { taskId: 'T1', status: 2 } }]);
  answer([]);
  expect(running()).toBe('T1');
});

test('no task starts from a seat that is somebody else’s by now', () => {
  store.dispatch(updateInfo({ AISeatInfo: seat }));
  const result = tasks();
  act(() => result.current.start('T1'));
  answer([]);
  expect(result.current.seatless).toBe(true);
  expect(store.getState().commonInfo.AISeatInfo).toBe('');
  expect(mockSent).toEqual([]);
});

test.each([
  [1, 'T1'],
  [2, ''],
])('after a start without an answer, a task of status %s gets its panel only if it runs', (status, panel) => {
  const result = tasks();
  act(() => result.current.start('T1'));
  answer(seat);
  refuse();
  expect(mockSent).toMatchObject([{ fetchName: 'AITaskDetail' }]);
  answer({ status });
  expect(running()).toBe(panel);
});

// The employee changes once before the seat arrives and once before the start is answered, as each
// answer has its own check.
test('neither a seat nor a task passes to the next user of the phone', () => {
  const result = tasks();
  act(() => result.current.start('T1'));
  session.selfEmpId = 'EP2';
  answer(seat);
  expect(store.getState().commonInfo.AISeatInfo).toBe('');

  session.selfEmpId = 'EP1';
  act(() => result.current.start('T1'));
  answer(seat);
  session.selfEmpId = 'EP2';
  answer([]);
  expect(running()).toBe('');
});

// Both refusals come from `canRun` before anything is sent. Pausing needs no seat, so it sends its
// command at once.
test('another task neither starts nor takes the panel, and pausing it leaves the panel', () => {
  store.dispatch(updateInfo({ AITaskId: 'T1', AISeatInfo: seat }));
  const result = tasks();
  act(() => result.current.start('T2'));
  act(() => result.current.recall('T1', recallKinds.all));
  expect(toast.mock.calls).toEqual([['有其他任务正在运行，请检查'], ['该任务正在运行中']]);
  expect(mockSent).toEqual([]);
  act(() => result.current.pause('T2'));
  answer([]);
  expect(running()).toBe('T1');
  act(() => result.current.pause('T1'));
  answer([]);
  expect(running()).toBe('');
});

test.each([
  ['the id that the answer names', 'T9', 'T9'],
  ['its own id where the answer names none', [], 'T1'],
])('a task that is called again runs under %s', (_case, data, id) => {
  const result = tasks();
  act(() => result.current.recall('T1', recallKinds.missed));
  answer(seat);
  answer(data);
  expect(running()).toBe(id);
});
