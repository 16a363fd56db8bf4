import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';

/** The place to which the user has scrolled in a list of rows. */
export function useScrollPlace<Row>(idKey: keyof Row) {
  const scroller = useRef<FlashListRef<object>>(null);
  const [restarts, setRestarts] = useState(0);
  const [isHeld, setHeld] = useState(false);
  // The scroller holds on to the uppermost row. Where that one has moved among the others, like a pinned one, a new key
  // keeps the scroller from following it.
  const [moved, setMoved] = useState<{ key?: unknown; times: number }>({ times: 0 });
  const restart = () => setRestarts((count) => count + 1);
  const isScrolled = () => Boolean(scroller.current?.getAbsoluteLastScrollOffset());
  const keyOf = (row: Row) => (row[idKey] === moved.key ? `${row[idKey]} ${moved.times}` : String(row[idKey]));

  return {
    scroller,
    /** The key of the scroller: with another one it starts anew. */
    restarts,
    /**
     * What the scroller needs to hold on to these rows. They have their keys from the start, since it hands the views to
     * other rows when those change, also under a finger.
     */
    held(rows: readonly Row[] = []) {
      // Of rows with the same key, or without one, the scroller would draw only the last.
      const places = new Map<unknown, number>();
      rows.forEach((row, place) => {
        if (!places.has(row[idKey])) places.set(row[idKey], place);
      });
      return {
        keyExtractor: (row: object, place: number) =>
          places.get((row as Row)[idKey]) === place ? keyOf(row as Row) : `#${place}`,
        maintainVisibleContentPosition: { disabled: !isHeld },
      };
    },
    /** From now on the rows on screen stay where they are when others come above them. */
    hold() {
      setHeld(isScrolled());
      // The scroller would go back to the row that it held the last time.
      if (isHeld && !isScrolled()) restart();
    },
    goToTop() {
      setHeld(false);
      if (isHeld || !scroller.current) restart();
      // A list that is pulled on an iPhone stands above its start, where its spinner is.
      else if (scroller.current.getAbsoluteLastScrollOffset() >= 0)
        scroller.current.scrollToOffset({ offset: 0, animated: false });
    },
    /** Called when the rows were loaded anew. */
    reloaded(before: Row[], after: Row[]) {
      if (!scroller.current || !isScrolled()) return;
      const key = before[scroller.current.computeVisibleIndices().startIndex]?.[idKey];
      const [above, below] = besides(before, idKey, key);
      const [newAbove, newBelow] = besides(after, idKey, key);
      if (above !== newAbove && below !== newBelow) setMoved(({ times }) => ({ key, times: times + 1 }));
    },
  };
}

/** The keys of the rows above and below one. */
function besides<Row>(rows: Row[], idKey: keyof Row, key: unknown) {
  const place = rows.findIndex((row) => row[idKey] === key);
  return [rows[place - 1]?.[idKey], rows[place + 1]?.[idKey]];
}
