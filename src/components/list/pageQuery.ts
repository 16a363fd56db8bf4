import type { DataOf, FetchName, ParamsOf } from '@/api/table/operations';

interface Order {
  asc: boolean;
  /** A database column in backticks. */
  column: string;
}

/** What a screen asks for; the list adds the paging. */
export type ListParams<Name extends FetchName> = Partial<ParamsOf<Name>> & { sort?: string; orders?: Order[] };

type Rows<Data> = 'records' extends keyof Data
  ? Data['records']
  : 'data' extends keyof Data
    ? Data['data']
    : Data[keyof Data];

/** The record type of a list operation's rows; a plain record as long as the table doesn't type the operation. */
export type RowOf<Name extends FetchName> =
  unknown extends DataOf<Name> ? Record<string, unknown> : Extract<Rows<DataOf<Name>>, readonly object[]>[number];

interface Paging {
  page: number;
  size: number;
  /** A search index answers: it counts by `pageIndex` and orders by `sort`. */
  isEs?: boolean;
  hiddenSort?: boolean;
}

const byChange: Order[] = [{ asc: false, column: '`update_time`' }];

/** The parameters of one page. */
export function pageQuery(params: object | undefined, { page, size, isEs, hiddenSort }: Paging) {
  const asked: Record<string, unknown> = { pageIndex: page, current: page, size, pageSize: size, ...params };
  const { sort, orders, ...rest } = asked;
  if (hiddenSort) return rest;
  if (isEs) return { ...rest, sort: `${sort || 'updateTime:desc'}|id:desc` };
  return { ...rest, orders: orders ?? byChange };
}

/** Where an operation answers its rows and their total under names of its own. */
export interface PageKeys {
  resultKey?: string;
  totalKey?: string;
}

const isThere = <Row>(row: Row | null | undefined): row is Row => row !== null && row !== undefined;

/** The rows and the total in the answer of a list operation, or the number of pages where that is all it tells. */
export function readPage<Row>(data: unknown, { resultKey, totalKey }: PageKeys) {
  const answer = (data ?? {}) as Record<string, unknown>;
  const rows = resultKey ? answer[resultKey] : (answer.records ?? answer.data);
  const total = totalKey ? answer[totalKey] : (answer.totalNum ?? answer.total);
  return {
    rows: Array.isArray(rows) ? rows.filter(isThere<Row>) : [],
    total: Number(total) || 0,
    ...(!isThere(total) && isThere(answer.pages) && { pages: Number(answer.pages) || 1 }),
  };
}
