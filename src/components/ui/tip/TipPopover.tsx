import type { ReactNode } from 'react';
import { Tooltip } from './Tooltip';

interface TipPopoverProps {
  message?: string;
  placement?: 'top' | 'bottom';
  children: ReactNode;
}

/** An explanation that opens beside what it explains. */
export const TipPopover = ({ message = '提示信息', placement = 'bottom', children }: TipPopoverProps) => (
  <Tooltip message={message} placement={placement}>
    {children}
  </Tooltip>
);
