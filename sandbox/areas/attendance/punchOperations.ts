/*
 * Serves clocking in and the views of single punches: today's rule, a new or corrected punch, the
 * paged list and the calendar. New and corrected punches go through the same check and judgement
 * before they enter the employee's stored array, which the other operations read. The verdict is
 * thus fixed when a punch is saved and not when it is shown.
 */
import { type PunchRequest, punchKinds, punchTypes } from '@/api/record/attendance/attendance';
import type { AttendanceGroup } from '@/api/record/attendance/attendanceGroup';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { groupOf, isRestDay } from './groups';
import { attendance, judged, type Punch, punchesOf } from './punches';
import { attended, colleague, type WorkDay, workDays } from './workDays';

export const punchOperations: Operations = {
  getKqRule({ user, firm }) {
    const today = attendance(firm).today();
    const group = groupOf(user, firm);
    // A rest day has no hours for which one could be late.
    const { workStartTime, workEndTime, lunchBreakStartTime, lunchBreakEndTime }: Partial<AttendanceGroup> =
      group && !isRestDay(group, today) ? group : {};
    // Work times begin with the date, so comparing the prefix picks out today's punches.
    const workAttends = punchesOf(user, firm)
      .filter(({ workTime }) => workTime.startsWith(today))
      .map(({ id, workType, workTime }) => ({ workAttendId: id, workType, workTime }));
    return { workStartTime, workEndTime, lunchBreakStartTime, lunchBreakEndTime, workAttends };
  },
  kqPunch({ params, user, firm }) {
    punchesOf(user, firm).push(taken(firm.newId(''), params, user, firm));
  },
  kqPunchUpdate({ params: { workAttendId, ...params }, user, firm }) {
    const punches = punchesOf(user, firm);
    const place = punches.findIndex(({ id }) => id === workAttendId);
    if (place < 0) throw new Refusal(40040, '打卡记录不存在');
    // The new punch takes the old one's id and place, so the order of the list stays. If the kind
    // is invalid, `taken` throws before anything is replaced.
    punches.splice(place, 1, taken(workAttendId, params, user, firm));
  },
  kqListForPerson({ params, user, firm }) {
    const { employeeId, startTime, endTime, exceptionType } = params;
    // Times are compared as text, which works because year, month and day come first and have
    // fixed widths.
    const own = punchesOf(colleague(employeeId, user, firm), firm).filter(
      ({ workTime }) => workTime >= startTime && workTime <= endTime,
    );
    // Without an exception type all punches stay; `Number` allows for one sent as text.
    const wanted = own.filter(({ type }) => exceptionType === undefined || type === Number(exceptionType));
    const { size = 10 } = params as { size?: number };
    const { records, total } = page(wanted, params);
    // `type` and `minutes` serve the judging and are left out of the answer. With a size of 10, 25
    // punches make 3 pages.
    return { records: records.map(({ type, minutes, ...shown }) => shown), pages: Math.ceil(total / size) };
  },
  // Keys are the day alone, such as "04", so the period should lie within one month; equal days of
  // two months would overwrite each other.
  personalCalendar: ({ params, user, firm }) =>
    Object.fromEntries(workDays(user, params, firm).map((one) => [one.date.slice(8), marksOf(one)])),
};

function taken(id: string, params: PunchRequest, user: Employee, firm: Firm): Punch {
  if (!Object.values(punchKinds).includes(params.workType)) throw new Refusal(40050, '打卡类型有误');
  return judged({ ...params, id, type: punchTypes.normal }, user, firm);
}

const trouble: readonly number[] = [punchTypes.late, punchTypes.early, punchTypes.missing];

/** How the calendar marks a day: 0, 1 and 2 are dots for work, trouble and an absence, 3 is a rest day's red number. */
function marksOf(day: WorkDay): string {
  const types = day.punches.map(({ type }) => type);
  // Marks join in this order: a day worked but late gives "01", an ordinary day without punches an
  // empty text. The text "0" is truthy and survives the filter.
  return [
    attended(day) && '0',
    types.some((type) => trouble.includes(type)) && '1',
    types.includes(punchTypes.absent) && '2',
    !day.isWorkDay && '3',
  ]
    .filter(Boolean)
    .join('');
}
