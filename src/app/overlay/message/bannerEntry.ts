import { chatType, type NoticeBody } from '@/api/record/app/notice';
import type { ImMessage } from '@/platform/im/types';

export interface BannerEntry {
  /** 1 to 12 for a system notice, 999 for a chat message. */
  type: number;
  title: string;
  desc: string;
  msgID: string;
  /** Only system notices have one. */
  pushId?: string;
  data?: NoticeBody;
  /** Only chat messages have one: their sender. */
  userID?: string;
}

/** The record in a JSON text; nothing when it holds none. */
export function recordIn(text: string | undefined): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(text || '{}');
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
const text = (value: unknown) => (typeof value === 'string' ? value : '');
/** The backend sends some ids as numbers. */
const idOf = (value: unknown) => (typeof value === 'number' ? String(value) : text(value) || undefined);

/** A system notice; nothing when it is of no type that gets a banner. */
export function noticeBanner({ data: sent, msgID }: ImMessage): BannerEntry | undefined {
  const { type, title, desc, pushId, data } = recordIn(sent) ?? {};
  if (typeof type !== 'number' || !Number.isInteger(type) || type < 1 || type > 12) return;
  return {
    type,
    title: text(title) || '标题',
    desc: text(desc) || '描述信息',
    msgID,
    pushId: idOf(pushId),
    data: isRecord(data) ? data : undefined,
  };
}

export function chatBanner({ kind, text: said = '', description = '', ...message }: ImMessage): BannerEntry {
  return {
    type: chatType,
    title: message.nickName || '匿名用户',
    desc: { text: said, custom: description, other: '—' }[kind] || '描述信息',
    msgID: message.msgID,
    userID: message.sender,
  };
}
