import type { Names } from '@/api/record/names';
import type { PageOf } from '@/api/record/page';
import { type RequestOptions, request } from '@/api/request';
import type { DataOf, FetchName, ParamsOf } from '@/api/table/operations';
import { readJson } from '@/api/value/readJson';

/** The record that a write builds on, and how the write's parameters follow from it. */
export interface ReadFirst<Change> {
  fetchName: FetchName;
  params: object;
  change(record: unknown, names?: Names): Change;
  /** Sent instead of the write's own operation when the parameters have no `id`: it creates the record. */
  add?: FetchName;
  /**
   * The record only tells whether the write is allowed. Such a write doesn't wait for others on the same record, but
   * the same one isn't begun twice.
   */
  isCheck?: boolean;
  /** Whether a row of the list is the record. The list is read page after page until it comes. */
  isRow?(row: unknown): boolean;
}

/**
 * For a write that has to send more than was changed, because the backend replaces the whole field or record. That is
 * read just before the write, so that nothing undoes what others have saved since the screen was loaded.
 */
export const readFirst = <Read extends FetchName, Change>(
  fetchName: Read,
  params: ParamsOf<Read> & object,
  change: (record: DataOf<Read>, names: Names) => Change,
): ReadFirst<Change> => ({ fetchName, params, change: change as ReadFirst<Change>['change'] });

type RowIn<Page> = Page extends PageOf<infer Row> ? Row : never;

/** `readFirst` for a record that can be read only as a row of a list. */
export const rowFirst = <Read extends FetchName, Change>(
  fetchName: Read,
  params: ParamsOf<Read> & object,
  isRow: (row: RowIn<DataOf<Read>>) => boolean,
  change: (row: RowIn<DataOf<Read>>) => Change,
): ReadFirst<Change> => ({
  fetchName,
  params,
  isRow: isRow as ReadFirst<Change>['isRow'],
  change: change as ReadFirst<Change>['change'],
});

/** New values of single keys; undefined removes one. A function works them out from the stored content. */
export type KeyChange<Content> = Partial<Content> | ((now: Partial<Content>) => Partial<Content>);

/** A JSON text in which only these keys change. */
export function withKeys<Content extends object>(text: string | undefined, keys: KeyChange<Content>): string {
  const now = readJson<Content>(text);
  return JSON.stringify({ ...now, ...(typeof keys === 'function' ? keys(now) : keys) });
}

/**
 * `readFirst` for a field that holds a JSON text with more in it than this write is about:
 *
 *     write({
 *       fetchName: 'editRole',
 *       params: { roleId },
 *       readFirst: keysFirst('roleDetail', { roleId }, 'roleAuthConfig', { cameraLimit: false }),
 *     });
 */
export const keysFirst = <Read extends FetchName, Field extends keyof DataOf<Read> & string, Content extends object>(
  fetchName: Read,
  params: ParamsOf<Read> & object,
  field: Field,
  keys: KeyChange<Content>,
) =>
  readFirst(
    fetchName,
    params,
    (record) => ({ [field]: withKeys(record[field] as string | undefined, keys) }) as Record<Field, string>,
  );

const size = 99;

/**
 * Reads the record and calls `done` with the parameters to send, and with the operation where it isn't the write's own.
 * If the record can't be read, it calls `fail`, and then `done` without arguments.
 */
export function resolveReadFirst<Change>(
  first: ReadFirst<Change>,
  fail: NonNullable<RequestOptions['fail']>,
  done: (change?: Change, operation?: FetchName) => void,
  current = 1,
) {
  const { fetchName, params, change, add, isRow } = first;
  let sent: Change | undefined;
  let operation: FetchName | undefined;
  let isFurther = false;
  request({
    fetchName,
    params: (isRow ? { ...params, current, size } : params) as never,
    isRead: true,
    fail,
    success(answer, names) {
      const { records = [], total = 0 } = answer as Partial<PageOf<unknown>>;
      // `request` turns a missing record into an empty list.
      const record = Array.isArray(answer) && !answer.length ? undefined : answer;
      const found = isRow ? records.find(isRow) : record;
      isFurther = Boolean(isRow && !found && records.length && current * size < total);
      if (isFurther) return;
      if (found || add) sent = change(found ?? {}, names);
      else fail({ message: '未查到数据，请刷新后重试' });
      if (add && !(sent as { id?: unknown } | undefined)?.id) operation = add;
    },
    final: () => (isFurther ? resolveReadFirst(first, fail, done, current + 1) : done(sent, operation)),
  });
}
