import { useState } from 'react';
import type { InnerQuery, PromotionQuery } from '@/api/record/marketing/promotion';
import type { FilterDefinition, TreeOption } from '@/components/filter/FilterDefinition';
import { useListFilter } from '@/components/filter/useListFilter';
import type { ListParams } from '@/components/list/pageQuery';
import { useRecord } from '@/components/record/useRecord';
import { useNewDay } from '@/components/ui/time/useNewDay';
import { dayText, domainTree, lastDays, upToToday } from './promotionFilters';

type PromotionList = 'planList' | 'unitList' | 'keywordList' | 'ideaList';

type Trees = Record<string, readonly TreeOption[] | undefined>;

interface PromotionFilterOptions {
  /** The plan or unit whose own list it is; filters can't change it, and the one for domains is hidden. */
  parent?: Pick<InnerQuery, 'planId' | 'unitId'>;
  /** The period is chosen on a calendar, and stays. Without it, it is a number of days, and moves on at midnight. */
  calendar?: boolean;
  /** The options of filters that are trees, by the filter's key. */
  trees?: Trees;
}

const newest = [{ asc: false, column: '`create_time`' }];

/** Filters and parameters for a list; at first it shows today's figures, the newest row on top. */
export function usePromotionFilter<Name extends PromotionList, Values extends object>(
  filters: FilterDefinition<Name, Values>,
  { parent, calendar, trees }: PromotionFilterOptions = {},
) {
  const accounts = useRecord({ fetchName: parent ? undefined : 'getDomainAccount' });
  const initValue = { date: calendar ? [dayText(), dayText()] : [1] } as Values;
  const { params: first, bar } = useListFilter(filters, {
    hiddenCity: true,
    fixed: parent as ListParams<Name>,
    init: { formatValue: { orders: newest, ...lastDays() } as ListParams<Name>, initValue },
  });
  const [params, setParams] = useState(first as PromotionQuery);

  useNewDay(() => {
    if (!calendar) setParams(upToToday);
  });

  const options: Trees = { domain: domainTree(accounts.data), ...trees };
  const items = bar.config?.filter(({ key }) => !parent || key !== 'domain');
  return {
    params: params as ListParams<Name>,
    search: (fuzzy: string) => setParams(({ fuzzy: _, ...others }) => (fuzzy ? { ...others, fuzzy } : others)),
    bar: {
      ...bar,
      date: calendar,
      config: items?.map((item) => ('tree' in item ? { ...item, options: options[item.key] } : item)),
      changeValue: (formatted: object) =>
        setParams(({ fuzzy }) => ({ ...formatted, ...parent, ...(fuzzy && { fuzzy }) })),
    },
  };
}
