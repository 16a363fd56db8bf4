import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import type { TeamQuery } from '@/api/record/attendance/attendanceFigures';
import type { Scope } from '@/components/filter/single/ScopeFilter';

/** Asks for the chosen employees, else for the department, else leaves the choice to the backend. */
export function teamQuery({ startTime, endTime }: AttendancePeriod, scope?: Scope): TeamQuery {
  const query = { startTime, endTime };
  if (scope?.employees.length) return { ...query, employeeIds: scope.employees.map(({ employeeId }) => employeeId) };
  return scope?.departmentId ? { ...query, deptIds: [scope.departmentId] } : query;
}
