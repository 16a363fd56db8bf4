/** A system notice to the signed-in employee. */
export interface NoticeRecord {
  id: string | number;
  /** Names the notice in instant messages and pushes. */
  pushId: string | number;
  title: string;
  desc: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  sendTime: string;
  type: number;
  /** 1 unread, 0 read. */
  validStatus: 0 | 1;
  /** JSON text of the values that the notice's type is drawn with. */
  msgBody?: string;
}

/** The type of a chat message where it is announced among system notices, whose types are 1 to 12. */
export const chatType = 999;
