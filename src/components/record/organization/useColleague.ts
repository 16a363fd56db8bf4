import type { EmployeeRecord } from '@/api/record/organization/employee';
import { useAppInfo } from '@/store/useAppInfo';

/** Who created or changed a record, unless they work for another company: of these nothing is told. */
export function useColleague(employee?: Partial<EmployeeRecord>): Partial<EmployeeRecord> | undefined {
  const companyId = useAppInfo(({ cId }) => cId);
  return employee?.companyId === companyId ? employee : undefined;
}
