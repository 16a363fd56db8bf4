import { useRef, useState } from 'react';
import { noAnswer } from '@/api/failureText';
import { type RequestOptions, request } from '@/api/request';
import { session } from '@/api/session';
import type { FetchName, ParamsOf } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { type ReadFirst, resolveReadFirst } from './readFirst';
import { staleAfter } from './staleAfter';

export interface WriteOptions<Name extends FetchName> extends Omit<RequestOptions<Name>, 'cancelFlag'> {
  /** Where a list writes to its rows: the row, so that another one can be written meanwhile. */
  record?: string;
  /**
   * Completes `params` with what the backend knows now. Where that can't be read, or answers that there is nothing to
   * write any more, nothing is written.
   */
  readFirst?: ReadFirst<Partial<ParamsOf<Name>> | undefined>;
}

const tell = ({ message }: { message: string }) => Toast.show(message);

const noResult = '没有收到结果，可能已经成功，请核对后再重试';

type Write = <Name extends FetchName>(options: WriteOptions<Name>) => void;

/**
 * For every write that creates, pays, deletes or dials: one tap, one write. Further calls for the same record do
 * nothing until the answer to the first is in; `writing` says so to the button. What the write makes stale reloads.
 *
 * What was begun by one employee, and got here only after a wait, isn't written as the next one; nor does the next one
 * hear of the answer.
 *
 * A write without an answer may have been carried out all the same: what it makes stale reloads then too, so that the
 * user can look before they send it once more.
 */
export function useWrite(): { write: Write; writing: boolean } {
  const pending = useRef(new Set<string>());
  const [writing, setWriting] = useState(false);
  // Screens close when the user signs out, but what they have started may still go on.
  const [author] = useState(() => session.selfEmpId);
  const isAuthor = () => !author || author === session.selfEmpId;
  const write: Write = ({ record = '', readFirst, ...options }) => {
    if (pending.current.has(record) || !isAuthor()) return;
    pending.current.add(record);
    setWriting(true);
    const final = (ok: boolean) => {
      pending.current.delete(record);
      setWriting(pending.current.size > 0);
      options.final?.(ok);
    };
    const fail: NonNullable<RequestOptions['fail']> = (refusal) => {
      if (isAuthor()) (options.fail ?? tell)(refusal);
    };
    const send = (params: typeof options.params, fetchName: typeof options.fetchName) =>
      request({
        ...options,
        fetchName,
        params,
        success(data, names) {
          if (!isAuthor()) return;
          // A form that goes with a file has no fields to tell what it changed.
          if (!(params instanceof FormData)) reload(fetchName, params);
          options.success?.(data, names);
        },
        fail(refusal) {
          if (refusal.message !== noAnswer || !staleAfter[fetchName]) return fail(refusal);
          if (isAuthor() && !(params instanceof FormData)) reload(fetchName, params);
          fail({ ...refusal, message: noResult });
        },
        final,
      });
    if (!readFirst) return send(options.params, options.fetchName);

    resolveReadFirst(readFirst, fail, (change, operation) => {
      if (!change || !isAuthor()) return final(false);
      const params = { ...(options.params as object), ...change } as typeof options.params;
      send(params, (operation ?? options.fetchName) as typeof options.fetchName);
    });
  };
  return { write, writing };
}

function reload<Name extends FetchName>(fetchName: Name, params: ParamsOf<Name> | undefined) {
  const tell = staleAfter[fetchName] as ((params: ParamsOf<Name> | undefined) => void) | undefined;
  tell?.(params);
}
