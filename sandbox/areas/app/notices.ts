import type { NoticeRecord } from '@/api/record/app/notice';
import { records } from '../../backend/records';
import type { Firm } from '../../firm';
import { timeText } from '../../timeText';

interface Notice extends NoticeRecord {
  employeeId: string;
  updateTime: string;
}

/** What a test or another area sends; `body` holds the values that the notice's type is drawn with. */
export interface NewNotice {
  type: number;
  title: string;
  desc?: string;
  body?: Record<string, string>;
}

export const notices = records((): Notice[] => []);

export function newNotice(
  firm: Firm,
  employeeId: string,
  notice: NewNotice,
  isRead: boolean,
  time = Date.now(),
): Notice {
  const { type, title, desc = title, body } = notice;
  const sendTime = timeText(time);
  return {
    id: firm.newId('NT'),
    pushId: firm.newId('PS'),
    employeeId,
    type,
    title,
    desc,
    sendTime,
    updateTime: sendTime,
    validStatus: isRead ? 0 : 1,
    msgBody: body && JSON.stringify(body),
  };
}

/** A new notice, which the messaging service also delivers while the app runs. */
export function push(firm: Firm, employeeId: string, notice: NewNotice) {
  const sent = newNotice(firm, employeeId, notice, false);
  notices(firm).unshift(sent);
  const { type, pushId, title, desc } = sent;
  const data = JSON.stringify({ type, pushId, title, desc, data: notice.body ?? {} });
  firm.im.emit('message', { from: 'administrator', to: employeeId, custom: { data, description: title } });
}
