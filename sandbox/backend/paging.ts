import type { IndexPageOf } from '@/api/record/page';

/** One page of a list, under the names by which the client's lists read it. */
interface Page<Row> {
  records: Row[];
  total: number;
  current: number;
  pageIndex: number;
}

type Field<Row> = keyof Row & string;

/** Which parameters of a list operation narrow its rows; an empty or absent one doesn't. */
export interface Filters<Row> {
  /**
   * The field is one of the values of the parameter of its name, joined by "|" or ","; it may hold several itself.
   * "esExistFlag" asks for any value, "esNotExistFlag" for none.
   */
  oneOf?: Field<Row>[];
  /** The field lies between the two values of the parameter of its name: "100|200", "*|200", "100|*". */
  between?: Field<Row>[];
  /** The range between two fields overlaps the one between the parameters of the same names. */
  overlap?: [from: Field<Row>, to: Field<Row>][];
  /** Parameters by name, each with the fields of which one must contain its text. */
  text?: Record<string, Field<Row>[]>;
}

type Params = Record<string, unknown>;

/** Filtered, ordered and cut as the client's paged list asks for it. */
export function page<Row extends object>(rows: readonly Row[], params: object, filters: Filters<Row> = {}): Page<Row> {
  const asked = params as Params;
  const found = ordered(
    rows.filter((row) => fits(row, asked, filters)),
    asked,
  );
  const current = Number(asked.current ?? asked.pageIndex) || 1;
  const size = Number(asked.size ?? asked.pageSize) || 15;
  return {
    records: found.slice((current - 1) * size, current * size),
    total: found.length,
    current,
    pageIndex: current,
  };
}

/** The same page as a search index answers it, with other names for the rows and their total. */
export function indexPage<Row extends object>(
  rows: readonly Row[],
  params: object,
  filters?: Filters<Row>,
): IndexPageOf<Row> & { pageIndex: number } {
  const { records, total, pageIndex } = page(rows, params, filters);
  return { data: records, totalNum: total, pageIndex };
}

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';
const valuesOf = (value: unknown) => String(value ?? '').split(/[|,]/);

function fits<Row extends object>(row: Row, params: Params, filters: Filters<Row>) {
  const { oneOf = [], between = [], overlap = [], text = {} } = filters;
  return (
    oneOf.every((field) => {
      if (!isGiven(params[field])) return true;
      const wanted = valuesOf(params[field]);
      if (wanted.includes(isGiven(row[field]) ? 'esExistFlag' : 'esNotExistFlag')) return true;
      return valuesOf(row[field]).some((value) => wanted.includes(value));
    }) &&
    overlap.every(
      ([from, to]) =>
        (!isGiven(params[to]) || compare(row[from], params[to]) <= 0) &&
        (!isGiven(params[from]) || compare(row[to], params[from]) >= 0),
    ) &&
    between.every((field) => {
      if (!isGiven(params[field])) return true;
      const [from, to] = String(params[field]).split('|');
      return (isOpen(from) || compare(row[field], from) >= 0) && (isOpen(to) || compare(row[field], to) <= 0);
    }) &&
    Object.entries(text).every(([param, fields]) => {
      const wanted = String(params[param] ?? '').trim();
      return fields.some((field) => String(row[field] ?? '').includes(wanted));
    })
  );
}

const isOpen = (bound: string | undefined) => !bound || bound === '*';

/** Numbers by size, also when written as text; everything else, dates included, as text. */
function compare(a: unknown, b: unknown): number {
  const difference = Number(a) - Number(b);
  if (isGiven(a) && isGiven(b) && !Number.isNaN(difference)) return difference;
  const [left, right] = [String(a ?? ''), String(b ?? '')];
  return left < right ? -1 : Number(left > right);
}

function ordered<Row extends object>(rows: Row[], params: Params): Row[] {
  const keys = orderOf(params);
  const read = (row: Row, field: string) => (row as Params)[field];
  return rows.toSorted((a, b) => {
    for (const { field, sign } of keys) {
      const [left, right] = [read(a, field), read(b, field)];
      // Rows without a value come last, whichever way the others stand.
      const difference = Number(isGiven(right)) - Number(isGiven(left)) || compare(left, right) * sign;
      if (difference) return difference;
    }
    return 0;
  });
}

/** `sort` reads "updateTime:desc|id:desc"; the columns of `orders` are a database's: "`update_time`". */
function orderOf({ sort, orders }: Params): { field: string; sign: 1 | -1 }[] {
  if (sort)
    return String(sort)
      .split('|')
      .map((item) => item.split(':'))
      .map(([field = '', direction]) => ({ field, sign: direction === 'asc' ? 1 : -1 }));
  if (!Array.isArray(orders)) return [];
  return orders.map(({ asc, column }) => ({
    field: String(column)
      .replaceAll('`', '')
      .replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase()),
    sign: String(asc) === 'true' ? 1 : -1,
  }));
}
