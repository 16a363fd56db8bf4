import type { LeastLength } from './types';

/** A page is told of its recording all the time. */
export const leastLength: LeastLength = () => 0;
