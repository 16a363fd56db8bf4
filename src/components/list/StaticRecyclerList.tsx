import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { FlashList } from '@/components/ui/scroll/FlashList';
import { ListFooter } from './ListFooter';

interface StaticRecyclerListProps<Item> {
  infos?: readonly Item[];
  /** The height of each row, unless large texts need more; "auto" fits each to its content. */
  height?: number | 'auto';
  /** Two rows side by side. */
  halfWidth?: boolean;
  renderItem(item: Item, index: number): ReactNode;
  /** Pulling down calls it; the spinner stays until it calls `done`. */
  refresh?(done: () => void): void;
  /** Added to the height of the last row. */
  paddingB?: number;
  showFooter?: boolean;
}

/** A long list of rows that the screen already holds. */
export function StaticRecyclerList<Item>({
  infos = [],
  height = 100,
  paddingB = 0,
  ...props
}: StaticRecyclerListProps<Item>) {
  const { renderItem, refresh, showFooter } = props;
  const [refreshing, setRefreshing] = useState(false);
  const pull = () => {
    setRefreshing(true);
    refresh?.(() => setRefreshing(false));
  };
  return (
    <FlashList
      data={infos}
      numColumns={props.halfWidth ? 2 : 1}
      renderItem={({ item, index }) => (
        <View style={{ minHeight: height }}>
          <SectionBoundary>
            <Row item={item} index={index} renderItem={renderItem} />
          </SectionBoundary>
        </View>
      )}
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={{ paddingBottom: paddingB }}
      ListFooterComponent={showFooter ? <ListFooter /> : undefined}
      refreshControl={refresh && <PullRefresh refreshing={refreshing} onRefresh={pull} />}
    />
  );
}

interface RowProps<Item> extends Pick<StaticRecyclerListProps<Item>, 'renderItem'> {
  item: Item;
  index: number;
}

/** A component of its own, so that the boundary around it contains its errors. */
const Row = <Item,>({ item, index, renderItem }: RowProps<Item>) => renderItem(item, index);
