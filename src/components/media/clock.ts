/**
 * Turns seconds into clock text: fractions are cut off and short numbers padded, 9.7 giving 09.
 */
const two = (amount: number) => String(Math.floor(amount)).padStart(2, '0');

/** 05:09; an hour is 60:00. */
export const toMinutes = (seconds = 0) => `${two(seconds / 60)}:${two(seconds % 60)}`;

/** 00:05:09 */
export const toHours = (seconds = 0) => `${two(seconds / 3600)}:${toMinutes(seconds % 3600)}`;
