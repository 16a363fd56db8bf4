import type { NameRecord, Names } from './record/names';
import { portraitOf } from './value/toUri';

type Row = Record<string, unknown>;
const isRow = (value: unknown): value is Row => typeof value === 'object' && value !== null;
const listed = (value: unknown): Row[] | undefined =>
  Array.isArray(value) && value.length ? value.filter(isRow) : undefined;

/** Employees, new houses, communities, listings and customers come with a record, all else with a name only. */
const hasRecord = /^(EP|BNH|RD|SH|KY)/;

/**
 * Gives each record, for every listed field that holds an identifier (or several joined by "|"), a
 * field with the suffix `Name` and, where the identifier has a record, one with the suffix `Info`.
 */
export function enrich(payload: unknown, names: Names, keys: readonly string[]) {
  if (!isRow(payload)) return;
  const rows = listed(payload.records) ?? listed(payload) ?? listed(payload.data) ?? [payload];
  for (const row of rows) {
    for (const key of keys) {
      const [field = '', ...inner] = key.split('|');
      const nested = row[field];
      if (!inner.length) name(row, field, names);
      else if (isRow(nested))
        for (const one of listed(nested) ?? [nested]) for (const part of inner) name(one, part, names);
    }
  }
}

function name(row: Row, key: string, names: Names) {
  const value = row[key];
  if (!value) return;
  const ids = String(value).split('|');
  if (ids.length > 1) return nameSeveral(row, key, ids, names);
  const id = String(value);
  const entry = names[id];
  if (!entry) return;
  row[`${key}Name`] = entry.name;
  if (hasRecord.test(id)) row[`${key}Info`] = withPhoto(entry);
}

function nameSeveral(row: Row, key: string, ids: string[], names: Names) {
  const found = ids.flatMap((id) => (names[id] ? [{ id, entry: names[id] }] : []));
  if (!found.length) return;
  row[`${key}Name`] = found.flatMap(({ entry }) => entry.name || []).join('、');
  const records = found
    .filter(({ id }) => hasRecord.test(id))
    .map(({ entry }) => withPhoto({ ...entry, name: entry.name || entry.residentialQuartersName }));
  if (records.length) row[`${key}Info`] = records;
}

const withPhoto = (entry: NameRecord) => ({
  ...entry,
  photo: portraitOf(entry.photo, entry.gender),
});
