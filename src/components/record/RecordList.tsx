import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CancelFlag, request } from '@/api/request';
import type { FetchName, ParamsOf } from '@/api/table/operations';
import type { FilterBarProps } from '@/components/filter/bar/FilterFrame';
import { FilterBar } from '@/components/filter/FilterBar';
import { List, type ListHandle } from '@/components/list/List';
import type { RenderRow } from '@/components/list/ListCell';
import { type RowOf, readPage } from '@/components/list/pageQuery';
import type { PagesProps } from '@/components/list/usePages';
import type { SelectMode } from '@/components/list/useSelection';
import { colors } from '@/components/ui/theme';
import type { SignalKey } from '@/store/signals';
import { useRecordChange } from './useRecordChange';

/** What the list of any kind of record takes; with `selectMode` records are chosen from it, as in a picker. */
export interface RecordListProps<Row, Query> {
  menuId?: string;
  size?: number;
  selectMode?: SelectMode;
  /** Further parameters; those of the filters go before them. */
  extraParams?: Query;
  onConfirm?(records: Row[]): void;
  onClose?(visible: false): void;
}

interface Settings<Name extends FetchName, Chosen extends object>
  extends Omit<RecordListProps<RowOf<Name>, never>, 'extraParams'>,
    Pick<PagesProps<Name>, 'params' | 'translateKeys'> {
  fetchName: Name;
  /** For screens that reload the list themselves. */
  list?: RefObject<ListHandle<RowOf<Name>> | null>;
  /** The filters, as `useListFilter` gives them. */
  bar: FilterBarProps<Chosen>;
  /** The signal that is sent after a change, and the field that holds the record's number in it. */
  changes?: { signal: SignalKey; numberKey: keyof RowOf<Name> & string };
  /** The height of each row; without it rows are as high as their content. */
  rowHeight?: number;
  renderItem: RenderRow<RowOf<Name>>;
  /** Floats over the list, but not in a picker. */
  children?: ReactNode;
}

/** As high as the buttons reach that float over lists. */
const floating = 200;

/** The records of a search index under their filters. */
export function RecordList<Name extends FetchName, Chosen extends object>(props: Settings<Name, Chosen>) {
  const own = useRef<ListHandle<RowOf<Name>>>(null);
  const { list = own, bar, changes, selectMode, onClose, children, ...rows } = props;
  return (
    <View style={[styles.page, selectMode && styles.picker]}>
      <FilterBar {...bar}>
        {/* Under the panels of the filters, with whatever floats above the rows. */}
        <View style={styles.page}>
          <List
            {...rows}
            ref={list}
            isEs
            endRoom={children && !selectMode ? floating : 0}
            selectMode={selectMode}
            onClose={() => onClose?.(false)}
          />
          {!selectMode && children}
        </View>
      </FilterBar>
      {changes && <Changes {...changes} list={list} fetchName={rows.fetchName} translateKeys={rows.translateKeys} />}
    </View>
  );
}

interface ChangesProps<Name extends FetchName>
  extends NonNullable<Settings<Name, object>['changes']>,
    Pick<Settings<Name, object>, 'fetchName' | 'translateKeys'> {
  list: NonNullable<Settings<Name, object>['list']>;
}

/** After a change, loads the record that the signal names again, or else the whole list. */
function Changes<Name extends FetchName>({ signal, numberKey, list, ...rows }: ChangesProps<Name>) {
  /** One for each record: its next request cancels the one before, whose answer would be out of date. */
  const [flags] = useState(() => new Map<unknown, CancelFlag>());
  useRecordChange(signal, (changed) => {
    const number = (Object(changed) as Record<string, unknown>)[numberKey];
    if (!number) return list.current?.reload();
    const cancelFlag = flags.get(number) ?? {};
    flags.set(number, cancelFlag);
    request({
      ...rows,
      cancelFlag,
      params: { [numberKey]: number, pageSize: 1 } as ParamsOf<Name>,
      success(data) {
        const [record] = readPage<RowOf<Name>>(data, {}).rows;
        if (record) list.current?.replace(record);
      },
    });
  });
  return null;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picker: { backgroundColor: colors.bg },
});
