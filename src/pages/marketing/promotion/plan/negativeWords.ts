const listed = (words = '') => words.split(',').flatMap((word) => word.trim() || []);

/** Edited words with what others have added and removed since the editor was opened with `opened`. */
export function withOthers(edited: string, opened?: string, now?: string): string {
  const [before, current, own] = [listed(opened), listed(now), listed(edited)];
  const kept = own.filter((word) => !before.includes(word) || current.includes(word));
  const added = current.filter((word) => !before.includes(word) && !own.includes(word));
  return [...kept, ...added].join(',');
}
