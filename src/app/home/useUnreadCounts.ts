import { useEffect } from 'react';
import { type CancelFlag, request } from '@/api/request';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { im } from '@/platform/im';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useRefreshListener } from '@/store/useRefreshListener';

/** Shared by all requests, so that only the newest response counts, even when another user has signed in meanwhile. */
const cancelFlag: CancelFlag = {};

function readNoticeCounts() {
  request({
    fetchName: 'getUnreadCountDetail',
    cancelFlag,
    success: (data) => {
      const unReadNoticeCountDetail = { ...data };
      const unReadNoticeCount = Object.values(unReadNoticeCountDetail).reduce<number>(
        (sum, n) => sum + (Number(n) || 0),
        0,
      );
      store.dispatch(updateInfo({ unReadNoticeCount, unReadNoticeCountDetail }));
    },
  });
}

const keepMessageCount = (unReadMsgCount: number) => store.dispatch(updateInfo({ unReadMsgCount }));

/** Keeps the numbers of unread notices and messages in the store up to date. */
export function useUnreadCounts() {
  useEffect(() => {
    // Only after the first render, which shouldn't wait for the modules that a request loads.
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(readNoticeCounts);
    });
    void im.unreadCount().then(keepMessageCount);
    const stop = im.onUnreadCount(keepMessageCount);
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
      stop();
    };
  }, []);
  useRefreshListener('unReadCount', readNoticeCounts);
  useAppActive(readNoticeCounts);
}
