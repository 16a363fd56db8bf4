import type { BillQuery } from '@/api/record/resource/bills';
import { accountTypes } from '@/api/record/resource/payment';
import { customTime, rangeOf, type StatTime } from '@/components/filter/statistics/datePresets';

/** The backend's `timeKey` for days that the user has chosen. */
const customKey = 'custom';

/** Stands for a missing name: a query with an empty one counts as the user's own account. */
const unnamed = '—';

interface Viewer {
  isSolo?: boolean;
  eId?: string;
  cId?: string;
}

/** The account that the screen is opened for: a named one, or the user's own. */
export function firstQuery(asked: ReactNavigation.RootParamList['Bill'], { isSolo, eId, cId }: Viewer): BillQuery {
  if (asked && 'employeeId' in asked)
    return {
      accountType: accountTypes.personal,
      accountRelatedId: asked.employeeId,
      employeeName: asked.name || unnamed,
    };
  const companyId = asked?.companyId ?? cId;
  if (isSolo && !asked?.companyId) return { accountType: accountTypes.personal, accountRelatedId: eId, companyId };
  return {
    accountType: accountTypes.company,
    accountRelatedId: companyId,
    companyId,
    companyName: asked && (asked.name || unnamed),
  };
}

/** Changes the query to another company, without the employees who were chosen in the last one. */
export const ofCompany = (companyId: string, companyName: string): Partial<BillQuery> => ({
  companyId,
  companyName: companyName || unnamed,
  accountRelatedId: companyId,
  createId: undefined,
  departmentIdList: undefined,
});

/** The part of the query that limits the time; without `time` it lifts the limit. */
export function inTime(time?: StatTime): Partial<BillQuery> {
  if (!time) return { timeKey: 'none', startDatetime: undefined, endDatetime: undefined };
  const { startTime: startDatetime, endTime: endDatetime } = rangeOf(time);
  return { timeKey: time.id === customTime ? customKey : time.id, startDatetime, endDatetime };
}

/** The time that a query names. */
export function timeOf({ timeKey, startDatetime = '', endDatetime = '' }: BillQuery): StatTime | undefined {
  if (!timeKey || timeKey === 'none') return;
  if (timeKey !== customKey) return { id: timeKey };
  return { id: customTime, days: [startDatetime.slice(0, 10), endDatetime.slice(0, 10)] };
}
