import type { EmployeeRecord } from '@/api/record/organization/employee';

/** What the answer's dictionary tells about an employee holds over what the row says. */
export function withEmployeeInfo(row: EmployeeRecord) {
  Object.assign(row, row.employeeIdInfo);
  delete row.employeeIdInfo;
}
