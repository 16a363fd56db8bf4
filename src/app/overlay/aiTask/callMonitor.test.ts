/*
 * Drives the call monitor from both ends: the tests play the call centre through a faked seat link
 * and the agent through the monitor's own methods. The control of the task isn't faked, so its
 * requests run into a table of prepared answers and its waiting is moved on by fake timers. The
 * results are read from the monitor's state, the orders sent to the seat, the names of the
 * requests and the task id in the store.
 */
import type { RequestOptions } from '@/api/request';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import type { CtiMsg } from '@/platform/callCentre/ctiMessage';
import type { SipCall } from '@/platform/sip/types';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { createCallMonitor } from './callMonitor';
import { saidIn } from './transcript';

interface SeatEvents {
  onCall(call: SipCall): void;
  onMessage(msg: CtiMsg): void;
  onRenewed(): void;
}

/**
 * Filled when the monitor starts and links its seat. The "mock" prefix is needed: Jest moves the
 * jest.mock calls to the top and lets their factories use only outer variables named like this.
 */
let mockSeat: SeatEvents;
const mockOrder = jest.fn();
jest.mock('./seatLink', () => ({
  linkSeat(events: SeatEvents) {
    mockSeat = events;
    return { send: mockOrder, isAgent: () => true, renewSoon() {}, stay() {}, close() {} };
  },
}));

/** `mockAsked` collects what the backend is asked; `mockAnswers` holds its answers. What has none there is refused. */
const mockAsked: string[] = [];
let mockAnswers: Record<string, object | undefined>;
jest.mock('@/api/request', () => ({
  onExpired() {},
  request({ fetchName, params, success, fail, final }: RequestOptions<'OperateAITask'>) {
    const { status = '', finalFlag = '' } = (params ?? {}) as { status?: number; finalFlag?: boolean };
    // Status and flag become part of the name, so that orders to the same endpoint can be told
    // apart: OperateAITask with status 2 is noted as "OperateAITask2", a request without either as
    // its bare name.
    const name = `${fetchName}${status}${finalFlag}`;
    mockAsked.push(name);
    const answer = mockAnswers[name];
    // An empty object counts as a granted request; only a name without an entry is refused. The
    // callbacks run before request returns, so tests can check the outcome at once.
    if (answer) success?.(answer as never, {});
    else fail?.({ message: '系统繁忙' });
    final?.(Boolean(answer));
  },
}));

const running = { taskId: 'T1', status: 1, xaTask: { total_count: 5, send_count: 2 } };
/**
 * This 2 is the state of a paused task, unlike the 2 in "OperateAITask2", which is the order to go
 * on.
 */
const paused = { ...running, status: 2 };

const tell = (cmd: string, properties: Record<string, string>) =>
  mockSeat.onMessage({ cmd, properties: new Map(Object.entries(properties)) } as CtiMsg);
/**
 * The conversation's id is derived from the number, so customer 3 shows up in the orders as C3.
 */
const connect = (callee: string) => tell('ONCREATEMONITOR', { callee, caller: '17051280103', confno: `C${callee}` });
const hangUp = (callee: string) => tell('ONONHOOK', { callee, caller: '17051280103' });
/**
 * Whether the leg is over is fixed when it is made, and onOver keeps no callback, so a leg never
 * ends a call by itself here.
 */
const leg = (from: string, over = false): SipCall => ({ from, answer() {}, isOver: () => over, onOver() {} });
/**
 * Orders without a Uuid appear as the bare command.
 */
const orders = () => mockOrder.mock.calls.map(([cmd, properties]) => [cmd, properties?.Uuid].filter(Boolean).join(' '));

let monitor: ReturnType<typeof createCallMonitor>;
const phones = () => monitor.getState().calls.map(({ phone }) => phone);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Toast, 'show').mockImplementation(() => {});
  session.token = 'Bearer 1';
  store.dispatch(updateInfo({ AITaskId: 'T1' }));
  mockAnswers = { AITaskDetail: running, getCustomerByPhone: {}, OperateAITask2: {}, OperateAITask3: {} };
  monitor = createCallMonitor('T1');
  monitor.start();
  // Emptied in place because the faked request holds on to this very array. What start itself
  // asked or sent is dropped, so each test sees only its own traffic.
  mockAsked.length = 0;
  mockOrder.mockClear();
});
afterEach(() => {
  monitor.leave();
  jest.useRealTimers();
});

test('a call belongs to its customer, also when the robot’s own number looks like one', () => {
  connect('13862100001');
  tell('ONMONITORMSG', { callee: '17051280103', caller: '13862100001', msg: 'listen@@您好#@1' });
  tell('ONMONITORMSG', { callee: '13862100001', caller: '17051280103', msg: '/usr/a.wav#!0#!在吗' });
  expect(monitor.getState().transcript.map(({ phone }) => phone)).toEqual(['13862100001', '13862100001']);
  // No listed call matches, so the message is put down to its caller, 17051280103, for whom there
  // is no entry either; nothing ends.
  hangUp('13862100009');
  expect(phones()).toEqual(['13862100001']);
  hangUp('13862100001');
  expect(monitor.getState()).toMatchObject({ calls: [], ended: { phone: '13862100001' } });
});

test('the agent stays in a conversation while others end, and is led on only from none', () => {
  for (const phone of ['1', '2', '3']) connect(phone);
  monitor.listen('2');
  monitor.intervene();
  mockOrder.mockClear();
  // Customer 2 is still being talked to, so nothing is sent. Once 2 has gone too, nobody left is
  // attended and the first remaining call, C3, is listened to.
  hangUp('1');
  expect(orders()).toEqual([]);
  hangUp('2');
  expect(orders()).toEqual(['LISTENMONITOR C3']);
});

test('a task that was paused for a call goes on as soon as it can be told to', () => {
  connect('1');
  mockSeat.onCall(leg('1'));
  hangUp('1');
  // The task's detail can be read, but the order to go on is refused, so the monitor has to try
  // again later.
  mockAnswers = { AITaskDetail: paused };
  monitor.noFollow();
  expect(mockAsked.slice(-2)).toEqual(['AITaskDetail', 'OperateAITask2']);
  mockAsked.length = 0;
  jest.advanceTimersByTime(20_000);
  expect(mockAsked).toEqual(['AITaskDetail', 'OperateAITask2']);
  mockAnswers.OperateAITask2 = {};
  jest.advanceTimersByTime(5000);
  mockAnswers.AITaskDetail = running;
  mockAsked.length = 0;
  jest.advanceTimersByTime(20_000);
  // A task that is found running is looked at, but not told to go on once more.
  expect(mockAsked).toEqual(['AITaskDetail']);
});

// The columns are the title, the held task id in the store, the requests expected within 20
// seconds and the task id left afterwards. Only a paused task that is noted as held gets the order
// to go on; otherwise the id is cleared.
test.each([
  ['for a call is resumed when the app opens again', 'T1', 'AITaskDetail OperateAITask2', 'T1'],
  ['elsewhere stays so, and needs no panel', '', 'AITaskDetail', ''],
])('a task that was stopped %s', (_case, heldAITaskId, asked, left) => {
  store.dispatch(updateInfo({ heldAITaskId }));
  mockAnswers.AITaskDetail = paused;
  jest.advanceTimersByTime(20_000);
  expect(mockAsked.join(' ')).toBe(asked);
  expect(store.getState().commonInfo.AITaskId).toBe(left);
});

test('a task that is to be paused waits for the follow-up of a call that has ended meanwhile', () => {
  connect('1');
  hangUp('1');
  monitor.follow();
  connect('2');
  hangUp('2');
  monitor.followedUp(false);
  // Customer 2 hung up while the follow-up for 1 was being written, so the wish to pause is kept
  // and the order waits for the answer about 2.
  expect(monitor.getState()).toMatchObject({ ended: { phone: '2' }, pausing: true });
  expect(mockAsked).not.toContain('OperateAITask3');
  monitor.follow();
  // Saying that the task goes on doesn't take back the earlier wish: pausing stays true, and the
  // pause is now ordered.
  monitor.followedUp(true);
  expect(mockAsked).toContain('OperateAITask3');
});

test.each([
  ['goes on phoning', running, 'T1'],
  ['doesn’t tell', undefined, 'T1'],
  ['waits all the same', paused, ''],
])('after a refused pause the panel knows what to do about a task that %s', (_case, task, left) => {
  // Without an entry for OperateAITask3 the pause is refused; an undefined task makes the request
  // for the detail fail as well. The id is cleared only when the detail shows that the task is
  // paused.
  mockAnswers = { AITaskDetail: task };
  monitor.pauseTask();
  expect(store.getState().commonInfo.AITaskId).toBe(left);
});

test('after a new link only calls that are still heard are listed', () => {
  for (const phone of ['1', '2', '3']) connect(phone);
  // Call 1 has a leg that is over, 2 never had one and 3 has one that still runs, so only 3
  // outlasts the new link.
  mockSeat.onCall(leg('1', true));
  mockSeat.onCall(leg('3'));
  mockSeat.onRenewed();
  expect(phones()).toEqual(['3']);
});

test('a call on show that is lost with the link is over, so that nobody steps into the next one from there', () => {
  connect('1');
  monitor.open(monitor.getState().calls[0]);
  // Call 1 has no leg and drops out of the list, but stays on show as hung up. The arrival of 2
  // leaves it there, since the number differs.
  mockSeat.onRenewed();
  connect('2');
  expect(monitor.getState().shown).toMatchObject({ phone: '1', status: 'hangup' });
  // The call centre reports calls that still go on a second time.
  connect('1');
  // Call 1 is listed anew behind 2, hence "calling" instead of "listen", and the view takes up the
  // new entry because the number matches.
  expect(monitor.getState().shown).toMatchObject({ phone: '1', status: 'calling' });
});

test('nothing is asked in the name of nobody', () => {
  // An empty token stands for nobody being signed in; neither the passing of a minute nor leaving
  // may then send a request.
  session.token = '';
  jest.advanceTimersByTime(60_000);
  monitor.leave();
  expect(mockAsked).toEqual([]);
});

test.each([
  ['/usr/share/a.wav#!0#!您好', { speaker: 'robot', text: '您好' }],
  ['/mnt/a.wav#!0#!我是顾问', { speaker: 'agent', text: '我是顾问' }],
  ['listen@@好的#@1', { speaker: 'customer', text: '好的' }],
  ['##listen@@好的', { speaker: 'customer', text: '好的' }],
  ['/usr/share/a.wav#!您好', undefined],
  ['listen@@#@1', undefined],
  ['silence', undefined],
])('hears in %s', (message, said) => expect(saidIn(message)).toEqual(said));
