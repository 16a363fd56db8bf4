import type { ImMessage } from '@/platform/im/types';

/** Which record a notice is about. */
interface NoticeData {
  remindNo?: string;
  myCustomerNo?: string;
  appointmentNo?: string;
  poolNo?: string;
}

export interface BannerEntry {
  /** 1 to 12 for a system notice, 999 for a chat message. */
  type: number;
  title?: string;
  desc?: string;
  /** Of a system notice. */
  pushId?: string;
  data?: NoticeData | null;
  /** Of a chat message: its sender and its id. */
  userID?: string;
  msgID?: string;
}

export const chatType = 999;

/** The record in a JSON text; nothing when it holds none. */
export function recordIn(text: string | undefined): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(text || '{}');
    return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
}

/** A system notice as it came; nothing when it is of no type that gets a banner. */
export function noticeBanner({ data }: ImMessage): BannerEntry | undefined {
  const notice = recordIn(data) as BannerEntry | undefined;
  const known = Number.isInteger(notice?.type) && Number(notice?.type) >= 1 && Number(notice?.type) <= 12;
  return known ? notice : undefined;
}

export function chatBanner({ kind, text, description, ...message }: ImMessage): BannerEntry {
  const said = { text, custom: description, other: '—' }[kind];
  return {
    type: chatType,
    title: message.nickName || '匿名用户',
    desc: said ?? '',
    userID: message.sender,
    msgID: message.msgID,
  };
}
