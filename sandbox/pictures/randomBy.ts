/** Numbers from 0 to 1 that follow from a seed: drawn things look the same each time. */
export function randomBy(seed: string): () => number {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9;
    const mixed = Math.imul(state ^ (state >>> 13), 3266489917);
    return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
  };
}

/** One of the items; the result can be undefined only for a list that may be empty. */
export function pick<const Items extends readonly [unknown, ...unknown[]]>(
  items: Items,
  random: () => number,
): Items[number];
export function pick<Item>(items: readonly Item[], random: () => number): Item | undefined;
export function pick(items: readonly unknown[], random: () => number) {
  return items[Math.floor(random() * items.length)];
}
