import type { Firm } from '../firm';

/** An area's records: made from its start data when first asked for, each sandbox having its own. */
export function records<Kept>(start: (firm: Firm) => Kept): (firm: Firm) => Kept {
  const kept = new WeakMap<Firm, Kept>();
  return (firm) => {
    const known = kept.get(firm);
    if (known) return known;
    const made = start(firm);
    kept.set(firm, made);
    return made;
  };
}
