import type { ReactNode } from 'react';

/** Where a phone keeps the size of a screen that another one covers there is nothing to do; browsers don't. */
export const WhileShown = ({ children }: { children: ReactNode }) => children;
