/**
 * What a box holds that shortens its text itself. One more character in a full box would push out the last one: the box
 * then keeps what was there. What was too long before loses nothing to an edit.
 */
export const withinLength = (typed: string, before = '', maxLength = Number.POSITIVE_INFINITY) =>
  before.length >= maxLength && typed.length === before.length + 1
    ? before
    : typed.slice(0, Math.max(maxLength, before.length));
