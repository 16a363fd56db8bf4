import type { Firm } from '../firm';

const areas: ((firm: Firm) => unknown)[] = [];

/** An area's records: made with the firm from the area's start data, each sandbox having its own. */
export function records<Kept>(start: (firm: Firm) => Kept): (firm: Firm) => Kept {
  const kept = new WeakMap<Firm, Kept>();
  const recordsOf = (firm: Firm) => {
    const known = kept.get(firm);
    if (known) return known;
    const made = start(firm);
    kept.set(firm, made);
    return made;
  };
  areas.push(recordsOf);
  return recordsOf;
}

/** Makes the first records of all areas, so that none depends on what was done before somebody asked for it. */
export function makeRecords(firm: Firm) {
  for (const recordsOf of areas) recordsOf(firm);
}
