import { menuConfig } from '@/api/appConfig';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day, minute } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { contactsOf } from '../customer/contacts';
import { type Customer, customers } from '../customer/customers';
import { noticeOf, reminders } from '../follow/reminders';
import { hasMenu } from '../organization/role/roles';
import { type Lead, leadsFor, relationOf } from '../resource/leads';
import { type NewNotice, newNotice, notices } from './notices';
import { placeName } from './places';

type Example = [ago: number, isRead: boolean, notice: NewNotice];

/** What everybody finds at the start: how long ago, whether read, the notice. */
function examples(firm: Firm, user: Employee): Example[] {
  const { employeeId } = user;
  const reminder = reminders(firm).find((one) => one.remindEmployeeId === employeeId);
  const customer = customers(firm).find((one) => one.topEmployeeId === employeeId);
  const seesLeads = hasMenu(menuConfig.cornucopia, user, firm);
  const appointment =
    seesLeads && leadsFor(user, firm).find((one) => one.item.keyType === '2-0' && !relationOf(one, user));
  const colleague = firm.employees.find((one) => one.employeeId !== employeeId && one.name === '陈浩');
  const warned = {
    text1: colleague?.name ?? '',
    text2: '10',
    text3: '20',
    type: '1',
    employeeId: colleague?.employeeId ?? '',
    avatar: colleague?.photo ?? '',
  };
  const all: [ago: number, isRead: boolean, notice: NewNotice | false | undefined][] = [
    [6 * minute, false, reminder && noticeOf(reminder, firm)],
    [25 * minute, false, customer && { type: 3, title: '客户回电', body: callBack(customer, firm) }],
    [40 * minute, false, { type: 2, title: '来电通知', body: { text1: '6218', text2: '工业园区·湖东' } }],
    [3 * 60 * minute, false, appointment && { type: 10, title: '新的预约用户', body: booking(appointment) }],
    [7 * 60 * minute, false, { type: 7, title: '高危通知', body: warned }],
    [day, true, { type: 5, title: '资源包提醒', body: { text1: '50' } }],
    [
      day + 30 * minute,
      true,
      appointment && { type: 11, title: '预约用户未转客户', body: { ...booking(appointment), text4: '30' } },
    ],
    [day + 90 * minute, false, { type: 6, title: '推广提醒', body: { text1: '200' } }],
    [2 * day, true, { type: 4, title: '余额提醒', body: { text1: '100' } }],
    [5 * day, true, { type: 12, title: '系统通知', body: { text1: '2' } }],
    [9 * day, true, { type: 9, title: '推广周报', desc: '上周推广带来 36 位访客、4 通来电，点击查看详情。' }],
  ];
  // Employees without such a record, or without the right to see it, get no notice of one.
  return all.flatMap(([ago, isRead, notice]): Example[] => (notice ? [[ago, isRead, notice]] : []));
}

function callBack(customer: Customer, firm: Firm) {
  const { myCustomerNo, areaCode = '', businessCode = '' } = customer;
  const place = [areaCode, businessCode].flatMap((code) => placeName(code)?.name ?? []);
  return { text1: lastDigits(contactsOf(customer, firm)[0]?.phone), text2: place.join('·'), myCustomerNo };
}

function booking({ item }: Lead) {
  const { houseName = '', phone, appointmentTime, createTime, appointmentNo = '' } = item.detail;
  const time = (appointmentTime ?? createTime ?? '').slice(0, 16);
  return { text1: houseName, text2: lastDigits(phone), text3: time, appointmentNo };
}

const lastDigits = (phone = '') => phone.slice(-4);

/** The notices that were sent, and the examples that everybody starts with. */
const allNotices = records((firm) => {
  const all = notices(firm);
  for (const user of firm.employees)
    for (const [ago, isRead, notice] of examples(firm, user))
      all.push(newNotice(firm, user.employeeId, notice, isRead, Date.now() - ago));
  return all;
});

const of = (firm: Firm, employeeId: string) => allNotices(firm).filter((one) => one.employeeId === employeeId);
const unread = (firm: Firm, employeeId: string) => of(firm, employeeId).filter(({ validStatus }) => validStatus === 1);

export const noticeOperations: Operations = {
  getSystemList: ({ params, user, firm }) => page(of(firm, user.employeeId), params, { oneOf: ['type'] }),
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
