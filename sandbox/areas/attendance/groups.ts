/*
 * Keeps the attendance groups of each firm and decides by whose hours and rest days an employee is
 * judged. Every company starts with a default group whose members are not stored but worked out as
 * those left over; other groups list theirs. Punches are judged through `groupOf` and `isRestDay`,
 * while the operations let users list, add, edit and switch off the groups of their own company.
 * All of them change the same stored array in place, and saving a group takes its members out of
 * the others, so that nobody belongs to two.
 */
import { soloCompanyId } from '@/api/appConfig';
import type {
  AttendanceGroup,
  GroupParticipants,
  NewAttendanceGroup,
  PublicHoliday,
} from '@/api/record/attendance/attendanceGroup';
import { readJson } from '@/api/value/readJson';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day, hour } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { suzhou } from '../organization/companies';
import { departmentId } from '../organization/departments';

/** A group with its members; the default one of a company has whoever belongs to no other. */
interface Group extends AttendanceGroup {
  /**
   * Ties the group to its company; like `employeeIds` it is taken out by `shown` before a group
   * goes to the client.
   */
  companyId: string;
  /**
   * Stays empty in a default group, whose members `membersOf` works out.
   */
  employeeIds: string[];
}

/**
 * As this is a Monday, place 0 of a period is a Monday too, and the rest rule "5,6" means Saturday
 * and Sunday.
 */
const firstMonday = '2024-01-01 00:00:00';
const dayHours = { workStartTime: '09:00:00', workEndTime: '18:30:00' };
const lunch = { lunchBreakStartTime: '12:00:00', lunchBreakEndTime: '13:30:00' };
const free: PublicHoliday = { holidayFlag: true };

const groups = records((firm): Group[] => {
  const membersOf = (department: number) =>
    firm.employees.flatMap((one) =>
      one.departmentId === departmentId(department) && !one.locked ? [one.employeeId] : [],
    );
  // `more` is spread last, so a group can override the weekly rule, the hours and the empty member
  // list.
  const make = (companyId: string, name: string, daysAgo: number, more: Partial<Group>): Group => ({
    ...newGroup(firm, companyId),
    name,
    rulePeriod: 7,
    restRule: '5,6',
    publicHoliday: JSON.stringify(free),
    updateId: firm.employees.find((one) => one.companyId === companyId)?.employeeId,
    updateTime: timeText(firm.openedAt - daysAgo * day - 3 * hour),
    ...dayHours,
    ...more,
  });
  // Rest places count from 0. The early shift rests on Wednesday of its first week and on
  // Wednesday and Thursday of the second, besides the 1st and 15th of a month. The four-week group
  // rests on every Saturday, and on Sundays 6 and 20 by its rotation; public day 7 frees the other
  // Sundays too.
  return [
    ...firm.companies.map(({ companyId }) =>
      make(companyId, companyId === soloCompanyId ? '自由安排' : '总部行政班', 90, { isDefault: true, ...lunch }),
    ),
    make(suzhou, '案场早班', 12, {
      workStartTime: '08:30:00',
      workEndTime: '17:30:00',
      rulePeriod: 14,
      restRule: '2,9,10',
      publicHoliday: JSON.stringify({ type: '2', day: '1|15', holidayFlag: false }),
      employeeIds: membersOf(8),
    }),
    make(suzhou, '平江店与狮山店周末轮休（每四周一轮）', 30, {
      ...lunch,
      rulePeriod: 28,
      restRule: '5,6,12,19,20,26',
      publicHoliday: JSON.stringify({ type: '1', day: '7', holidayFlag: true }),
      employeeIds: [...membersOf(9), ...membersOf(10)],
    }),
    make(suzhou, '春节值班', 200, { validStatus: 1, employeeIds: membersOf(2) }),
  ];
});

/**
 * The group isn't stored yet; `kqAdd` puts it into the list once it is filled.
 */
function newGroup(firm: Firm, companyId: string): Group {
  const attendanceId = firm.newId('AT');
  return {
    id: attendanceId.slice(2),
    attendanceId,
    companyId,
    validStatus: 0,
    ruleStartTime: firstMonday,
    validStartTime: firstMonday,
    employeeIds: [],
  };
}

const isOn = ({ validStatus }: Group) => validStatus === 0;

/** The group whose rules an employee's days are judged by. */
export function groupOf({ employeeId, companyId }: Employee, firm: Firm): Group | undefined {
  const known = groups(firm).filter((one) => one.companyId === companyId && isOn(one));
  // Being listed in a group wins over the default, wherever the two stand in the array. If the
  // default group is switched off, the result can be undefined.
  return known.find((one) => one.employeeIds.includes(employeeId)) ?? known.find(({ isDefault }) => isDefault);
}

/** `date` reads "YYYY-MM-DD". */
export function isRestDay({ rulePeriod, restRule, ruleStartTime, publicHoliday }: AttendanceGroup, date: string) {
  // Only the date counts. Both ends are taken as midnight in UTC, so that no clock change shifts
  // the number of days between them.
  const start = new Date(`${(ruleStartTime ?? firstMonday).slice(0, 10)}T00:00:00Z`);
  // A missing or zero period becomes a week, as the remainder by zero would be NaN.
  const period = rulePeriod || 7;
  const asked = new Date(`${date}T00:00:00Z`);
  const since = Math.round((asked.getTime() - start.getTime()) / day);
  // Also works for dates before the start: one day earlier, -1 becomes place 6 of a week, where a
  // plain remainder would stay negative.
  const place = ((since % period) + period) % period;
  const { type, day: days } = readJson<PublicHoliday>(publicHoliday);
  // Type 2 compares the day of the month, others the weekday from 1 for Monday to 7, since
  // `getUTCDay` gives 0 for Sunday.
  const publicDay = Number(type) === 2 ? asked.getUTCDate() : asked.getUTCDay() || 7;
  // Either rule is enough for a free day. Splitting compares whole numbers, so "12" doesn't match
  // 1 or 2, and an empty rule matches nothing.
  return (restRule ?? '').split(',').includes(String(place)) || (days ?? '').split('|').includes(String(publicDay));
}

function membersOf(group: Group, firm: Firm): string[] {
  if (!group.isDefault) return group.employeeIds;
  // Only groups that are on take people away from the default: with 10 employees and 3 in another
  // group it has 7, and 10 again once that group is off.
  const own = groups(firm).filter((one) => one !== group && one.companyId === group.companyId && isOn(one));
  const elsewhere = new Set(own.flatMap(({ employeeIds }) => employeeIds));
  return firm.employees.flatMap(({ employeeId, companyId, locked }) =>
    companyId === group.companyId && !locked && !elsewhere.has(employeeId) ? [employeeId] : [],
  );
}

function shown(group: Group, firm: Firm): AttendanceGroup {
  const { companyId, employeeIds, ...kept } = group;
  return { ...kept, participatePeople: membersOf(group, firm).length };
}

function participants(group: Group, firm: Firm): GroupParticipants[] {
  const members = new Set(membersOf(group, firm));
  return firm.departments
    .filter(({ companyId }) => companyId === group.companyId)
    .map((department) => {
      // Counts only those directly in the department; departments left without unlocked staff are
      // dropped below.
      const staff = firm.employees.filter((one) => one.departmentId === department.departmentId && !one.locked);
      const taking = staff.flatMap(({ employeeId }) => (members.has(employeeId) ? [employeeId] : []));
      return {
        departmentId: department.departmentId,
        participatePeople: taking.length,
        totalPeople: staff.length,
        participateEmployeeIds: taking,
      };
    })
    .filter(({ totalPeople }) => totalPeople > 0);
}

function groupById(attendanceId: string, user: Employee, firm: Firm): Group {
  // A group of another company is refused just like an unknown one.
  const found = groups(firm).find((one) => one.attendanceId === attendanceId && one.companyId === user.companyId);
  if (!found) throw new Refusal(40040, '考勤组不存在');
  return found;
}

/** Saves a group. Its members leave the groups that they were in. */
function keep(group: Group, { employeeIds, ...params }: NewAttendanceGroup, user: Employee, firm: Firm) {
  // Checked before any change, so a refused save leaves all groups as they were.
  if (!params.name || !employeeIds.length) throw new Refusal(40050, '考勤组名称和人员不能为空');
  // Groups that are off lose the members too. Otherwise switching one on again could put somebody
  // into two groups.
  for (const other of groups(firm))
    if (other !== group) other.employeeIds = other.employeeIds.filter((id) => !employeeIds.includes(id));
  // An edit without a lunch break removes the one that the group had.
  const { lunchBreakStartTime, lunchBreakEndTime } = params;
  // Fields absent from the request keep their value; the lunch times are named explicitly so that
  // undefined overwrites them.
  Object.assign(group, params, { lunchBreakStartTime, lunchBreakEndTime });
  // For a default group, leaving the other groups is enough to bring the chosen employees in.
  if (!group.isDefault) group.employeeIds = employeeIds;
  touch(group, user);
}

const touch = (group: Group, { employeeId }: Employee) =>
  Object.assign(group, { updateId: employeeId, updateTime: timeText() });

export const groupOperations: Operations = {
  kqList({ params, user, firm }) {
    const own = groups(firm).filter(({ companyId }) => companyId === user.companyId);
    return page(
      own.map((one) => shown(one, firm)),
      params,
    );
  },
  kqDetail({ params, user, firm }) {
    const group = groupById(params.attendanceId, user, firm);
    return { ...shown(group, firm), participantsAttendanceList: participants(group, firm) };
  },
  kqEpList({ params, user, firm }) {
    const own = groups(firm).filter((one) => one.companyId === user.companyId && isOn(one));
    const taken = new Set(own.flatMap(({ employeeIds }) => employeeIds));
    return params.employeeIds.filter((id) => taken.has(id));
  },
  kqAdd({ params, user, firm }) {
    const group = newGroup(firm, user.companyId);
    keep(group, params, user, firm);
    // Stored last, so a request that `keep` refuses adds no group.
    groups(firm).push(group);
  },
  kqUpdate({ params, user, firm }) {
    keep(groupById(params.attendanceId, user, firm), params, user, firm);
  },
  kqDelete({ params, user, firm }) {
    const group = groupById(params.attendanceId, user, firm);
    // The group and its member list stay; only the status changes, and `groupOf` skips it while it
    // is off.
    group.validStatus = params.validStatus;
    touch(group, user);
  },
};
