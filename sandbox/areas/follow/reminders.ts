/*
 * Keeps the reminders of a firm and turns them into notices. `momentsOf` computes from the clock
 * how many notices are due by now, and `deliverReminders` compares that with `told` to see whether
 * to send one. The status is derived from the same count. No timer is started here, so
 * `deliverReminders` has to be called again and again.
 */
import type { ReminderRecord } from '@/api/record/follow/reminder';
import { records } from '../../backend/records';
import { day, hour, minute } from '../../durations';
import type { Firm } from '../../firm';
import { timeText } from '../../timeText';
import { type NewNotice, push } from '../app/notices';
import { customers } from '../customer/customers';
import { estates } from '../house/estates';

export interface Reminder extends ReminderRecord {
  id: string;
  remindNo: string;
  relatedNo: string;
  remindTime: string;
  /**
   * May hold several ids joined by `|`; each of them gets the notice.
   */
  remindEmployeeId: string;
  createId: string;
  updateTime: string;
  /** How many notices have been sent for it. */
  told: number;
}

const repeated = 10 * minute;
/**
 * The only status that has to be stored, as the other two follow from the time.
 */
const done = 2;

/** The reminders that every employee starts with: when each is due from now, its remark, and what else is special. */
const examples: [due: number, remark?: string, special?: Partial<ReminderRecord>][] = [
  [2 * minute, '回电确认周末看房的时间'],
  [3 * hour, undefined, { preStartRemind: '30|0', callLimit: 1 }],
  [
    5 * hour,
    '客户在隔壁楼盘看过三房，今天把我们的户型图和价格表一起发过去，顺便问一下贷款准备得怎么样了',
    { recommendNo: estates.find(({ houseNo }) => houseNo.startsWith('BNH'))?.houseNo },
  ],
  [day + 2 * hour, '带齐购房资格材料'],
  [-2 * hour, '催签认购书', { forceRemind: 0 }],
  [-day, '送楼书', { remindStatus: done }],
  [-3 * day, undefined, { remindStatus: done }],
];

export const reminders = records((firm): Reminder[] => {
  // One start time serves for the due times and for `told`, so both agree.
  const start = Date.now();
  const made = firm.employees.flatMap(({ employeeId }) => {
    const own = customers(firm).filter((one) => one.topEmployeeId === employeeId);
    return examples.flatMap(([due, remark, special], i) => {
      // The examples are dealt out by position, one customer each: an employee with three
      // customers gets only the first three.
      const relatedNo = own[i]?.myCustomerNo;
      const remindTime = timeText(start + due);
      return relatedNo
        ? newReminder(firm, employeeId, { relatedNo, remindTime, remindEmployeeId: employeeId, remark, ...special })
        : [];
    });
  });
  // Marks past moments as told, so overdue examples don't all send notices at the first delivery.
  for (const one of made) one.told = momentsOf(one, start);
  return made;
});

/**
 * Defaults stand before `content` and can be overridden; id, number, creator and `told` stand
 * after it and can't.
 */
export function newReminder(firm: Firm, createId: string, content: ReminderRecord): Reminder {
  const remindNo = firm.newId('UR');
  return {
    remindType: 1,
    forceRemind: 1,
    callLimit: 0,
    preStartRemind: '0',
    relatedNo: '',
    remindTime: timeText(),
    remindEmployeeId: createId,
    ...content,
    id: remindNo.slice(2),
    remindNo,
    createId,
    updateTime: timeText(),
    told: 0,
  };
}

/** How many notices should have been sent for it by now; a forced one repeats until the reminder is done. */
export function momentsOf({ remindTime, preStartRemind = '0', forceRemind }: Reminder, now = Date.now()): number {
  const due = new Date(remindTime.replace(' ', 'T')).getTime();
  // For `30|0` due at 15:00, this is 1 at 14:40 and 2 at 15:00. A forced reminder adds one per ten
  // minutes, giving 4 at 15:25.
  const begun = preStartRemind.split('|').filter((minutes) => due - Number(minutes) * minute <= now).length;
  return begun + (forceRemind === 1 && now > due ? Math.floor((now - due) / repeated) : 0);
}

/** 0 is not due yet, 1 due, 2 done. */
export const statusOf = (one: Reminder, now = Date.now()): number =>
  one.remindStatus === done ? done : Number(momentsOf(one, now) > 0);

/** Sends the notices whose time has come. */
export function deliverReminders(firm: Firm) {
  const now = Date.now();
  for (const one of reminders(firm)) {
    const moments = one.remindStatus === done ? one.told : momentsOf(one, now);
    // Several missed moments lead to one notice for each receiver, not one per moment.
    if (moments > one.told)
      for (const employeeId of one.remindEmployeeId.split('|')) push(firm, employeeId, noticeOf(one, firm));
    one.told = moments;
  }
}

/** The notice that a reminder sends. */
export function noticeOf({ remindNo, relatedNo, remindTime }: Reminder, firm: Firm): NewNotice {
  const customer = customers(firm).find(({ myCustomerNo }) => myCustomerNo === relatedNo);
  const { name = '客户' } = JSON.parse(customer?.contactsBase ?? '{}');
  const desc = `${remindTime.slice(5, 16)} 跟进客户：${name}`;
  return { type: 1, title: '协同提醒', desc, body: { remindNo } };
}
