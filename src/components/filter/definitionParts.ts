import type { FilterGroup, FilterOption, OptionId } from './FilterDefinition';

/** The choice of no restriction. */
export const none: FilterOption = { id: 'none', name: '不限' };

/** Fixed options after "不限": `{ label: '客户', key: 'attributeId', ...among([1, '私客'], [2, '公客']) }`. */
export const among = (...options: [id: OptionId, name: string][]) => ({
  options: [none, ...options.map(([id, name]) => ({ id, name }))],
});

type Choice = ReturnType<typeof among> | { kvKey: string };

/** Groups of further filters: one of some options, several of them, a range of days. */
export const one = <Key extends string>(label: string, key: Key, choice: Choice): FilterGroup<Key> => ({
  label,
  key,
  data: [{ type: 'options', ...choice }],
});
export const several = <Key extends string>(label: string, key: Key, choice: Choice): FilterGroup<Key> => ({
  label,
  key,
  data: [{ type: 'options', multiple: true, ...choice }],
});
export const days = <Key extends string>(label: string, key: Key): FilterGroup<Key> => ({
  label,
  key,
  data: [{ type: 'date' }],
});
