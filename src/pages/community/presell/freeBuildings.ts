import type { OptionItem } from '@/api/record/option';

/** The buildings that a certificate can cover: none has two. `taken` are those that have one, its own included. */
export function freeBuildings(
  buildings: readonly OptionItem[],
  taken: readonly string[],
  own = '',
): readonly OptionItem[] {
  const mine = own.split('|');
  const elsewhere = taken.filter((id) => !mine.includes(id));
  return buildings.filter(
    // Two buildings can have the same name, which is all that certificates know of them.
    ({ id }, at) => !elsewhere.includes(id) && buildings.findIndex((one) => one.id === id) === at,
  );
}
