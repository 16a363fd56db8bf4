import type { MouseEvent } from 'react';
import type { DragAreaProps } from './DragArea';

/** A browser takes the drop of a row for a click on it: that one click is ignored. */
export function DragArea({ isDragging, onDropped, children }: DragAreaProps) {
  const drop = (event: MouseEvent) => {
    event.stopPropagation();
    onDropped();
  };
  return (
    <div onClickCapture={isDragging ? drop : undefined} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
