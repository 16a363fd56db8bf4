import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Names } from '@/api/record/names';
import { type CancelFlag, request } from '@/api/request';
import type { FetchName, ParamsOf } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { type ListParams, type PageKeys, pageQuery, type RowOf, readPage } from './pageQuery';

export interface PagesProps<Name extends FetchName> extends PageKeys {
  /** Nothing is asked for as long as there is none. */
  fetchName?: Name;
  /** A new record, even one with the same content, starts again from the first page. */
  params?: ListParams<Name>;
  size?: number;
  /** The operation is served by a search index. */
  isEs?: boolean;
  /** Sends no order at all. */
  hiddenSort?: boolean;
  /** The field that tells rows apart. */
  idKey?: keyof RowOf<Name> & string;
  translateKeys?: readonly string[];
  menuId?: string;
  showLog?: boolean;
  /** Tells the total when the first page is in. */
  showTotal?: boolean;
  /** Called with each new row before it is kept, and may add to it. */
  formatRes?(row: RowOf<Name>, names: Names, before?: RowOf<Name>, after?: RowOf<Name>): void;
  handleReady?(): void;
  handleFetch?(kind: 'refresh' | 'load'): void;
  /** How many rows are loaded. */
  handleTotalCount?(count: number): void;
  /** How many rows there are, each time that changes; nothing when that can't be told. */
  handleTotalNum?(total?: number): void;
}

interface Pages<Row> {
  /** Missing until the first page is in. */
  rows?: Row[];
  more: boolean;
  /** The row on top when the list comes back after a failure: there the user goes on. */
  startAt: number;
  error?: string;
  busy?: 'load' | 'refresh' | 'pull';
}

/** The rows of a list operation, page after page. */
export function usePages<Name extends FetchName>(
  props: PagesProps<Name>,
  onRestart: () => void,
  onReload?: (before: RowOf<Name>[], after: RowOf<Name>[]) => void,
) {
  type Row = RowOf<Name>;
  const { fetchName, params, idKey = 'id' as keyof Row & string } = props;
  const navigation = use(NavigationContext);
  const isSeen = () => navigation?.isFocused() ?? true;
  const [pages, setPages] = useState<Pages<Row>>({ more: false, startAt: 0 });
  // The newest state, also between two renders, and what is never drawn.
  const kept = useRef(pages);
  const paging = useRef({
    page: 1,
    total: undefined as number | undefined,
    /** The parameters that the rows on screen were loaded with. */
    params,
    lastKeys: new Set<unknown>(),
    /** The end has come into view since the last rows arrived; the scroller tells that only once. */
    isNextWanted: false,
    cancelFlag: {} as CancelFlag,
  });
  const latest = useRef<(page: number, cause?: 'pull' | 'reload') => void>(() => {});

  const keep = (change: Partial<Pages<Row>>) => {
    kept.current = { ...kept.current, ...change };
    setPages(kept.current);
  };

  const change = (key: unknown, next: (row: Row) => Row) => {
    const { rows } = kept.current;
    if (rows?.some((row) => row[idKey] === key))
      keep({ rows: rows.map((row) => (row[idKey] === key ? next(row) : row)) });
  };

  const tellTotal = (total?: number) => {
    if (total === paging.current.total) return;
    paging.current.total = total;
    props.handleTotalNum?.(total);
  };

  const loadNext = () => {
    const { page, isNextWanted } = paging.current;
    if (isNextWanted && isSeen() && kept.current.more && !kept.current.busy) latest.current(page + 1);
  };

  /** A reload asks for all pages so far in one, so that the user goes on reading where they are. */
  const load = (page: number, cause?: 'pull' | 'reload') => {
    if (!fetchName) return;
    const memory = paging.current;
    /** The rows on screen were loaded with these parameters. */
    const isSameQuery = kept.current.rows && kept.current.error === undefined && memory.params === params;
    const inPlace = cause === 'reload' && isSameQuery;
    const size = (props.size ?? 15) * (inPlace ? memory.page : 1);
    const query = pageQuery(params, { ...props, size, page });
    const isFirst = page === 1;
    const isRefresh = isFirst && !inPlace && Boolean(kept.current.rows);
    if (!inPlace) memory.page = page;
    if (isRefresh) onRestart();
    const kind = isRefresh ? 'refresh' : 'load';
    keep({ busy: cause === 'pull' ? cause : kind, ...(isFirst && { startAt: 0 }) });
    props.handleFetch?.(kind);

    request({
      fetchName,
      params: query as ParamsOf<Name>,
      menuId: props.menuId,
      translateKeys: props.translateKeys,
      showLog: props.showLog,
      cancelFlag: memory.cancelFlag,
      success(data, names) {
        props.handleReady?.();
        memory.isNextWanted = false;
        const { rows: arrived, total, pages } = readPage<Row>(data, props);
        // First of all: some rows only get their key here.
        addTo(arrived, names, props.formatRes);
        // A record that was added meanwhile pushes the last rows of a page onto the next one.
        const fresh = isFirst ? arrived : arrived.filter((row) => !memory.lastKeys.has(row[idKey]));
        memory.lastKeys = new Set(fresh.map((row) => row[idKey]));
        memory.params = params;
        const before = isFirst ? [] : (kept.current.rows ?? []);
        const rows = [...before, ...fresh];
        const { error, startAt } = kept.current;
        if (inPlace) onReload?.(kept.current.rows ?? [], rows);
        keep({
          rows,
          // Dropped rows keep the count below the total for good: an empty page is the end too.
          more: (pages === undefined ? rows.length < total : page < pages) && arrived.length > 0,
          error: undefined,
          startAt: isFirst || error !== undefined ? before.length : startAt,
        });
        props.handleTotalCount?.(rows.length);
        tellTotal(total);
        if (isFirst && !inPlace && isSeen() && pages === undefined && props.showTotal !== false)
          Toast.show(`共${total}条数据`, { duration: 3000, position: 120, passing: true });
      },
      fail({ message }) {
        Toast.failedLoad(message);
        if (isFirst && isSameQuery) {
          // This reload may have cancelled the load of a further page, which is still wanted.
          const { rows = [] } = kept.current;
          memory.page = Math.ceil(rows.length / (props.size ?? 15)) || 1;
          return;
        }
        memory.isNextWanted = false;
        if (!isFirst) return keep({ error: message });
        tellTotal();
        // The rows so far are those of another query.
        keep({ error: message, rows: undefined });
      },
      final() {
        keep({ busy: undefined });
        loadNext();
      },
    });
  };

  useEffect(() => {
    latest.current = load;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another operation or query is another list
  useEffect(() => latest.current(1), [fetchName, params]);
  useEffect(() => () => paging.current.cancelFlag.cancel?.(), []);
  const returned = useEffectEvent(loadNext);
  useEffect(() => navigation?.addListener('focus', () => returned()), [navigation]);
  // The message with the total disappears when the user leaves the list.
  useEffect(() => navigation?.addListener('blur', Toast.passOn), [navigation]);
  useEffect(() => Toast.passOn, []);

  return {
    ...pages,
    /** Starts again from the first page. */
    pull: () => latest.current(1, 'pull'),
    reload: () => latest.current(1, 'reload'),
    again: () => latest.current(paging.current.page),
    loadMore() {
      paging.current.isNextWanted = true;
      loadNext();
    },
    getAll: () => [...(kept.current.rows ?? [])],
    update: (fields: Partial<Row>) => change(fields[idKey], (row) => ({ ...row, ...fields })),
    replace: (record: Row) => change(record[idKey], () => record),
    remove: (gone: Partial<Row>) => keep({ rows: kept.current.rows?.filter((row) => row[idKey] !== gone[idKey]) }),
  };
}

/** A row on which `formatRes` fails stays as it came, and the list goes on. */
function addTo<Row>(
  rows: Row[],
  names: Names,
  formatRes?: (row: Row, names: Names, before?: Row, after?: Row) => void,
) {
  rows.forEach((row, i) => {
    try {
      formatRes?.(row, names, rows[i - 1], rows[i + 1]);
    } catch (error) {
      console.error(error);
    }
  });
}
