import type { AISeatInfo } from '@/api/record/call/seat';
import { request } from '@/api/request';
import { keepAiSeat } from '@/pages/call/task/ai/keepAiSeat';
import { type CtiLink, openCtiLink } from '@/platform/callCentre/ctiLink';
import type { CtiMsg } from '@/platform/callCentre/ctiMessage';
import { permissions } from '@/platform/permissions';
import { startSipAgent } from '@/platform/sip';
import { holdLine } from '@/platform/sip/holdLine';
import type { SipAgent, SipCall } from '@/platform/sip/types';
import { store } from '@/store/store';
import { offerSettings } from '@/store/useConfirm';

interface SeatEvents {
  onCall(call: SipCall): void;
  onMessage(msg: CtiMsg): void;
  onLost(): void;
  /** The link is a new one: the end of an earlier call may never be reported. */
  onRenewed(): void;
}

const askedAfter = 5000;
const renewedAfter = 1000;

export type SeatLink = ReturnType<typeof linkSeat>;

const seatNow = () => store.getState().commonInfo.AISeatInfo || undefined;
const isOther = (seat: Partial<AISeatInfo>, known: AISeatInfo | undefined) =>
  Object.entries(seat).some(([field, value]) => known?.[field as keyof AISeatInfo] !== value);

/** Keeps the user's seat linked to the call centre, by messages and by phone, until it is closed. */
export function linkSeat(events: SeatEvents) {
  let link: CtiLink | undefined;
  let phone: Promise<SipAgent | undefined> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let letGo: (() => void) | undefined;
  let closed = false;
  /** Whether the user was told that nothing can be heard without the microphone. */
  let isTold = false;

  const after = (delay: number, run: () => void) => {
    clearTimeout(timer);
    if (!closed) timer = setTimeout(run, delay);
  };
  const renewSoon = () => after(askedAfter, askAgain);
  const stay = () => clearTimeout(timer);

  /** Asks for the seat's account again, since it may have been given another one. */
  function askAgain() {
    request({
      fetchName: 'getAISeatInfo',
      success(seat) {
        if (closed) return;
        if (isOther(seat, seatNow())) keepAiSeat(seat);
        after(renewedAfter, renew);
      },
      // Tried again without a message: one for each failure would only be in the way.
      fail: renewSoon,
    });
  }

  function renew() {
    link?.close();
    void phone?.then((agent) => agent?.retire());
    events.onRenewed();
    build();
  }

  function build() {
    const seat = seatNow();
    if (!seat) return renewSoon();
    link = openCtiLink(seat, {
      onSignedIn() {
        stay();
        link?.send('GETREALTIMESTATUS', { param: 'true' });
        link?.send('MONITOR', { data: '1' });
        link?.send('REQUESTIDLE');
      },
      onMessage: events.onMessage,
      onLost() {
        events.onLost();
        renewSoon();
      },
    });
    phone = answerAs(seat);
  }

  async function answerAs(seat: AISeatInfo) {
    try {
      const [allowed] = await permissions.request(['microphone']);
      if (allowed && !closed) letGo ??= holdLine();
      if (!allowed && !closed && !isTold) {
        isTold = true;
        offerSettings('监听通话需要录音权限');
      }
      const agent = await startSipAgent(seat, events.onCall);
      if (closed) agent.stop();
      return agent;
    } catch (error) {
      console.error('sip', error);
      renewSoon();
    }
  }

  build();
  return {
    send: (cmd: string, properties?: Record<string, string>) => link?.send(cmd, properties),
    isAgent: (name: string) => name === seatNow()?.agentName,
    /** The call centre has signed the agent off. */
    renewSoon,
    stay,
    close() {
      closed = true;
      stay();
      letGo?.();
      link?.close();
      void phone?.then((agent) => agent?.stop());
    },
  };
}
