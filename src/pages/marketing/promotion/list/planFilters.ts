/*
 * Defines the plan list's filters and turns their values into query fields, with the period taken
 * from a calendar range.
 */
import type { BarValues, FilterDefinition, OptionId, TreeOption } from '@/components/filter/FilterDefinition';
import { daysSpan, figureOrder, figureSorts, idAt, planPath, stateOptions } from './promotionFilters';

interface PlanValues extends BarValues {
  domain?: TreeOption[];
  status?: OptionId[];
  city?: TreeOption[];
}

export const planFilters: FilterDefinition<'planList', PlanValues> = {
  filter: [
    { label: '域名', key: 'domain', tree: true },
    { label: '状态', key: 'status', options: stateOptions },
    { label: '投放地域', key: 'city', tree: true },
  ],
  sort: figureSorts,
  // Depth -1 sends the deepest region chosen: a path of 19000 and 19059 gives "19059" alone.
  formatFilter: ({ date, domain, status, city, sort }) => ({
    ...daysSpan(date),
    ...planPath(domain),
    status: status?.[0]?.toString(),
    regionTarget: idAt(city, -1),
    ...figureOrder(sort),
  }),
};
