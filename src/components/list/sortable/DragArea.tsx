import type { ReactNode } from 'react';

export interface DragAreaProps {
  isDragging: boolean;
  onDropped(): void;
  children: ReactNode;
}

/** Around rows that can be dragged: the one in hand takes no taps. On phones the gesture itself sees to that. */
export const DragArea = ({ children }: DragAreaProps) => children;
