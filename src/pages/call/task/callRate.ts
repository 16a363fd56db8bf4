/** How many of the calls were answered, "33.33%"; nothing as long as none was. */
export function callRate(answered: number | undefined, made: number | undefined, digits: number): string | undefined {
  if (!answered || !made) return undefined;
  return `${Number(((answered / made) * 100).toFixed(digits))}%`;
}
