import { request } from '@/api/request';
import { emitRefresh } from '@/store/emitRefresh';

/** Marks a system notice read; it stays unread when that fails. Chats have no `pushId`. */
export function readNotice(pushId: string | number | undefined) {
  if (!pushId) return;
  request({
    fetchName: 'readOrDelete',
    params: { id: pushId, validStatus: 0 },
    success: () => emitRefresh('unReadCount'),
    fail: () => {},
  });
}
