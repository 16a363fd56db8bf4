const numbersOf = (version: string) => version.replace(/^v/i, '').split('.').map(Number);

/** Compares part by part as numbers, so that 1.7.10 comes after 1.7.2; a missing part is 0. */
export function isNewerVersion(version: string, than: string): boolean {
  const [left, right] = [numbersOf(version), numbersOf(than)];
  const length = Math.max(left.length, right.length);
  for (let i = 0; i < length; i++) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}
