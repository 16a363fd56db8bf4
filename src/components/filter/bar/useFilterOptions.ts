import { none } from '../definitionParts';
import type { FilterOption } from '../FilterDefinition';
import { useKvOptions } from '../kvOptions';

interface FilterSource {
  options?: readonly FilterOption[];
  kvKey?: string;
}

/** The options of a filter; nothing while those of a dictionary are on their way. */
export function useFilterOptions({ options = [], kvKey }: FilterSource): readonly FilterOption[] | undefined {
  const entries = useKvOptions(kvKey);
  if (!kvKey) return options;
  return entries && (entries.length ? [none, ...entries] : []);
}
