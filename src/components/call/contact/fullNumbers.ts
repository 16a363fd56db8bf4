import { useEffect, useSyncExternalStore } from 'react';

/** Numbers by key; null while one is being requested. */
type Numbers = ReadonlyMap<string, string | null>;

let numbers: Numbers = new Map();
const listeners = new Set<() => void>();

function listen(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function change(next: Numbers) {
  numbers = next;
  for (const listener of listeners) listener();
}

/** Without `full` the number is forgotten. */
export function setNumber(key: string, full?: string | null) {
  const next = new Map(numbers);
  if (full === undefined) next.delete(key);
  else next.set(key, full);
  change(next);
}

/** Called when a request ends, so that a number that it didn't bring is no longer waited for. */
export const endWait = (key: string) => numbers.get(key) === null && setNumber(key);

/** Numbers that are still being requested stay, for the next card that shows them. */
const forget = (owner: string) =>
  change(new Map([...numbers].filter(([key, full]) => full === null || !key.startsWith(owner))));

/**
 * Unmasked phone numbers that were looked up. They are forgotten when the card that shows them closes. One that arrives
 * later, and may have been paid for, waits for the next opening of that card.
 */
export function useFullNumbers(owner: string): Numbers {
  useEffect(() => () => forget(owner), [owner]);
  return useSyncExternalStore(listen, () => numbers);
}
