import { failureText } from '@/api/failureText';
import { type RequestOptions, request } from '@/api/request';
import type { DataOf, FetchName, ParamsOf } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';

/** What a write builds on, and what follows from it for the write's parameters. */
export interface ReadFirst<Change> {
  fetchName: FetchName;
  params: object;
  change(record: unknown): Change;
}

/**
 * For a write that sends back more than was changed, because the backend keeps it in one piece: the record is read just
 * before, so that nothing undoes what others have saved since the screen was loaded.
 */
export const readFirst = <Read extends FetchName, Change>(
  fetchName: Read,
  params: ParamsOf<Read> & object,
  change: (record: DataOf<Read>) => Change,
): ReadFirst<Change> => ({ fetchName, params, change: change as ReadFirst<Change>['change'] });

/** What an edit has changed of what it was opened with: the rest of it may be out of date by now. */
export const changesIn = <Values extends object>(edited: Values, opened: Partial<Values> = {}) =>
  Object.fromEntries(
    Object.entries(edited).filter(([field, value]) => value !== opened[field as keyof Values]),
  ) as Partial<Values>;

/** A JSON text in which only these keys change. */
export const withKeys = (text: string | undefined, keys: object) => JSON.stringify({ ...readJson(text), ...keys });

/** Answers what has to be sent, or nothing where the record can't be read; the user is told then. */
export function completed<Change>(
  { fetchName, params, change }: ReadFirst<Change>,
  fail: RequestOptions['fail'],
  done: (change?: Change) => void,
) {
  let sent: Change | undefined;
  request({
    fetchName,
    params: params as never,
    fail,
    success(record) {
      // Null arrives as a list without rows.
      if (!Array.isArray(record)) sent = change(record);
      else if (fail) fail({ message: failureText({}) });
      else Toast.show(failureText({}));
    },
    final: () => done(sent),
  });
}
