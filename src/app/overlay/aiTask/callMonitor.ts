import dayjs from 'dayjs';
import type { AITaskDetail } from '@/api/record/call/aiTask';
import { request } from '@/api/request';
import { readJson } from '@/api/value/readJson';
import { signedOff } from '@/platform/callCentre/agentStatuses';
import { type CtiMsg, propertyOf } from '@/platform/callCentre/ctiMessage';
import type { SipCall } from '@/platform/sip/types';
import { type AiCallEntry, type Callee, isAttended, isSamePhone, phoneIn } from './aiCalls';
import { linkSeat, type SeatLink } from './seatLink';
import { controlTask } from './taskControl';
import { saidIn, type TranscriptMessage } from './transcript';

/** The customer whose call ended last. */
export type EndedCall = Pick<AiCallEntry, 'phone' | 'customer'>;

export interface MonitorState {
  /** In the order in which they were connected. */
  calls: readonly AiCallEntry[];
  /** What was said in all calls since the agent last had none. */
  transcript: readonly TranscriptMessage[];
  /** The agent's, one of `agentStatuses`. */
  status: number;
  task?: AITaskDetail;
  /** The full-screen view of a call is open; `shown` is that call, once there is one. */
  isOpen: boolean;
  shown?: AiCallEntry;
  /** The agent is asked whether to write a follow-up about this call. */
  ended?: EndedCall;
  /** The agent is writing a follow-up about this call. */
  followed?: EndedCall;
  /** The agent wants the task paused, once no further follow-up is to be written. */
  pausing: boolean;
  /** The task is being paused, or told that it is finished. */
  ending: boolean;
}

export type CallMonitor = ReturnType<typeof createCallMonitor>;

/**
 * Supervises the calls of a running task: the agent listens to one of them, can step in, and the task waits meanwhile.
 */
export function createCallMonitor(taskId: string) {
  let state: MonitorState = {
    calls: [],
    transcript: [],
    status: signedOff,
    isOpen: false,
    pausing: false,
    ending: false,
  };
  const listeners = new Set<() => void>();
  let seat: SeatLink | undefined;
  let task: ReturnType<typeof controlTask> | undefined;
  let made = 0;

  const set = (change: Partial<MonitorState>) => {
    state = { ...state, ...change };
    for (const draw of listeners) draw();
  };
  /** The call on show stays there when it is over: nothing that is done then may reach the next customer. */
  const keepCalls = (calls: readonly AiCallEntry[]) => {
    const { shown } = state;
    if (!shown) return set({ calls });
    const live = calls.find(({ phone }) => isSamePhone(phone, shown.phone));
    set({ calls, shown: live ?? { hangUpTime: Date.now(), ...shown, status: 'hangup' } });
  };

  const listenTo = ({ confno }: AiCallEntry) =>
    seat?.send('LISTENMONITOR', { Uuid: confno, user_sn: '', user_name: '' });

  const connected = (msg: CtiMsg) => {
    const phone = propertyOf(msg, 'callee');
    const confno = propertyOf(msg, 'confno');
    const { calls } = state;
    // After signing in again, the call centre reports calls that are already listed.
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
      // The transcript of the last call stays while the agent is still reading it.
      const { isOpen, shown, transcript } = state;
      set({ transcript: isOpen ? transcript.filter(({ phone }) => isSamePhone(phone, shown?.phone)) : [] });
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
    const { calls } = state;
    const over = calls.find((one) => isSamePhone(one.phone, phone));
    if (!over) return;
    const others = calls.filter((one) => one !== over);
    keepCalls(others);
    const [next] = others;
    if (!next) set({ ended: over });
    else if (!others.some(isAttended)) listenTo(next);
  };

  /** The call centre lets the agent hear a call: the task waits until it is over. */
  const heard = (leg: SipCall) => {
    task?.hold();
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

  /**
   * After a new link only the calls that the agent can still hear are sure to go on; they end when they fall silent.
   */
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

  /** Lets the task go on, or pauses it if the agent wanted that, once no follow-up is left to decide on. */
  const proceed = () => {
    if (!state.pausing) return task?.goOn();
    if (state.ended) return;
    set({ pausing: false });
    task?.pause();
  };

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
      task = controlTask(taskId, {
        isBusy: () => Boolean(state.calls.length || state.ended || state.followed),
        show: set,
        close: () => seat?.close(),
      });
    },
    leave: () => task?.leave(),
    listen,
    intervene,
    hangUp: () => seat?.send('HANGUP'),
    pauseTask: () => task?.pause(),
    open: (shown?: AiCallEntry) => set({ isOpen: true, shown }),
    close: () => set({ isOpen: false }),
    /** The answers to whether a follow-up is to be written. */
    noFollow() {
      set({ ended: undefined });
      proceed();
    },
    follow: () => set({ ended: undefined, followed: state.ended }),
    followedUp(goesOn: boolean) {
      set({ followed: undefined, pausing: state.pausing || !goesOn });
      proceed();
    },
  };
}
