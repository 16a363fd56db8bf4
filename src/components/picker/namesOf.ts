import type { OptionItem } from '@/api/record/option';

/** The names of chosen options, in the order of the options and not of the choice. */
export const namesOf = (options: readonly OptionItem[], chosen: string | number = ''): string => {
  const ids = String(chosen).split('|');
  return options.flatMap(({ id, name }) => (ids.includes(id) ? name : [])).join('、');
};
