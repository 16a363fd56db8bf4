import type { BuildingRecord } from '@/api/record/community/building';
import type { EmployeeRecord } from '@/api/record/organization/employee';

/** An employee who looks after a building; of some nothing but the id is known. */
export type Principal = Partial<EmployeeRecord> & Pick<EmployeeRecord, 'employeeId'>;

export function principalsOf({ manager, managerInfo }: BuildingRecord): Principal[] {
  const known = [managerInfo ?? []].flat();
  const ids = manager ? manager.split('|') : [];
  return ids.map((employeeId) => ({ ...known.find((one) => one.employeeId === employeeId), employeeId }));
}
