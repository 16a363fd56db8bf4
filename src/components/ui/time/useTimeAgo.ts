import dayjs from 'dayjs';
import 'dayjs/locale/zh-cn';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long ago a time was, in words. */
export const timeAgo = (time: string) => dayjs(time).locale('zh-cn').fromNow();
