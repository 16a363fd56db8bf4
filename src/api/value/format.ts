/** Seconds as hours, minutes and seconds; parts that are zero are left out. */
export function toTime(seconds: number | undefined, units = { hour: 'h', minute: 'm', second: 's' }): string {
  if (!seconds) return '';
  const parts: [number, string][] = [
    [Math.floor(seconds / 3600), units.hour],
    [Math.floor((seconds % 3600) / 60), units.minute],
    [seconds % 60, units.second],
  ];
  return parts
    .filter(([amount]) => amount > 0)
    .map(([amount, unit]) => `${amount}${unit}`)
    .join('');
}

/** An amount with thousands separators, rounded up to the given decimals. */
export function toMoney(value: unknown, decimals = 2, point = '.', separator = ','): string {
  const read = Number(String(value ?? '').replace(/[^\d+\-Ee.]/g, ''));
  // Without the noise of a sum: 0.30000000000000004 is no cent more than 0.3.
  const amount = Number.isFinite(read) ? Number(read.toPrecision(14)) : 0;
  const places = Number.isFinite(decimals) ? Math.abs(decimals) : 0;
  const [whole = '0', fraction = ''] = plain(places ? raised(amount, places) : Math.round(amount)).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, separator);
  return places ? `${grouped}${point}${fraction.padEnd(places, '0')}` : grouped;
}

/** Rounds up on the written digits, since binary fractions would make 1.11 of 1.1. */
function raised(amount: number, places: number): number {
  const [, fraction = ''] = plain(amount).split('.');
  if (fraction.length <= places) return amount;
  const units = Math.ceil(Number(`${plain(amount)}e${places}`));
  return Number(`${units}e-${places}`);
}

/** Decimal digits without an exponent; -0 reads 0. */
function plain(amount: number): string {
  const text = String(amount || 0);
  return text.includes('e') ? amount.toFixed(20).replace(/\.?0+$/, '') : text;
}

/** Trimmed, and with every run of blanks or line breaks inside as one blank. */
export const oneLine = (text: string) => text.trim().replace(/\s+/g, ' ');

/** The day of a time as the backend writes it. */
export function dayOf(time: string): string;
export function dayOf(time?: string): string | undefined;
export function dayOf(time?: string) {
  return time?.replace(/[T ].*/, '');
}

/** The first characters of a longer text. An emoji is one of them, though it takes two places. */
export function shortened(text: string, longest: number): string {
  const characters = Array.from(text);
  return characters.length > longest ? `${characters.slice(0, longest).join('')}...` : text;
}
