import type { ReactNode } from 'react';

/** Phones break no line within a date. */
export const wholeDates = (children: ReactNode) => children;
