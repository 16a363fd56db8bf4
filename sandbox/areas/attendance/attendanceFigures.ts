/*
 * Answers the statistics pages for one employee and for a team. Each request turns an employee's
 * punches into days with `workDays`, and those days into figures or into lists of a certain
 * exception. Team answers do this for every employee that `team` selects and then add up the
 * results. Nothing is stored here, so the numbers follow the punches and groups as they are at the
 * time of the request.
 */
import { punchTypes } from '@/api/record/attendance/attendance';
import { exceptionTypes, type TeamQuery } from '@/api/record/attendance/attendanceFigures';
import type { Operations } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { subtree } from '../organization/employeeOperations';
import { attendDay, colleague, figuresOf, punchDays, workDays } from './workDays';

/** The type of punch behind each exception. Others, like business trips, need an application and don't occur here. */
const punchesOf = new Map<number, number>([
  [exceptionTypes.late, punchTypes.late],
  [exceptionTypes.early, punchTypes.early],
  [exceptionTypes.missing, punchTypes.missing],
  [exceptionTypes.absent, punchTypes.absent],
  [exceptionTypes.leave, punchTypes.leave],
  [exceptionTypes.field, punchTypes.field],
]);

// Some figures are named by numbers: `PersonalStatistics` tells what they mean for an employee, `teamTiles` for a team.
const outside = '7';
const madeUp = '8';
const leave = '9';
const trips = '10';

export const attendanceFigures: Operations = {
  personalAttendStatistics: ({ params, user, firm }) =>
    figuresOf(workDays(colleague(params.employeeId, user, firm), params, firm)),
  kqListForPersonal({ params, user, firm }) {
    const days = workDays(user, params, firm);
    const wanted = punchesOf.get(params.exceptionType);
    // Attendance is no exception and has no punch type of its own, so it lists days instead of
    // punches. Exception types missing from `punchesOf` are passed on as -1.
    const isAll = params.exceptionType === exceptionTypes.attended;
    return {
      ...figuresOf(days),
      dailyDetailList: isAll ? days.map(attendDay) : punchDays(days, wanted ?? -1, user, firm),
    };
  },
  groupAttendStatistics({ params, user, firm }) {
    const each = team(params, user, firm).map((one) => figuresOf(workDays(one, params, firm)));
    // `sum` adds up occurrences and `people` counts the employees who have at least one: if one
    // was late three times and another once, `countLateArrivals` is 4 and `numberLateArrivals` 2.
    const sum = (key: keyof (typeof each)[number]) => each.reduce((all, one) => all + (one[key] ?? 0), 0);
    const people = (key: keyof (typeof each)[number]) => each.filter((one) => one[key]).length;
    // Employees without hours don't pull the average down: 480, 420 and none give 450, not 300.
    // Without any hours the average is 0, which avoids a division by zero.
    const withHours = people('averageWorkingHours');
    // The numbered keys of this answer are not those of the personal figures: figure 7 is given
    // here as occurrences under 1 and as people under 9.
    return {
      checkInNumber: people('actualAttendance'),
      shouldCheckInNumber: people('requiredAttendance'),
      averageWorkingHours: withHours ? Math.round(sum('averageWorkingHours') / withHours) : 0,
      numberLateArrivals: people('beLate'),
      countLateArrivals: sum('beLate'),
      numberLeaveEarly: people('leaveEarly'),
      countLeaveEarly: sum('leaveEarly'),
      numberMissingCard: people('missingCard'),
      countMissingCard: sum('missingCard'),
      numberAbsenteeism: people('absenteeism'),
      countAbsenteeism: sum('absenteeism'),
      1: sum(outside),
      2: people(leave),
      6: people(leave),
      7: people(madeUp),
      9: people(outside),
      10: people(trips),
    };
  },
  kqListForGroup({ params, user, firm }) {
    const staff = team(params, user, firm).map((one) => ({ one, days: workDays(one, params, firm) }));
    // This list keeps employees who never attended, unlike the exception lists below.
    if (params.exceptionType === exceptionTypes.attended) {
      const detailList = staff.map(({ one, days }) => {
        const { actualAttendance, requiredAttendance } = figuresOf(days);
        return { employeeId: one.employeeId, actualAttendance, requiredAttendance };
      });
      return { detailList };
    }
    const wanted = punchesOf.get(params.exceptionType) ?? -1;
    const detailList = staff.flatMap(({ one, days }) => {
      const dailyDetailList = punchDays(days, wanted, one, firm);
      const exceptionLength = dailyDetailList.reduce((all, { workLength }) => all + (workLength ?? 0), 0);
      const { length: exceptionCount } = dailyDetailList;
      // An empty array drops employees without the exception, so `exceptionNumber` below counts
      // just those affected.
      return exceptionCount ? [{ employeeId: one.employeeId, exceptionCount, exceptionLength, dailyDetailList }] : [];
    });
    return {
      exceptionNumber: detailList.length,
      exceptionCount: detailList.reduce((all, one) => all + one.exceptionCount, 0),
      exceptionLength: detailList.reduce((all, one) => all + one.exceptionLength, 0),
      detailList,
    };
  },
};

/** The chosen employees. Without a choice the administrator gets everybody, others their own department. */
function team({ employeeIds, deptIds }: TeamQuery, user: Employee, firm: Firm): Employee[] {
  // An undefined `own` means no limit by department. Chosen departments replace the user's own
  // one, and an empty choice selects nobody.
  const own = user.loginName === 'admin' ? undefined : [user.departmentId];
  const departments = (deptIds ?? own)?.flatMap((id) => subtree(firm, id));
  return firm.employees.filter((one) => {
    // Colleagues of other companies and locked ones stay out even if they are asked for by id.
    if (one.companyId !== user.companyId || one.locked) return false;
    // Chosen employees win over chosen departments, which are then ignored.
    if (employeeIds) return employeeIds.includes(one.employeeId);
    return !departments || departments.includes(one.departmentId);
  });
}
