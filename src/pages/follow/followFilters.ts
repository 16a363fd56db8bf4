/*
 * Defines the filters of the customer follow-up list: the choices offered, the values it starts
 * with, and how the chosen values become query parameters. The option ids are shared by the
 * choices and by formatFilter, so both have to change together.
 */
import { followTagFilter, followTypeFilter } from '@/api/followConfig';
import { among } from '@/components/filter/definitionParts';
import type { BarValues, FilterDefinition, OptionId } from '@/components/filter/FilterDefinition';
import { joined, timeRange } from '@/components/filter/filterQuery';

interface FollowValues extends BarValues {
  fuzzySearch?: string;
  followUpType?: OptionId[];
  followUpMode?: OptionId[];
  condition?: OptionId[];
}

/**
 * The follow-up type that is selected at the start. It equals withSms, but the two don't clash, as
 * they belong to different filters.
 */
const ordinary = 1;
const withSms = 1;
const withRecording = 3;
/** The backend can't filter by this yet. */
const shared = 2;

/**
 * Turns rows with an id and a name into the pairs that among takes as separate arguments.
 */
const choices = (rows: readonly { id: OptionId; name: string }[]) =>
  among(...rows.map(({ id, name }): [OptionId, string] => [id, name]));

export const followFilters: FilterDefinition<'customerFollowList', FollowValues> = {
  filter: [
    { label: '跟进类型', key: 'followUpType', multiple: true, ...choices(followTypeFilter) },
    { label: '跟进模式', key: 'followUpMode', multiple: true, ...choices(followTagFilter) },
    {
      label: '条件',
      key: 'condition',
      multiple: true,
      ...among([withRecording, '有录音'], [withSms, '有短信'], [shared, '共享跟进']),
    },
  ],
  init: {
    formatValue: { followUpType: String(ordinary) },
    initValue: { followUpType: [ordinary] },
    originValue: { followUpType: [ordinary] },
  },
  // The conditions aren't sent as ids but become flags: [3, 1] sets both hasRecording and hasSms
  // to 1, and a flag not chosen stays undefined. A list of employees takes the place of the
  // department, even when that list is empty.
  formatFilter: ({ fuzzySearch, followUpType, followUpMode, condition, employees, departmentId, date }) => ({
    fuzzySearch,
    createTime: timeRange(date),
    followUpType: joined(followUpType, ','),
    followUpMode: joined(followUpMode, ','),
    ...(employees
      ? {
          followUpEmployee: joined(
            employees.map((one) => one.employeeId),
            ',',
          ),
        }
      : { departmentId }),
    hasSms: condition?.includes(withSms) ? 1 : undefined,
    hasRecording: condition?.includes(withRecording) ? 1 : undefined,
  }),
};
