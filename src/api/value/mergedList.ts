/** A list as it is `now`, with nothing but what an edit has added and taken away since it was `opened`. */
export function mergedList<Item>(now: readonly Item[], opened: readonly Item[], edited: readonly Item[]): Item[] {
  const kept = now.filter((item) => edited.includes(item) || !opened.includes(item));
  const added = edited.filter((item) => !opened.includes(item) && !now.includes(item));
  return [...kept, ...added];
}
