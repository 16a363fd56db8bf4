import type { ReactNode } from 'react';
import { useDrawn } from '../ui/screen/useDrawn';

interface PortionsProps<Item> {
  items: readonly Item[];
  /** How many items a portion has. */
  size: number;
  /** Stands in place of the next portion until it is drawn. */
  missing?: ReactNode;
  renderPortion(items: readonly Item[]): ReactNode;
}

/** Many items in the middle of a page, one portion after the other: hundreds drawn at once would freeze it. */
export function Portions<Item>({ items, ...props }: PortionsProps<Item>) {
  const { size, missing, renderPortion } = props;
  const isDrawn = useDrawn();
  const hasMore = items.length > size;
  return (
    <>
      {renderPortion(items.slice(0, size))}
      {hasMore && (isDrawn ? <Portions {...props} items={items.slice(size)} /> : missing)}
    </>
  );
}
