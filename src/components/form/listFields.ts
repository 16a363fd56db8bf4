import { toPlaceValue } from '@/components/picker/city/place';
import type { AnyFieldRow, AnyRow } from './schema';

/**
 * Says how to merge changes to the fields that hold several things, each of which can be added and removed by itself.
 * `true` stands for a text joined by "|". A list of records names the field that tells them apart, or a function that
 * does; `backendId` names one that new records get from the backend. `false` stands for a list that is one value, like
 * the two ends of a range.
 */
export type Lists<Values> = { readonly [Field in keyof Values]?: ItemName };

type ItemName = boolean | string | ((item: never) => string) | { backendId: string };

/** The fields of a form that hold several things. */
export function listFields<Values>(rows: readonly AnyRow[]): Lists<Values> {
  const lists = fieldsOf(rows).flatMap((row): [string | number, ItemName][] => {
    if (row.type === 'cardRangeInput' || row.type === 'cardDate') return [[row.key, false]];
    if (row.type === 'cardCity') return 'multiple' in row && row.multiple ? [[row.key, toPlaceValue]] : [];
    if (row.type === 'multipleText' || ('multiple' in row && row.multiple)) return [[row.key, true]];
    if (row.type === 'cardUpLoad' && 'mode' in row && row.mode === 'list') return [[row.key, 'uri']];
    return row.type === 'cardHouse' ? [[row.key, 'newHouseNo']] : [];
  });
  return Object.fromEntries(lists) as Lists<Values>;
}

/** The rows that hold a value, those of groups too. */
export const fieldsOf = (rows: readonly AnyRow[]) =>
  rows.flatMap((row) => (row.type === 'cardGroup' ? row.items : row)) as AnyFieldRow[];
