import dayjs from 'dayjs';
import { type AITaskDetail, aiTaskOrders, aiTaskStatuses } from '@/api/record/call/aiTask';
import { type RequestOptions, request } from '@/api/request';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { signedOff } from '@/platform/callCentre/agentStatuses';
import { type CtiMsg, propertyOf } from '@/platform/callCentre/ctiMessage';
import type { SipCall } from '@/platform/sip/types';
import { repeat } from '@/platform/timer';
import { emitRefresh } from '@/store/emitRefresh';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { type AiCallEntry, type Callee, isAttended, isSamePhone, phoneIn } from './aiCalls';
import { linkSeat, type SeatLink } from './seatLink';
import { saidIn, type TranscriptMessage } from './transcript';

/** Whose call has ended last. */
export type EndedCall = Pick<AiCallEntry, 'phone' | 'customer'>;

export interface MonitorState {
  /** In the order in which they were connected. */
  calls: readonly AiCallEntry[];
  /** Of all calls since the agent last had none. */
  transcript: readonly TranscriptMessage[];
  /** The agent's, one of `agentStatuses`. */
  status: number;
  task?: AITaskDetail;
  /** One call is shown over the whole screen: `shown`, or none yet. */
  isOpen: boolean;
  shown?: AiCallEntry;
  /** The agent is asked whether to write a follow-up. */
  ended?: EndedCall;
  /** The agent writes one. */
  followed?: EndedCall;
  /** The task is being paused, or told that it is finished. */
  ending: boolean;
}

/** After so many seconds without a call, and then every few, the task may have come to its end. */
const idleFor = 20;
const askedEvery = 5;

const silent = () => {};

export type CallMonitor = ReturnType<typeof createCallMonitor>;

/**
 * Supervises the calls of a running task: the agent listens to one of them, can step in, and the task waits meanwhile.
 */
export function createCallMonitor(taskId: string) {
  let state: MonitorState = { calls: [], transcript: [], status: signedOff, isOpen: false, ending: false };
  const listeners = new Set<() => void>();
  let seat: SeatLink | undefined;
  let stopTicking = silent;
  let idle = 0;
  let made = 0;
  /** The task was paused here for a call, maybe before the app was closed, and hasn't gone on since. */
  let held = true;

  const set = (change: Partial<MonitorState>) => {
    state = { ...state, ...change };
    for (const draw of listeners) draw();
  };
  /** The call that is shown stays as it was last, also when it is over. */
  const keepCalls = (calls: readonly AiCallEntry[]) =>
    set({ calls, shown: calls.find(({ id }) => id === state.shown?.id) ?? state.shown });
  const isBusy = () => Boolean(state.calls.length || state.ended || state.followed || state.ending);
  const isRunning = () => seat !== undefined;
  /** Nobody else's requests are made with the next user's rights. */
  const send = (options: RequestOptions<'OperateAITask'> | RequestOptions<'AITaskDetail'>) => {
    if (isRunning() && session.token) request(options as RequestOptions);
  };

  // The task.

  const pause = (then: Pick<RequestOptions, 'fail' | 'final' | 'success'> = {}) =>
    send({ fetchName: 'OperateAITask', params: { taskId, status: aiTaskOrders.pause }, ...then });

  const resume = (fail?: () => void) => {
    held = false;
    const stillHeld = (ok: boolean) => {
      if (!ok) held = true;
    };
    send({ fetchName: 'OperateAITask', params: { taskId, status: aiTaskOrders.start }, fail, final: stillHeld });
  };

  /** Lets the task go on where `goOn` says so, and ends with it. Repeated by itself, it doesn't tell of failures. */
  const check = (goOn: boolean, fail?: () => void) =>
    send({
      fetchName: 'AITaskDetail',
      params: { taskId, aiFlag: true },
      fail,
      success(task) {
        if (!task.status) return;
        set({ task });
        if (isBusy()) return;
        const isOn = Number(task.status) === aiTaskStatuses.running;
        if (isOn) held = false;
        const total = Number(task.xaTask?.total_count ?? 0);
        if (!total || total === Number(task.xaTask?.send_count)) finish();
        else if (goOn && !isOn) resume(fail);
      },
    });

  const finish = () => {
    set({ ending: true });
    Toast.show('任务已结束');
    send({
      fetchName: 'OperateAITask',
      params: { taskId, status: aiTaskOrders.start, finalFlag: true },
      final: () => pause({ final: end }),
    });
  };

  const end = () => {
    if (!isRunning()) return;
    stop();
    emitRefresh('tasks');
    store.dispatch(updateInfo({ AITaskId: '' }));
  };

  /** What goes on phoning keeps its panel. */
  const pauseTask = () => {
    if (state.ending) return;
    set({ ending: true });
    const stay = () => set({ ending: false });
    pause({
      success() {
        Toast.show('任务已暂停');
        end();
      },
      fail({ message }) {
        Toast.show(message);
        send({
          fetchName: 'AITaskDetail',
          params: { taskId, aiFlag: true },
          success: ({ status }) => (!status || Number(status) === aiTaskStatuses.running ? stay() : end()),
          fail: stay,
        });
      },
    });
  };

  const tick = () => {
    idle = isBusy() ? 0 : idle + 1;
    if (idle >= idleFor && idle % askedEvery === 0) check(held, silent);
  };

  // Its calls.

  const listenTo = ({ confno }: AiCallEntry) =>
    seat?.send('LISTENMONITOR', { Uuid: confno, user_sn: '', user_name: '' });

  const connected = (msg: CtiMsg) => {
    const phone = propertyOf(msg, 'callee');
    const confno = propertyOf(msg, 'confno');
    const { calls } = state;
    // After a new sign-in the call centre tells again of calls that go on.
    if (calls.some((one) => isSamePhone(one.phone, phone)))
      return keepCalls(calls.map((one) => (isSamePhone(one.phone, phone) ? { ...one, confno } : one)));
    const call: AiCallEntry = {
      id: ++made,
      phone,
      confno,
      connectTime: Date.now(),
      customer: {},
      status: calls.length ? 'calling' : 'listen',
    };
    if (!calls.length) {
      listenTo(call);
      // Whoever still reads what was said before goes on reading.
      const { isOpen, shown, transcript } = state;
      set({ transcript: isOpen ? transcript.filter((line) => line.phone === shown?.phone) : [] });
    }
    keepCalls([...calls, call]);
    lookUp(phone);
  };

  const lookUp = (phone: string) =>
    request({
      fetchName: 'getCustomerByPhone',
      params: { taskId, phone },
      translateKeys: ['myCustomerNo'],
      success(found) {
        const { name } = readJson<{ name: string }>(found.myCustomerNoInfo?.contactsBase);
        const customer: Callee = { ...found, myCustomerName: name };
        const known = <Call extends EndedCall>(call: Call) => (call.phone === phone ? { ...call, customer } : call);
        const { calls, shown, ended, followed } = state;
        set({
          calls: calls.map(known),
          shown: shown && known(shown),
          ended: ended && known(ended),
          followed: followed && known(followed),
        });
      },
    });

  const hungUp = (phone: string) => {
    const { calls, shown } = state;
    const over = calls.find((one) => isSamePhone(one.phone, phone));
    if (!over) return;
    const others = calls.filter((one) => one !== over);
    if (shown?.id === over.id) set({ shown: { ...over, status: 'hangup', hangUpTime: Date.now() } });
    keepCalls(others);
    const [next] = others;
    if (!next) set({ ended: over });
    else if (!others.some(isAttended)) listenTo(next);
  };

  /** The call centre lets the agent hear a call: the task waits until it is over. */
  const heard = (leg: SipCall) => {
    const hold = () => {
      held = true;
    };
    hold();
    // Who asks for the task before the order has reached it finds it running.
    pause({ final: hold });
    leg.answer();
    keepCalls(
      state.calls.map((one) => (isSamePhone(one.phone, leg.from) ? { ...one, leg, status: 'listen' as const } : one)),
    );
  };

  const said = (msg: CtiMsg) => {
    const found = saidIn(propertyOf(msg, 'msg'));
    if (!found) return;
    const line = { id: ++made, phone: phoneIn(msg, state.calls), time: dayjs().format('MM-DD HH:mm'), ...found };
    set({ transcript: [...state.transcript, line] });
  };

  const statusTold = (msg: CtiMsg) => {
    if (!seat?.isAgent(propertyOf(msg, 'targetusername'))) return;
    const status = Number(propertyOf(msg, 'status'));
    if (status === signedOff) seat.renewSoon();
    else seat.stay();
    set({ status });
  };

  const told: Record<string, (msg: CtiMsg) => void> = {
    ONSTATUS: statusTold,
    ONCREATEMONITOR: connected,
    ONMONITORMSG: said,
    ONONHOOK: (msg) => hungUp(phoneIn(msg, state.calls)),
    ONRELEASEMONITOR: (msg) => {
      if (Number(propertyOf(msg, 'hangup'))) hungUp(propertyOf(msg, 'callee'));
    },
  };

  /** Only calls that the agent still hears are known to go on, until they fall silent. */
  const renewed = () => {
    const live = state.calls.filter(({ leg }) => leg && !leg.isOver());
    for (const { phone, leg } of live) leg?.onOver(() => hungUp(phone));
    keepCalls(live);
  };

  // What the agent does.

  const listen = (phone: string) => {
    seat?.send('HANGUP');
    const calls = state.calls.map((one) => ({
      ...one,
      status: one.phone === phone ? ('listen' as const) : ('calling' as const),
    }));
    keepCalls(calls);
    const chosen = calls.find((one) => one.phone === phone);
    if (chosen) listenTo(chosen);
  };

  const intervene = () => {
    keepCalls(state.calls.map((one) => (one.status === 'listen' ? { ...one, status: 'invert' as const } : one)));
    seat?.send('TALKMONITOR', { InterventionType: '', user_sn: '', user_name: '', uuid: '' });
  };

  const goOn = () => {
    if (!isBusy()) check(true);
  };

  function stop() {
    stopTicking();
    seat?.close();
    seat = undefined;
  }

  return {
    getState: () => state,
    subscribe(draw: () => void) {
      listeners.add(draw);
      return () => void listeners.delete(draw);
    },
    start() {
      seat = linkSeat({
        onCall: heard,
        onMessage: (msg) => told[msg.cmd]?.(msg),
        onLost: () => set({ status: signedOff }),
        onRenewed: renewed,
      });
      stopTicking = repeat(tick, 1000);
      check(false);
    },
    /** The panel has gone: nothing may phone unseen, unless somebody else has seen to the task already. */
    leave() {
      if (isRunning() && store.getState().commonInfo.AITaskId === taskId) {
        pause({ fail: silent });
        end();
      } else stop();
    },
    listen,
    intervene,
    hangUp: () => seat?.send('HANGUP'),
    pauseTask,
    open: (shown?: AiCallEntry) => set({ isOpen: true, shown }),
    close: () => set({ isOpen: false }),
    /** The answer to whether a follow-up is to be written. */
    goOn() {
      set({ ended: undefined });
      goOn();
    },
    follow: () => set({ ended: undefined, followed: state.ended }),
    followedUp(next: boolean) {
      set({ followed: undefined });
      if (next) goOn();
      else pauseTask();
    },
  };
}
