// What the phone's engine has beyond ES2022, which is all that `src` may use (`tsc --noEmit -p src`).
// It lacks toSorted, groupBy, fromAsync, iterator helpers and most of Intl.

interface ReadonlyArray<T> {
  findLast(wanted: (item: T, index: number, list: readonly T[]) => unknown): T | undefined;
  findLastIndex(wanted: (item: T, index: number, list: readonly T[]) => unknown): number;
  toReversed(): T[];
}

interface Array<T> {
  findLast(wanted: (item: T, index: number, list: T[]) => unknown): T | undefined;
  findLastIndex(wanted: (item: T, index: number, list: T[]) => unknown): number;
  toReversed(): T[];
}
