import { useState } from 'react';
import { isUnanswered, noResult } from '@/api/failureText';
import { type RequestOptions, request } from '@/api/request';
import { session } from '@/api/session';
import type { Endpoint } from '@/api/table/endpoint';
import { operations, type ParamsOf } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { type ReadFirst, resolveReadFirst } from './readFirst';
import { staleAfter, type WriteName } from './staleAfter';
import { freeSpot, holdSpot, tapNow } from './taps';
import { type Question, useConfirm } from './useConfirm';
import { doubts, inTurn, unlessRunning, workKey } from './writes';

export interface WriteOptions<Name extends WriteName> extends Omit<RequestOptions<Name>, 'cancelFlag' | 'final'> {
  /** What the user is asked first. */
  ask?: Question;
  /**
   * Tells this write from others of the same kind whose `params` name the same records, so that both may run at once.
   */
  record?: string;
  /** Identifies what the write is about, where `params` don't. */
  about?: string;
  /**
   * Whether doing it twice would do harm, so that the user is asked before it is sent again after a lost response. By
   * default this is so for a `postOnce`.
   */
  isOnce?: boolean;
  /**
   * Whether the same write was sent before and got no response, where the caller knows that. By default `doubts` knows
   * it, for a day.
   */
  wasSent?(): boolean;
  /**
   * Completes `params` with what the backend knows now. Nothing is written where that can't be read, or shows that
   * there is nothing to write any more.
   */
  readFirst?: ReadFirst<Partial<ParamsOf<Name>> | undefined>;
  /**
   * Called last, also for a write that wasn't begun, so that nothing waits for it for ever. With `isUnanswered` no
   * response came, and the write may have been carried out.
   */
  final?(ok: boolean, isUnanswered?: boolean): void;
}

const tell = ({ message }: { message: string }) => Toast.show(message);

const repeat = {
  title: '确认再次提交',
  message: '上次提交后没有收到结果，可能已经成功。请先核对，确认没有成功后再提交。',
  okText: '再次提交',
};

/** Whether to ask before a write is sent again. One that reads the record first builds on what is stored by then. */
export const isOnce = <Name extends WriteName>({ fetchName, readFirst, ...write }: WriteOptions<Name>) =>
  write.isOnce ?? Boolean((!readFirst || readFirst.isCheck) && (operations[fetchName] as Endpoint).isOnce);

/** Returns whether the write was begun, or waits for the user's answer. */
type Write = <Name extends WriteName>(options: WriteOptions<Name>) => boolean;

/**
 * For every write that creates, pays, deletes or dials. What it makes stale reloads.
 *
 *     write({ ask: { message: '确认删除该提醒？', okText: '删除' }, fetchName: 'deleteRemind', params: { remindNo } });
 *
 * - A success is told with "操作成功", unless there is a `success`.
 * - One tap, one write: while a write runs, the same one isn't begun again anywhere in the app. Writes that read first
 *   take turns, since each depends on what the one before has stored. `writing` is true meanwhile, for the button.
 * - A write without a response may have been carried out all the same: what it makes stale reloads then too, and the
 *   user is asked before a `postOnce` is sent once more.
 * - A write that one employee has begun isn't sent once another one has signed in, who doesn't see its result either.
 */
export function useWrite(): { write: Write; writing: boolean } {
  const [running, setRunning] = useState(0);
  // Screens close when the user signs out, but what they have started may still go on.
  const [author] = useState(() => session.selfEmpId);
  const confirm = useConfirm();
  const isAuthor = () => author === session.selfEmpId;

  const begin: Write = (whole) => {
    const { readFirst, record, about, wasSent, ...options } = whole;
    const giveUp = () => {
      options.final?.(false);
      return false;
    };
    if (!isAuthor()) return giveUp();
    const spot = tapNow();
    const key = workKey(options.fetchName, about ? [about] : [options.params, record]);
    const asks = isOnce(whole);

    const fail: NonNullable<RequestOptions['fail']> = (failure) => {
      freeSpot(spot);
      if (isAuthor()) (options.fail ?? tell)(failure);
    };

    /** `isDoubted` says that an earlier try may have been carried out. */
    const send = (
      { fetchName, params }: Pick<typeof options, 'fetchName' | 'params'>,
      isDoubted: boolean,
      finish: (ok: boolean, isLost: boolean) => void,
    ) => {
      let isLost = false;
      // Noted before it is sent: the system may close the app before the response comes.
      if (asks && !wasSent) doubts.add(key);
      request({
        ...options,
        fetchName,
        params,
        success(data, names) {
          if (!isAuthor()) return;
          holdSpot(spot);
          reload(fetchName, params);
          if (options.success) options.success(data, names);
          else Toast.show('操作成功');
        },
        fail(failure) {
          isLost = isUnanswered(failure);
          if (!isLost || !staleAfter[fetchName]) return fail(failure);
          if (isAuthor()) reload(fetchName, params);
          fail({ ...failure, message: noResult });
        },
        final(ok) {
          // A refusal says nothing about the try before it.
          if (ok || !(isLost || isDoubted)) doubts.remove(key);
          finish(ok, isLost);
        },
      });
    };

    const run = async (end: () => void) => {
      const finish = (ok: boolean, isLost = false) => {
        end();
        setRunning((count) => count - 1);
        options.final?.(ok, isLost);
      };
      if (!isAuthor()) return finish(false);
      const isDoubted = asks && (wasSent?.() ?? doubts.has(key));
      if (isDoubted) {
        // Reloads what the user may want to check before answering: after the first try the network may have been away.
        reload(options.fetchName, options.params);
        if (!(await confirm(repeat))) return finish(false);
      }
      if (!readFirst) return send(options, isDoubted, finish);
      resolveReadFirst(readFirst, fail, (change, operation) => {
        if (!change || !isAuthor()) return finish(false);
        // Some operations take a whole list.
        const params = Array.isArray(change) ? change : { ...(options.params as object), ...change };
        const fetchName = operation ?? options.fetchName;
        send({ fetchName, params } as typeof options, isDoubted, finish);
      });
    };

    const isBegun =
      readFirst && !readFirst.isCheck
        ? inTurn(workKey(readFirst.fetchName, readFirst.params), run)
        : unlessRunning(key, run);
    if (!isBegun) return giveUp();
    setRunning((count) => count + 1);
    return true;
  };
  const write: Write = (options) => {
    if (!options.ask) return begin(options);
    void confirm(options.ask).then((ok) => (ok ? begin(options) : options.final?.(false)));
    return true;
  };
  return { write, writing: running > 0 };
}

/** An upload is sent as a form, without parameters that tell what it changed. */
function reload<Name extends WriteName>(fetchName: Name, params: ParamsOf<Name> | FormData | undefined) {
  const stale = staleAfter[fetchName] as ((params: unknown) => void) | null;
  if (!(params instanceof FormData)) stale?.(params);
}
