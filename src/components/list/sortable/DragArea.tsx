import type { ReactNode } from 'react';

export interface DragAreaProps {
  isDragging: boolean;
  onDropped(): void;
  children: ReactNode;
}

/** Around rows that can be dragged: the row being dragged takes no taps. On phones the gesture itself prevents them. */
export const DragArea = ({ children }: DragAreaProps) => children;
