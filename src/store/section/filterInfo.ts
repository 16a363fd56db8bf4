import type { UnknownAction } from 'redux';
import { action } from './action';
import { logout } from './loginInfo';

type Values = Record<string, unknown>;

/** What was chosen in a filter bar; it holds only on the day of `date`. */
export interface SavedFilter {
  /** "YYYY-MM-DD" */
  date: string;
  formatValue: Values;
  originValue: Values;
  initValue: Values;
  initOtherValue: Values | null;
}

/** Key: employee id, underscore, kind of list. */
type FilterInfo = Record<string, SavedFilter | undefined>;

/** What was searched for: a customer's name or number, or a community. */
const searched = ['fuzzySearch', 'fuzzy', 'fuzzyObj', 'residentialQuarterNo'];

const withoutSearch = (values: Values): Values =>
  Object.fromEntries(Object.entries(values).filter(([key]) => !searched.includes(key)));

const signedOut = (saved: SavedFilter): SavedFilter => ({
  date: saved.date,
  formatValue: withoutSearch(saved.formatValue),
  originValue: withoutSearch(saved.originValue),
  initValue: withoutSearch(saved.initValue),
  initOtherValue: saved.initOtherValue,
});

export const setInfo = action<FilterInfo>('filterInfo/setInfo');

export function filterInfoReducer(state: FilterInfo = {}, change: UnknownAction): FilterInfo {
  if (setInfo.match(change)) return { ...state, ...change.payload };
  if (!logout.match(change)) return state;
  return Object.fromEntries(Object.entries(state).map(([list, saved]) => [list, saved && signedOut(saved)]));
}
