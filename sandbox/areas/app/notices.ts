import type { NoticeRecord } from '@/api/record/app/notice';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day, minute } from '../../durations';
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

/** What everybody finds at the start: how long ago, whether read, the notice. */
const examples: [ago: number, isRead: boolean, notice: NewNotice][] = [
  [6 * minute, false, { type: 1, title: '协同提醒', desc: '今天 15:00 陪同客户看房：湖东公馆 8 幢 1502' }],
  [40 * minute, false, { type: 2, title: '来电通知', body: { text1: '6218', text2: '工业园区·湖东' } }],
  [
    3 * 60 * minute,
    false,
    { type: 10, title: '新的预约用户', body: { text1: '湖滨苑', text2: '0937', text3: '周六 10:00' } },
  ],
  [day, true, { type: 5, title: '资源包提醒', body: { text1: '50' } }],
  [day + 90 * minute, false, { type: 6, title: '推广提醒', body: { text1: '200' } }],
  [2 * day, true, { type: 4, title: '余额提醒', body: { text1: '100' } }],
  [5 * day, true, { type: 12, title: '系统通知', body: { text1: '2' } }],
  [9 * day, true, { type: 9, title: '推广周报', desc: '上周推广带来 36 位访客、4 通来电，点击查看详情。' }],
];

const notices = records((firm) =>
  firm.employees.flatMap(({ employeeId }) =>
    examples.map(([ago, isRead, notice]) => made(firm, employeeId, notice, isRead, Date.now() - ago)),
  ),
);

function made(firm: Firm, employeeId: string, notice: NewNotice, isRead: boolean, time = Date.now()): Notice {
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
  const sent = made(firm, employeeId, notice, false);
  notices(firm).unshift(sent);
  const { type, pushId, title, desc } = sent;
  const data = JSON.stringify({ type, pushId, title, desc, data: notice.body ?? {} });
  firm.im.emit('message', { from: 'administrator', to: employeeId, custom: { data, description: title } });
}

const of = (firm: Firm, employeeId: string) => notices(firm).filter((one) => one.employeeId === employeeId);
const unread = (firm: Firm, employeeId: string) => of(firm, employeeId).filter(({ validStatus }) => validStatus === 1);

export const noticeOperations: Operations = {
  getSystemList: ({ params, user, firm }) => page(of(firm, user.employeeId), params, { oneOf: ['type'] }),
  getUnReadCount: ({ user, firm }) => unread(firm, user.employeeId).length,
  getUnreadCountDetail: ({ user, firm }) => {
    const counts: Record<string, number> = {};
    for (const { type } of unread(firm, user.employeeId)) counts[type] = (counts[type] ?? 0) + 1;
    return counts;
  },
  /** Lists know a notice by its own id, messages and pushes by that of the push. */
  readOrDelete: ({ params, user, firm }) => {
    const notice = of(firm, user.employeeId).find(({ id, pushId }) => id === params.id || pushId === params.id);
    if (!notice) throw new Refusal(40040, '通知不存在');
    notice.validStatus = params.validStatus;
  },
  batchReadOrDelete: ({ params, user, firm }) => {
    for (const notice of of(firm, user.employeeId)) notice.validStatus = params.validStatus;
  },
};
