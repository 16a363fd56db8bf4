import type { ReminderQuery } from '@/api/record/follow/reminder';
import { endOfDay, startOfDay } from '@/components/filter/filterQuery';
import type { Scope } from '@/components/filter/single/ScopeFilter';

export interface RemindFilter {
  /** The calendar's day: YYYY-MM-DD; today unless one was chosen. */
  time?: string;
  /** Lists only the reminders of that day. */
  correctTime?: boolean;
  /** Ids joined by "|"; missing for all. */
  status?: string;
  org?: Scope;
}

export const startFilter: RemindFilter = { status: '0|1' };

export function remindQuery({ time, correctTime, status, org }: RemindFilter): ReminderQuery {
  const query: ReminderQuery = { orders: [{ asc: false, column: 'remind_time' }] };
  if (correctTime && time) Object.assign(query, { startTime: startOfDay(time), endTime: endOfDay(time) });
  if (status) query.remindStatusList = status.split('|').map(Number);
  if (org?.employees.length) query.remindEmployeeId = org.employees.map(({ employeeId }) => employeeId).join('|');
  else if (org?.departmentId) query.departmentId = org.departmentId;
  return query;
}
