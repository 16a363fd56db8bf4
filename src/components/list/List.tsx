import { type ReactElement, type Ref, useImperativeHandle } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { FetchName } from '@/api/table/operations';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import { FlashList } from '@/components/ui/scroll/FlashList';
import { colors } from '@/components/ui/theme';
import { Empty } from './Empty';
import { CellContext, type CellSettings, ListCell, type RenderRow } from './ListCell';
import { ListFooter } from './ListFooter';
import { NetError } from './NetError';
import type { RowOf } from './pageQuery';
import { SelectFooter } from './SelectFooter';
import { ListSkeleton } from './skeleton/ListSkeleton';
import { type PagesProps, usePages } from './usePages';
import { useScrollPlace } from './useScrollPlace';
import { type SelectMode, useSelection } from './useSelection';

export interface ListHandle<Row> {
  /** Loads the same rows again, where the user has scrolled to. Only a pull and other `params` start at the top. */
  reload(): void;
  getAll(): Row[];
  /** Merges the fields into the loaded row with the same key. */
  update(fields: Partial<Row>): void;
  /** Puts a record that was read anew in place of its row: what it no longer has was emptied. */
  replace(record: Row): void;
  remove(row: Partial<Row>): void;
}

interface ListProps<Name extends FetchName> extends PagesProps<Name> {
  ref?: Ref<ListHandle<RowOf<Name>>>;
  /** The views of rows are used again for other rows: keep state in the screen, not in the row. */
  renderItem: RenderRow<RowOf<Name>>;
  /** Scrolls away with the rows; absent while there are none. */
  renderHeader?: ReactElement;
  /** Of every row, unless large texts need more; without it rows are as high as what they hold. */
  rowHeight?: number;
  /** Two rows side by side. */
  halfWidth?: boolean;
  /** Below the last row, where something floats over the list's end. */
  endRoom?: number;
  selectMode?: SelectMode;
  onConfirm?(selected: RowOf<Name>[]): void;
  onClose?(): void;
}

/** The rows of one backend operation, loaded page after page while the user scrolls. */
export function List<Name extends FetchName>(props: ListProps<Name>) {
  // The rows of one operation mean nothing to another one.
  return <RowsOf key={props.fetchName} {...props} />;
}

const renderCell = ({ item, index }: { item: object; index: number }) => <ListCell row={item} index={index} />;

function RowsOf<Name extends FetchName>({ ref, renderItem, selectMode, ...props }: ListProps<Name>) {
  type Row = RowOf<Name>;
  const { idKey = 'id' as keyof Row & string, rowHeight } = props;
  const { height } = useWindowDimensions();
  const { scroller, restarts, held, ...place } = useScrollPlace<Row>(idKey);
  const pages = usePages(props, place.goToTop, place.reloaded);
  const { selected, keys, toggle, select } = useSelection<Row>(selectMode, idKey);
  const { rows, more, error, busy, getAll, update, replace, remove } = pages;
  const reload = () => {
    place.hold();
    pages.reload();
  };
  useImperativeHandle(ref, () => ({ reload, getAll, update, replace, remove }));
  // Several chosen rows are counted below the list. A single one counts only while it is listed: after another search
  // the user wouldn't see what they take.
  const listed = (chosen: Row) => rows?.find((row) => row[idKey] === chosen[idKey]);
  const taken = selectMode === 'single' ? selected.filter(listed) : selected;

  if (error !== undefined) return <NetError message={error} refresh={pages.again} busy={Boolean(busy)} />;
  const cell: CellSettings<Row> = {
    renderItem,
    idKey,
    lastIndex: (rows?.length ?? 0) - 1,
    minHeight: rowHeight,
    selectedKeys: keys,
    toggle: selectMode && toggle,
  };
  return (
    <View style={styles.list}>
      {!rows && <ListSkeleton />}
      {rows?.length === 0 && (
        <View style={styles.empty}>
          <Empty tips="暂无数据~" showBtn btnText="重新加载" onRefresh={pages.again} />
        </View>
      )}
      {Boolean(rows?.length) && (
        <CellContext value={cell as unknown as CellSettings<object>}>
          <FlashList<object>
            key={restarts}
            ref={scroller}
            data={rows}
            renderItem={renderCell}
            numColumns={props.halfWidth ? 2 : 1}
            initialScrollIndex={pages.startAt || undefined}
            {...held(rows)}
            contentContainerStyle={{ paddingBottom: props.endRoom }}
            ListHeaderComponent={props.renderHeader}
            ListFooterComponent={<ListFooter more={more} />}
            refreshControl={<PullRefresh refreshing={busy === 'pull'} onRefresh={pages.pull} />}
            onEndReached={pages.loadMore}
            onEndReachedThreshold={300 / height}
          />
        </CellContext>
      )}
      {selectMode && (
        <SelectFooter
          selectMode={selectMode}
          total={rows?.length ?? 0}
          selected={taken.length}
          disabled={!taken.length}
          toggleData={(kind) => select(kind === 'all' ? getAll() : [])}
          onClose={props.onClose}
          onConfirm={() => props.onConfirm?.(taken.map((chosen) => listed(chosen) ?? chosen))}
        />
      )}
      {busy === 'refresh' && (
        <View style={styles.cover}>
          <ActivityIndicator color={colors.primary} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden' },
  empty: { flex: 1, paddingTop: 76 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.05)',
  },
});
