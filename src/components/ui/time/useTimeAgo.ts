import dayjs from 'dayjs';
import 'dayjs/locale/zh-cn';
import relativeTime from 'dayjs/plugin/relativeTime';
import { useTimed } from './useTimed';

dayjs.extend(relativeTime);

function timeAgo(time?: string): string {
  if (!time) return '—';
  const now = dayjs();
  const then = dayjs(time).locale('zh-cn');
  // If the phone's clock is slow, what has just happened lies in its future.
  return then.isAfter(now) ? then.from(then) : then.from(now);
}

/** How long ago a time was, in words. */
export const useTimeAgo = (time?: string): string => useTimed(() => timeAgo(time));
