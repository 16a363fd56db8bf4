/*
 * Defines the filter bar for both kinds of call tasks and turns the chosen values into list
 * parameters. `init` preselects the robot calls, and `formatFilter` reads the chosen kind first,
 * because the name of the status parameter depends on it. Sort ids are looked up in `orders`.
 */
import { among } from '@/components/filter/definitionParts';
import type { BarValues, FilterDefinition, OptionId } from '@/components/filter/FilterDefinition';
import { endOfDay, joined, startOfDay } from '@/components/filter/filterQuery';

interface CallTaskValues extends BarValues {
  fuzzySearch?: string;
  status?: OptionId[];
}

/**
 * Both the option's id and the `type` that is sent; every other or missing choice is sent as `gp`.
 */
const robots = 'ai';

/** The backend sorts by database columns, and the share of answered calls has none. */
const orders: Record<string, { asc: boolean; column: string }[] | undefined> = {
  'createTime:asc': [{ asc: true, column: '`create_time`' }],
  'createTime:desc': [{ asc: false, column: '`create_time`' }],
};

/** The filters of both kinds of tasks; one kind is always chosen. */
export const callTaskFilters: FilterDefinition<'AITaskList' | 'DIDTaskList', CallTaskValues> = {
  filter: [
    {
      label: '类型',
      key: 'type',
      options: [
        { id: robots, name: '智慧AI' },
        { id: 'gp', name: '群呼' },
      ],
    },
    { label: '状态', key: 'status', ...among(['1', '进行中'], ['4', '已完成'], ['2', '任务暂停']) },
  ],
  sort: [
    { id: 'none', name: '默认排序' },
    { id: 'createTime:asc', name: '创建日期正序' },
    { id: 'createTime:desc', name: '创建日期倒序' },
    { id: 'call:desc', name: '接通率从高到低', notYet: true },
    { id: 'call:asc', name: '接通率从低到高', notYet: true },
  ],
  init: {
    formatValue: { type: robots },
    initValue: { type: [robots] },
    originValue: { type: [robots] },
  },
  // Chosen employees replace the department rather than narrowing it. Only the first status is
  // sent: `['4']` becomes `status: '4'` for robot calls and `taskStatus: '4'` for group calls. A
  // sort without an entry in `orders`, such as `none`, leaves `orders` undefined.
  formatFilter({ type, fuzzySearch, status, employees, departmentId, date, sort }) {
    const isAi = type?.[0] === robots;
    return {
      type: isAi ? robots : 'gp',
      fuzzySearch,
      ...(employees?.length ? { employeeId: joined(employees.map((one) => one.employeeId)) } : { departmentId }),
      startTime: date && startOfDay(date[0]),
      endTime: date && endOfDay(date[1]),
      [isAi ? 'status' : 'taskStatus']: status?.[0],
      orders: orders[sort?.[0] ?? ''],
    };
  },
};
