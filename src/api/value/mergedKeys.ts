import { partsOf } from './partsOf';

/** Keys joined by "|" as they are `now`, with nothing but what an edit has added and taken away since it was `opened`. */
export function mergedKeys(now?: string, opened?: string, edited?: string): string {
  const [stored, before, after] = [partsOf(now), partsOf(opened), partsOf(edited)];
  const kept = stored.filter((key) => after.includes(key) || !before.includes(key));
  const added = after.filter((key) => !before.includes(key) && !stored.includes(key));
  return [...kept, ...added].join('|');
}
