/*
 * Builds a table of checks by key from the definitions of the filters, then runs the saved values
 * through it. Only the shape is checked, not whether an id is still among the options.
 */
import type { SavedFilter } from '@/store/section/filterInfo';
import { keyOf } from './bar/filterValues';
import type { FilterGroup, FilterItem } from './FilterDefinition';

interface Filters {
  filter?: readonly FilterItem[];
  extraFilter?: readonly FilterItem[];
  filterTypes?: readonly { filter?: readonly FilterItem[] }[];
  other?: readonly FilterGroup[];
}

type Check = (value: unknown) => boolean;

const isMissing: Check = (value) => value === undefined || value === null;
const isText: Check = (value) => typeof value === 'string';
/**
 * Null and arrays have to be ruled out by hand, since `typeof` calls them objects too.
 */
const isRecord: Check = (value) => typeof value === 'object' && value !== null && !Array.isArray(value);
const isIds: Check = (value) => Array.isArray(value) && value.every((id) => isText(id) || typeof id === 'number');
const isRecords: Check = (value) => Array.isArray(value) && value.every(isRecord);
const isDays: Check = (value) => Array.isArray(value) && value.length === 2 && value.every(isText);

/** What every bar keeps. */
const ofEveryBar: Record<string, Check> = {
  codes: isText,
  departmentId: isText,
  employees: isRecords,
  date: isDays,
  sort: isIds,
  type: isIds,
};

/**
 * Follows how the bar keeps its choices: an object for departments, a list of objects for a tree,
 * otherwise a list of ids.
 */
function checkOf(item: FilterItem): Check {
  if ('type' in item) return isRecord;
  return 'tree' in item ? isRecords : isIds;
}

/**
 * Whether saved filter values still fit the list's filters. The app may have been updated since, and a filter that now
 * keeps something else would break the bar for the rest of the day.
 */
export function fitsFilters(saved: SavedFilter, { filter = [], extraFilter = [], ...more }: Filters): boolean {
  const { filterTypes = [], other = [] } = more;
  // Takes in the items of every kind of list, not just the chosen one.
  const items = [...filter, ...extraFilter, ...filterTypes.flatMap((kind) => kind.filter ?? [])];
  const groups = [...other, ...items.flatMap((item) => ('children' in item ? item.children : []))];
  // Later entries replace earlier ones with the same key. A group `time` with options and a date
  // gives `time` a check for ids and `timeDate` one for days.
  const checks = {
    ...ofEveryBar,
    ...Object.fromEntries(items.map((item) => [item.key, checkOf(item)])),
    ...Object.fromEntries(
      groups.flatMap((group) =>
        group.data.map((entry) => [keyOf(group, entry), entry.type === 'date' ? isDays : isIds]),
      ),
    ),
  };
  // A key without a check passes, but a single value of the wrong shape rejects everything saved.
  const fits = (values: unknown) =>
    isMissing(values) ||
    (isRecord(values) &&
      Object.entries(Object(values)).every(([key, value]) => isMissing(value) || (checks[key]?.(value) ?? true)));
  // `formatValue` holds the list's parameters, whose keys needn't be those of the filters, so
  // being an object is enough.
  const { formatValue, originValue, initValue, initOtherValue } = saved;
  return (isMissing(formatValue) || isRecord(formatValue)) && [originValue, initValue, initOtherValue].every(fits);
}
