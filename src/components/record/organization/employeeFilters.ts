/*
 * Defines the filters of the employee list and turns the chosen values into its query. The list
 * starts with those still employed, which `init` states twice: as the filter's value and as the
 * query that `formatFilter` makes of it. The two have to be changed together.
 */
import { among } from '@/components/filter/definitionParts';
import type { BarValues, FilterDefinition, OptionId } from '@/components/filter/FilterDefinition';
import { endOfDay, joined, startOfDay } from '@/components/filter/filterQuery';
import { dictionary } from '@/components/record/dictionary';

interface EmployeeValues extends BarValues {
  fuzzySearch?: string;
  jobLevel?: OptionId[];
  userStatus?: OptionId[];
}

/** Everybody but those who have left. */
const employed = 'notDimission';

export const employeeFilters: FilterDefinition<'employeeList', EmployeeValues> = {
  filter: [
    { label: '职务等级', key: 'jobLevel', multiple: true, kvKey: dictionary.jobLevel },
    {
      label: '员工状态',
      key: 'userStatus',
      ...among(
        [employed, '在职'],
        ['KV601790603813978112715', '正式'],
        ['KV601790622830952448889', '实习'],
        ['KV601790623560761344426', '试用'],
        ['KV60179062373692211238', '离职'],
      ),
    },
  ],
  init: {
    formatValue: { dimissionFlag: true },
    initValue: { userStatus: [employed] },
    originValue: { userStatus: [employed] },
  },
  // Chosen employees take the place of their department: with both set, only `employeeId` is sent.
  // Dates cover whole days, so 2026-03-01 to 2026-03-02 runs from 00:00:00 on the first to
  // 23:59:59 on the second.
  formatFilter({ fuzzySearch, jobLevel, userStatus, employees, departmentId, date }) {
    // 'notDimission' is no status id, so it is sent as `dimissionFlag`; a real id goes out as
    // `userStatus`.
    const status = userStatus?.[0];
    return {
      fuzzySearch,
      jobLevel: joined(jobLevel),
      ...(status === employed ? { dimissionFlag: true } : { userStatus: joined(userStatus) }),
      ...(employees ? { employeeId: joined(employees.map((one) => one.employeeId)) } : { deptId: departmentId }),
      startTime: date && startOfDay(date[0]),
      endTime: date && endOfDay(date[1]),
    };
  },
};
