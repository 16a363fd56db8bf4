import type { EmployeeRecord } from '@/api/record/organization/employee';
import { useAppInfo } from '@/store/useAppInfo';

/** Who created or changed a record; undefined for employees of other companies, who stay unnamed. */
export function useColleague(employee?: Partial<EmployeeRecord>): Partial<EmployeeRecord> | undefined {
  const companyId = useAppInfo(({ cId }) => cId);
  return employee?.companyId === companyId ? employee : undefined;
}
