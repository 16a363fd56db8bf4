import type { OptionItem } from '@/api/record/option';

/**
 * The buildings that a certificate can cover, as none can have two. `taken` have a certificate, those of this one
 * (`own`) included.
 */
export function freeBuildings(
  buildings: readonly OptionItem[],
  taken: readonly string[],
  own = '',
): readonly OptionItem[] {
  const mine = own.split('|');
  const elsewhere = taken.filter((id) => !mine.includes(id));
  return buildings.filter(
    // Certificates know buildings by name only, so two buildings of the same name are offered as one.
    ({ id }, at) => !elsewhere.includes(id) && buildings.findIndex((one) => one.id === id) === at,
  );
}
