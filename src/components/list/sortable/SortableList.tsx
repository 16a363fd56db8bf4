import type { ReactNode } from 'react';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { ListSkeleton } from '../skeleton/ListSkeleton';

export type DropOnto<Row> = (now: readonly Row[]) => Row[];

export interface SortableListProps<Row> {
  records: readonly Row[];
  /** What tells the records apart. */
  keyOf(record: Row): string;
  renderItem(record: Row, index: number): ReactNode;
  /**
   * All records in their new order, once a row was dropped at another place. Others may have changed the stored order
   * meanwhile: a screen that reads it again before it saves uses `onto` to move only the dropped row in it.
   */
  onOrder(records: Row[], onto: DropOnto<Row>): void;
  /** The rows stay where they are, as while the last order is saved or loaded anew. */
  disabled?: boolean;
}

// Loaded on demand: only few screens sort, and the packages for gestures and animations are large.
const SortableRows = lazyComponent(() => import('./SortableRows').then((m) => m.SortableRows));

/**
 * A short list whose rows are put in order by hand: a long press picks one up. It draws all rows at once and scrolls by
 * itself. After a drop the screen puts the new order into `records` at once, and then saves it.
 */
export const SortableList = <Row,>(props: SortableListProps<Row>) => (
  <LoadBoundary name="SortableList" loading={<ListSkeleton />}>
    <SortableRows {...(props as unknown as SortableListProps<unknown>)} />
  </LoadBoundary>
);
