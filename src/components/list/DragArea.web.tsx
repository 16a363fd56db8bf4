import type { MouseEvent } from 'react';
import type { DragAreaProps } from './DragArea';

/** A browser takes the drop of a row for a tap on it. */
export const DragArea = ({ isDragging, children }: DragAreaProps) => (
  <div onClickCapture={(event: MouseEvent) => isDragging && event.stopPropagation()} style={{ display: 'contents' }}>
    {children}
  </div>
);
