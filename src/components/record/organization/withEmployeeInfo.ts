import type { EmployeeRecord } from '@/api/record/organization/employee';

/** `employeeIdInfo`, which came with the answer's names, replaces what the row itself says of the employee. */
export function withEmployeeInfo(row: EmployeeRecord) {
  Object.assign(row, row.employeeIdInfo);
  delete row.employeeIdInfo;
}
