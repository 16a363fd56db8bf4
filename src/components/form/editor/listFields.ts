/*
 * Works out from a form's rows which fields hold several things and by what their items are told
 * apart, for the merging in `laidOver`.
 */
import type { AnyFieldRow, AnyRow, FormFieldSchema } from '../schema';
import type { Lists } from './laidOver';

export type Rows<Values> =
  readonly FormFieldSchema<Values>[] | ((values: Partial<Values>) => readonly FormFieldSchema<Values>[]);

/** The fields of a form that hold several things. */
export function listFields<Values>(forms: Rows<Values>, values: Partial<Values>): Lists<Values> {
  const rows = (typeof forms === 'function' ? forms(values) : forms) as readonly AnyRow[];
  const fields = rows.flatMap((row) => (row.type === 'cardGroup' ? row.items : row)) as AnyFieldRow[];
  // `true` names no property, so `mergedItems` tells plain items apart by their text; a string is
  // the property that identifies a record.
  const lists = fields.flatMap((row) => {
    if (row.type === 'multipleText' || ('multiple' in row && row.multiple)) return [[row.key, true]];
    if (row.type === 'cardUpLoad' && 'mode' in row && row.mode === 'list') return [[row.key, 'uri']];
    return row.type === 'cardHouse' ? [[row.key, 'newHouseNo']] : [];
  });
  return Object.fromEntries(lists);
}
