import { chatType } from '@/api/record/app/notice';
import type { PushData } from '@/platform/push/types';
import { emitRefresh } from '@/store/emitRefresh';
import { recordIn } from './bannerEntry';
import { readNotice } from './readNotice';

interface PushedNotice {
  type?: number;
  /** Only system notices have one. */
  pushId?: string | number;
  /** The reminder's number, or the chat's partner and message. */
  data?: { remindNo?: string; msgID?: string; userID?: string } | null;
}

/** Notices and messages whose tap was carried out; the system may report one again. */
const opened = new Set<string | number>();

function isRepeated(id: string | number | undefined) {
  const repeated = Boolean(id && opened.has(id));
  if (id) opened.add(id);
  return repeated;
}

/** Carries out a tap on a notification: reminders and chats open, other notices are only marked read. */
export function openPush(push: PushData | undefined) {
  if (!push?.ext) return;
  const { type, pushId, data }: PushedNotice = recordIn(push.ext) ?? {};
  if (isRepeated(pushId)) return;
  readNotice(pushId);
  if (type === 1) emitRefresh('navigation', { path: 'RemindDetail', params: { remindNo: data?.remindNo } });
  const { msgID, ...partner } = data ?? {};
  if (type === chatType && !isRepeated(msgID)) emitRefresh('navigation', { path: 'Chat', params: partner });
}
