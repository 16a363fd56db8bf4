import type { UnknownAction } from 'redux';
import type { LoginInfo, PhoneEntry } from '@/api/record/app/signIn';
import type { AISeatInfo } from '@/api/record/call/seat';
import type { Names } from '@/api/record/names';
import { action } from './action';
import { logout } from './loginInfo';

/** The call that a group-call task has begun. */
export interface DidCallInfo {
  taskNo: string;
  resourceNo: string;
  isRelated?: boolean | number;
  customer?: Record<string, unknown>;
}

/** A recording of a viewing, from its start until it is handed in. */
export interface RecordUpload {
  id: string;
  lookId: string;
  /** Who recorded it, and alone may hand it in. */
  employeeId: string;
  /** Seconds. */
  duration: number;
  /** The name under which the phone keeps it. */
  file: string;
  /** Where it is stored, once it is. */
  ossUri?: string;
}

/** Flags and small values that several screens share; none has a value before its first write. */
export interface CommonInfo {
  /** The user is a single agent, with the personal edition. */
  isSolo?: boolean;
  /** The tick for the terms on the sign-in screens. */
  isAgree?: boolean;
  /** The answer to the question for consent at the first start. */
  isPrivacy?: boolean;
  /** The carrier can tell this phone's number. */
  preFetchPhone?: boolean;
  /** The time (in milliseconds) until which the sign-in screens don't ask for the position again. */
  forbidTime?: number;
  /** A registration that waits for its additional information; never saved. */
  registerInfo?: { res: LoginInfo; trans: Names };
  showIntro?: boolean;
  showBindWechat?: boolean;
  /** The reminder to clock in is open. */
  showReminder?: boolean;
  /** The settings show the panel for developers. */
  showConfig?: boolean;
  hiddenHelper?: boolean;
  /** Day on which the assistant's tip was last used. */
  aiTipsTime?: string;
  /** The user pays for leads without being asked each time. */
  dontReminderPay?: boolean;
  didCallInfo?: DidCallInfo | false;
  /** The lead that the user linked last, and with whom: the backend doesn't tell who has linked a lead. */
  linkedLead?: { resourceNo: string; myCustomerNos: string[] };
  /** The robots' call task that this phone follows. */
  AITaskId?: string;
  /** The robots' call task that this phone has paused for a call and not resumed yet. */
  heldAITaskId?: string;
  AISeatInfo?: AISeatInfo | '';
  /** Viewing whose conversation is being recorded. */
  RecordLookId?: string;
  RecordUploadList?: RecordUpload[];
  unReadNoticeCount?: number;
  unReadNoticeCountDetail?: Record<string, number | undefined>;
  unReadMsgCount?: number;
  /** The numbers from which the user calls. */
  phones?: PhoneEntry[];
  /** The virtual number last chosen for a call. */
  phoneX?: string;
  /** Cities chosen before, newest first. */
  cityHistorys?: string[];
  /** Day on which the customer list last folded its filters. */
  expandTime?: string;
  /** Day on which the user last accepted the notice of what is forbidden in calls, see `FourProhibitionsDialog`. */
  __FIP__?: string;
}

/** Numbers, credentials, customers and consents: the next user of the phone must not find them after a sign-out. */
const ofTheUser: CommonInfo = {
  registerInfo: undefined,
  didCallInfo: false,
  linkedLead: undefined,
  AISeatInfo: '',
  phones: [],
  phoneX: undefined,
  __FIP__: undefined,
};

export const updateInfo = action<CommonInfo>('commonInfo/updateInfo');

export function commonInfoReducer(state: CommonInfo = {}, change: UnknownAction): CommonInfo {
  if (updateInfo.match(change)) return { ...state, ...change.payload };
  return logout.match(change) ? { ...state, ...ofTheUser } : state;
}
