import type { AITaskCallee } from '@/api/record/call/aiTask';
import { type CtiMsg, propertyOf } from '@/platform/callCentre/ctiMessage';
import type { SipCall } from '@/platform/sip/types';

/** Who was called; `myCustomerNo` is missing while the number isn't known to belong to anybody. */
export interface Callee extends AITaskCallee {
  myCustomerName?: string;
}

/** A customer in conversation with the robot. */
export interface AiCallEntry {
  id: number;
  phone: string;
  /** The call centre's id of the conversation. */
  confno: string;
  /** In milliseconds. */
  connectTime: number;
  customer: Callee;
  /** What the agent does: nothing, listen, or talk to the customer; "hangup" once the call is over. */
  status: 'calling' | 'listen' | 'invert' | 'hangup';
  hangUpTime?: number;
  /** The phone call through which the agent listens. */
  leg?: SipCall;
}

/** Some parts of the call centre write a zero before the numbers of other cities. */
export const isSamePhone = (one: string, other?: string) =>
  one !== '' && (one === other || Number(one) === Number(other));

/** Whose call a message is about. It names the customer and the line from which the robot calls, in either order. */
export function phoneIn(msg: CtiMsg, calls: readonly AiCallEntry[]): string {
  const caller = propertyOf(msg, 'caller');
  const callee = propertyOf(msg, 'callee');
  const live = calls.find(({ phone }) => isSamePhone(phone, caller) || isSamePhone(phone, callee));
  return live?.phone ?? (caller.startsWith('1') ? caller : callee);
}

export const isAttended = ({ status }: AiCallEntry) => status === 'listen' || status === 'invert';

/** The agent can talk to one customer at a time. */
export const interventionIn = (calls: readonly AiCallEntry[]) => calls.find(({ status }) => status === 'invert')?.phone;
