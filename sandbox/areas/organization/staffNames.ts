import type { NameRecord } from '@/api/record/names';
import type { Firm } from '../../firm';
import { companyRecords } from './companyRecords';
import { cardOf } from './employeeOperations';

/** Names of employees, departments and companies. */
export function staffNames(id: string, firm: Firm): NameRecord | undefined {
  if (id.startsWith('EP')) {
    const employee = firm.employees.find((one) => one.employeeId === id);
    return employee && cardOf(employee, firm);
  }
  const found =
    firm.departments.find((one) => one.departmentId === id) ??
    firm.companies.find((one) => one.companyId === id) ??
    companyRecords(firm).find((one) => one.companyId === id);
  return found && { name: found.name };
}
