import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { isGone } from '@/api/failureText';
import type { Names } from '@/api/record/names';
import { type CancelFlag, request } from '@/api/request';
import type { Endpoint } from '@/api/table/endpoint';
import { type DataOf, type FetchName, operations, type ParamsOf } from '@/api/table/operations';
import { Toast } from '@/api/toast';

interface RecordQuery<Name extends FetchName> {
  /** Nothing is asked for as long as there is none. */
  fetchName?: Name;
  params: ParamsOf<Name> | undefined;
  translateKeys?: readonly string[];
  menuId?: string;
}

/** Operations that answer without parameters. */
type Plain = {
  [Name in FetchName]: undefined extends ParamsOf<Name>
    ? Name
    : Record<never, never> extends ParamsOf<Name>
      ? Name
      : never;
}[FetchName];

type Optional<Query extends { params: unknown }> = Omit<Query, 'params'> & Partial<Pick<Query, 'params'>>;

export interface LoadedRecord<Data> {
  /** Missing until the answer is in. It stays while it is loaded anew, and when that fails, unless it was deleted. */
  data?: Data;
  /** The names that came with it. */
  names: Names;
  /** When `data` was loaded, by the backend's clock. */
  loadedAt?: Date;
  loading: boolean;
  /** Why the newest try has failed. */
  error?: string;
  refresh(): void;
  /** Ends all reloading, whatever signals come; what is shown stays. See `useDeleted`. */
  stop(): void;
}

interface Answer<Data> extends Partial<Omit<LoadedRecord<Data>, 'refresh' | 'stop'>> {
  /** What was asked. */
  query: string;
}

const none: Names = {};

/**
 * The one record that a screen is about. Another query starts afresh, and only the newest answer counts.
 *
 * An editor keeps its save button disabled and draws its fields only once `data` is there, in a component that takes
 * its first values from it: so nothing that hasn't loaded is saved, and no later answer replaces what the user typed.
 * Without `data`, an `error` is shown by `NetError` with `refresh`.
 */
export function useRecord<Name extends Plain>(props: Optional<RecordQuery<Name>>): LoadedRecord<DataOf<Name>>;
export function useRecord<Name extends FetchName>(props: RecordQuery<Name>): LoadedRecord<DataOf<Name>>;
export function useRecord<Name extends FetchName>(props: Optional<RecordQuery<Name>>): LoadedRecord<DataOf<Name>> {
  const { fetchName, params } = props;
  const query = JSON.stringify([fetchName, params]);
  const [answer, setAnswer] = useState<Answer<DataOf<Name>>>({ query });
  const shown: Partial<Answer<DataOf<Name>>> = answer.query === query ? answer : {};
  const cancelFlag = useRef<CancelFlag>({});
  const justAsked = useRef('');
  const stopped = useRef('');

  const load = () => {
    // One write can send several signals, and each has the page reload.
    if (!fetchName || justAsked.current === query || stopped.current === query) return;
    justAsked.current = query;
    queueMicrotask(() => {
      justAsked.current = '';
    });
    const keep = (change: Partial<Answer<DataOf<Name>>>) =>
      setAnswer((kept) => ({ ...(kept.query === query && kept), query, ...change }));
    const isFirst = shown.data === undefined && shown.error === undefined;
    keep({ loading: true });
    request({
      fetchName,
      params,
      translateKeys: props.translateKeys,
      menuId: props.menuId,
      cancelFlag: cancelFlag.current,
      success(data, names) {
        // Null arrives as an empty list, which an editor would take for a record.
        const isMissing = (operations[fetchName] as Endpoint).isRecord && Array.isArray(data);
        keep({
          data: isMissing ? undefined : data,
          names,
          loadedAt: dayjs().toDate(),
          loading: false,
          error: isMissing ? '未查到数据' : undefined,
        });
      },
      fail({ message }) {
        const isDeleted = isGone(message);
        // The page of a deleted record that was shown already, maybe below others, says so itself, without a toast.
        if (!isDeleted || isFirst) Toast.failedLoad(message);
        keep({ loading: false, error: message, ...(isDeleted && { data: undefined }) });
      },
    });
  };

  const latest = useRef(load);
  useEffect(() => {
    latest.current = load;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another query is another record
  useEffect(() => latest.current(), [query]);
  useEffect(() => () => cancelFlag.current.cancel?.(), []);

  const stop = () => {
    stopped.current = query;
    cancelFlag.current.cancel?.();
  };

  const { data, names = none, loadedAt, loading = Boolean(fetchName), error } = shown;
  return { data, names, loadedAt, loading, error, refresh: () => latest.current(), stop };
}
