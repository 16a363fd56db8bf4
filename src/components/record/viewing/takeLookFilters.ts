/*
 * Defines the filters for the list of viewings and turns what was chosen into query parameters.
 * The options for the trade type come from the chips' labels, and those for the two states from
 * dictionaries. `formatFilter` resolves people twice through `chosen`, once for the viewing's own
 * colleagues and once for those who came along.
 */
import { approvalDictionary, lookStatusDictionary } from '@/api/record/viewing/takeLook';
import { among } from '@/components/filter/definitionParts';
import type { BarValues, DeptChoice, FilterDefinition, OptionId } from '@/components/filter/FilterDefinition';
import { endOfDay, joined, startOfDay } from '@/components/filter/filterQuery';
import { trades } from './ViewingTags';

export interface TakeLookValues extends BarValues {
  fuzzy?: string;
  tradeType?: OptionId[];
  lookStatus?: OptionId[];
  approvalStatus?: OptionId[];
  /** Who came along. */
  keep?: DeptChoice;
}

/** Chosen colleagues win over their department. */
function chosen({ employees, departmentId }: DeptChoice) {
  // The ids become one text, so EP1 and EP2 are sent as "EP1,EP2". Null or missing `employees`
  // skip the mapping.
  const employeeId = joined(employees?.map((one) => one.employeeId));
  // At most one of the two is set: with "EP1,EP2" the department becomes undefined, and without
  // colleagues DP1 is passed on.
  return { employeeId, departmentId: (!employeeId && departmentId) || undefined };
}

export const takeLookFilters: FilterDefinition<'takeLookList', TakeLookValues> = {
  filter: [
    {
      label: '类型',
      key: 'tradeType',
      multiple: true,
      ...among(...Object.entries(trades)),
    },
    { label: '带看', key: 'lookStatus', multiple: true, kvKey: lookStatusDictionary },
    { label: '审批', key: 'approvalStatus', multiple: true, kvKey: approvalDictionary },
    { label: '陪看人', key: 'keep', type: 'dept' },
  ],
  // `viewer` collects the values not named here, among them the `employees` and `departmentId`
  // that `chosen` reads.
  formatFilter({ fuzzy, date, keep, tradeType, lookStatus, approvalStatus, ...viewer }) {
    // The fields are renamed one by one below, as spreading this result would overwrite the
    // viewer's own `employeeId` and `departmentId`.
    const companions = chosen(keep ?? {});
    return {
      fuzzy: fuzzy || undefined,
      ...chosen(viewer),
      keepEmployeeId: companions.employeeId,
      keepDepartmentId: companions.departmentId,
      startTime: date && startOfDay(date[0]),
      endTime: date && endOfDay(date[1]),
      tradeType: joined(tradeType),
      lookStatus: joined(lookStatus),
      approvalStatus: joined(approvalStatus),
    };
  },
};
