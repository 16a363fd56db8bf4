/** An edited list with what others have added and removed since the editor was `opened`. */
export function mergedList<Item>(now: readonly Item[], opened: readonly Item[], edited: readonly Item[]): Item[] {
  const kept = edited.filter((item) => !opened.includes(item) || now.includes(item));
  const added = now.filter((item) => !opened.includes(item) && !edited.includes(item));
  return [...kept, ...added];
}
