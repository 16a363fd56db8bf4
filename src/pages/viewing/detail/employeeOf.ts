import type { EmployeeInfo } from '@/api/record/customer/customer';
import type { Names } from '@/api/record/names';
import { portraitOf } from '@/api/value/toUri';

/** An employee whom only a viewing's JSON texts name by id, from the names that came with it. */
export function employeeOf(names: Names, id = ''): EmployeeInfo {
  const known = names[id];
  return { ...known, photo: portraitOf(known?.photo, known?.gender) };
}
