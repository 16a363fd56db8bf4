/** A system notice to the signed-in employee. */
export interface NoticeRecord {
  id: string | number;
  /** The id of the notice in instant messages and pushes. */
  pushId: string | number;
  title?: string;
  desc?: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  sendTime: string;
  type: number;
  /** 1 unread, 0 read. */
  validStatus: 0 | 1;
  /** JSON text of a `NoticeBody`. */
  msgBody?: string;
}

/** The values in a notice's text, and the records that it is about. */
export interface NoticeBody {
  text1?: string | number;
  text2?: string | number;
  text3?: string | number;
  text4?: string | number;
  remindNo?: string;
  myCustomerNo?: string;
  appointmentNo?: string;
  poolNo?: string;
  /**
   * Only in warnings about an employee: who it is, the photo, and what was counted, which is looked-up numbers (1) or
   * changed states.
   */
  employeeId?: string;
  avatar?: string;
  type?: string | number;
}

/** The type of a chat message where it is announced among system notices, whose types are 1 to 12. */
export const chatType = 999;
