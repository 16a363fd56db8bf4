import dayjs from 'dayjs';
import { useState } from 'react';
import { copyOf } from '@/api/value/copyOf';
import type { SavedFilter } from '@/store/section/filterInfo';
import type { State } from '@/store/section/sections';
import { cityOfToday } from '@/store/section/tempCity';
import { store } from '@/store/store';
import type { FilterState } from './FilterDefinition';

export interface FilterStart<Params extends object, Values extends object> {
  /** What is chosen on the first visit of a day. */
  init?: Partial<FilterState<Params, Values>>;
  /** Starts from `init` whatever was chosen today. */
  impose?: boolean;
  /** Starts without a city. */
  hiddenCity?: boolean;
  /** Whether what was chosen today can still be shown. */
  fits?(saved: SavedFilter): boolean;
}

/** What a list is filtered by when it opens: what the employee chose in that kind of list today, or else its `init`. */
export function useFilterState<Params extends object, Values extends object>(
  type: string | undefined,
  options: FilterStart<Params, Values> = {},
): FilterState<Params, Values> {
  const [state] = useState(() => filterState(store.getState(), type, options) as FilterState<Params, Values>);
  return state;
}

type Loose = FilterState<Record<string, unknown>, Record<string, unknown>>;

export function filterState(state: State, type: string | undefined, options: FilterStart<object, object>): Loose {
  const { filterInfo, loginInfo } = state;
  const init = options.init as Partial<Loose> | undefined;
  const imposed = options.impose ? init : undefined;
  const today = dayjs().format('YYYY-MM-DD');
  const saved = filterInfo[`${loginInfo?.userInfo.employeeId}_${type}`];
  const isUsable = saved?.date === today && (options.fits?.(saved) ?? true);
  const from = imposed ?? (isUsable ? saved : init);

  // An area or business circle holds for one list; the city follows the employee through the day.
  const { cityCode, areaCode, businessCode, ...formatValue } = copyOf(from?.formatValue ?? {});
  const { codes: _, ...originValue } = copyOf(from?.originValue ?? {});
  const { codes: __, ...initValue } = copyOf(from?.initValue ?? {});
  const initOtherValue = copyOf(from?.initOtherValue ?? null);
  const city = imposed?.formatValue?.cityCode || cityOfToday(state);
  if (options.hiddenCity || !city) return { formatValue, originValue, initValue, initOtherValue };
  const codes = String(city);
  return {
    formatValue: { ...formatValue, cityCode: city },
    originValue: { ...originValue, codes },
    initValue: { ...initValue, codes },
    initOtherValue,
  };
}
