/*
 * Answers requests to list, read, add, edit and delete reminders. The rows live in the array from
 * `reminders(firm)`, which is changed in place. Reading, editing and deleting go through
 * `reminderOf`, which refuses a number it can't find among those of the user's company. What goes
 * out passes through `shown`, because the status depends on the time of asking.
 */
import type { ReminderQuery, ReminderRecord } from '@/api/record/follow/reminder';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { customerOf } from '../customer/customerOperations';
import { subtree } from '../organization/employeeOperations';
import { followUps } from './followUps';
import { momentsOf, newReminder, type Reminder, reminders, statusOf } from './reminders';

const done = 2;
/** The tags of follow-ups that stand for calls. */
const calls = [1, 2];

export const reminderOperations: Operations = {
  remindList: ({ params, user, firm }) =>
    page(seenBy(user, params, firm).map(shown), params, { oneOf: ['remindEmployeeId', 'relatedNo'] }),
  remindDetail: ({ params, user, firm }) => shown(reminderOf(params.remindNo, user, firm)),
  addRemind: ({ params, user, firm }) => {
    // Comes before the row is added, so a refusal leaves the list as it was.
    check(params, user, firm);
    reminders(firm).unshift(newReminder(firm, user.employeeId, params));
  },
  editRemind: ({ params, user, firm }) => {
    const kept = reminderOf(params.remindNo, user, firm);
    if (kept.remindStatus === done) throw new Refusal(40051, '提醒已完成，不能修改');
    // Finishing changes the status alone; other fields sent along are ignored.
    if (params.remindStatus === done) {
      if (kept.callLimit === 1 && !calledToday(kept, firm)) throw new Refusal(40052, '当天没有通话记录，不能完成提醒');
      kept.remindStatus = done;
      return;
    }
    check(params, user, firm);
    // An edit replaces the reminder: what it leaves out becomes empty.
    const { id, remindNo, createId } = kept;
    // Clearing the status keeps an edited reminder open. The number drawn here is replaced by the
    // old one below, so links to the reminder stay valid.
    const changed = newReminder(firm, createId, { ...params, remindStatus: undefined });
    // Moments already past count as told, so an edit sends no late notices. With `30|0` and 20
    // minutes left, `told` starts at 1 and only the notice at the due time is still to come.
    reminders(firm).splice(reminders(firm).indexOf(kept), 1, {
      ...changed,
      id,
      remindNo,
      told: momentsOf(changed),
    });
  },
  deleteRemind: ({ params, user, firm }) => {
    const rows = reminders(firm);
    // The search returns the very row of the list, which `indexOf` needs, and it throws before
    // anything is removed.
    rows.splice(rows.indexOf(reminderOf(params.remindNo, user, firm)), 1);
  },
};

/**
 * Works on a copy, so the computed status is never written back to the stored row.
 */
const shown = (reminder: Reminder): ReminderRecord => ({ ...reminder, remindStatus: statusOf(reminder) });

function check({ relatedNo, remindEmployeeId }: ReminderRecord, user: Employee, firm: Firm) {
  customerOf(relatedNo, user, firm);
  if (!remindEmployeeId) throw new Refusal(40050, '提醒人员不能为空');
}

/**
 * The reminders that an employee gets or has made; the administrator, or whoever asks about one customer, sees all of
 * the company.
 */
function seenBy(
  user: Employee,
  { type, remindStatusList, startTime, endTime, departmentId }: ReminderQuery,
  firm: Firm,
) {
  const departments = departmentId && subtree(firm, departmentId);
  const staff = new Map(firm.employees.map((one) => [one.employeeId, one]));
  const isColleague = (id: string) => staff.get(id)?.companyId === user.companyId;
  const isThere = (id: string) => departments?.includes(staff.get(id)?.departmentId ?? '');
  return reminders(firm).filter((one) => {
    // One reminder can be for several employees, joined by `|`. The company is judged by the
    // creator and the department by the receivers; times are compared as text, which needs bounds
    // in the same year-first format.
    const people = one.remindEmployeeId.split('|');
    return (
      (type === 1 || user.loginName === 'admin'
        ? isColleague(one.createId)
        : [...people, one.createId].includes(user.employeeId)) &&
      (!remindStatusList?.length || remindStatusList.includes(statusOf(one))) &&
      (!startTime || one.remindTime >= startTime) &&
      (!endTime || one.remindTime <= endTime) &&
      (!departments || people.some(isThere))
    );
  });
}

function reminderOf(remindNo: string | undefined, user: Employee, firm: Firm): Reminder {
  const found = seenBy(user, { type: 1 }, firm).find((one) => one.remindNo === remindNo);
  if (!found) throw new Refusal(40040, '提醒不存在或已删除');
  return found;
}

const calledToday = ({ relatedNo }: Reminder, firm: Firm) =>
  followUps(firm).some(
    (one) =>
      one.myCustomerNo === relatedNo &&
      calls.includes(Number(one.followUpMode)) &&
      one.createTime.slice(0, 10) === timeText().slice(0, 10),
  );
