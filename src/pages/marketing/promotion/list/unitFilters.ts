/*
 * Defines the unit list's filters and turns their values into query fields. The period is a number
 * of days up to today, and the place is sent level by level rather than as its deepest code alone.
 */
import { among } from '@/components/filter/definitionParts';
import type { FilterDefinition, OptionId, TreeOption } from '@/components/filter/FilterDefinition';
import { figureOrder, figureSorts, idAt, lastDays, planPath, recentDays, stateOptions } from './promotionFilters';

interface UnitValues {
  domain?: TreeOption[];
  houseType?: OptionId[];
  status?: OptionId[];
  city?: TreeOption[];
  date?: OptionId[];
  sort?: OptionId[];
}

export const unitFilters: FilterDefinition<'unitList', UnitValues> = {
  filter: [
    { label: '域名', key: 'domain', tree: true },
    { label: '类型', key: 'houseType', ...among([1, '新房'], [2, '小区'], [3, '二手房'], [4, '租房']) },
    { label: '状态', key: 'status', options: stateOptions },
    { label: '楼盘区域', key: 'city', tree: true },
    { label: '日期', key: 'date', options: recentDays },
  ],
  sort: figureSorts,
  // Choosing 320500 and then 320571 fills `cityCode` and `areaCode` and leaves `businessCode`
  // undefined. `toString` sends the numeric house type 2 as "2".
  formatFilter: ({ domain, houseType, status, city, date, sort }) => ({
    ...lastDays(date?.[0]),
    ...planPath(domain),
    houseType: houseType?.[0]?.toString(),
    status: status?.[0]?.toString(),
    cityCode: idAt(city, 0),
    areaCode: idAt(city, 1),
    businessCode: idAt(city, 2),
    ...figureOrder(sort),
  }),
};
