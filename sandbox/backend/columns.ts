/** The fields that a caller names as the database does, like "photo_info|home_page"; all of them if it names none. */
export function columnsOf<Kept extends object>(record: Kept, columns: string | undefined): Partial<Kept> {
  if (!columns) return record;
  const fields = columns.split('|').map((column) => column.replace(/_(\w)/g, (_, one: string) => one.toUpperCase()));
  return Object.fromEntries(fields.map((field) => [field, record[field as keyof Kept]])) as Partial<Kept>;
}
