import type { EmployeeInfo } from '@/api/record/customer/customer';
import type { Names } from '@/api/record/names';
import { portraitOf } from '@/api/value/toUri';

/** What came with a viewing about somebody whom only its JSON texts name. */
export function employeeOf(names: Names, id = ''): EmployeeInfo {
  const known = names[id];
  return { ...known, photo: portraitOf(known?.photo, known?.gender) };
}
