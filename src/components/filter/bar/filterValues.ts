import type { FilterGroup, GroupEntry, MoreItem } from '../FilterDefinition';

/** What is chosen, by the key of the filter. */
export type Values = Readonly<Record<string, unknown>>;

const isGiven = (value: unknown) =>
  value !== undefined && value !== null && value !== '' && !(Array.isArray(value) && !value.length);

/** The values that restrict anything. */
export const chosenOf = (values: Values): Record<string, unknown> =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => isGiven(value)));

/**
 * The further filters that count as the bar's own. A function, since the compiler would take the name `useValueKeys` in
 * a component for a hook.
 */
export const ownKeysOf = (item: MoreItem): readonly string[] => item.useValueKeys ?? [];

/** Where the choice of a group's entry is kept. */
export const keyOf = ({ key, data }: FilterGroup, entry: GroupEntry): string =>
  entry.type === 'date' && data.length > 1 ? `${key}Date` : key;
