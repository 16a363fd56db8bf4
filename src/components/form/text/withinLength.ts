/**
 * What a box holds that shortens its text itself. One more character in a full box would push out the last one: the box
 * then keeps what was there.
 */
export const withinLength = (typed: string, before = '', maxLength = Number.POSITIVE_INFINITY) =>
  before.length === maxLength && typed.length === maxLength + 1 ? before : typed.slice(0, maxLength);
