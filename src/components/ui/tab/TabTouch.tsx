import { Touch, type TouchProps } from '../Touch';

/** One of several choices of which one is open, however they are drawn; the open one can't be pressed again. */
export const TabTouch = ({ active, disabled, ...props }: TouchProps & { active: boolean }) => (
  <Touch {...props} accessibilityRole="tab" aria-selected={active} disabled={active || disabled} />
);
