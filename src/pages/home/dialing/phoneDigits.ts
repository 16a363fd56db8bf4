export const mobileLength = 11;

/** Groups the digits of a mobile number: 138 0512 0001. */
export const inGroups = (number: string) =>
  [number.slice(0, 3), number.slice(3, 7), number.slice(7)].filter(Boolean).join(' ');

/** The mobile number in a pasted text, however it is written there. */
export function mobileIn(text: string): string | undefined {
  const digits = text.replace(/\D/g, '');
  return digits.length === mobileLength ? digits : undefined;
}
