import { randomBy } from '../../../sandbox/pictures/randomBy';

const sheet = (width: number, height: number, colour: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
    <rect width="${width}" height="${height}" fill="${colour}"/>${content}</svg>`;

/** Lines in the place of what is written. */
const lines = (x: number, y: number, widths: readonly number[], step = 34) =>
  widths
    .map((width, i) => `<rect x="${x}" y="${y + i * step}" width="${width}" height="12" rx="6" fill="#8FA9BF"/>`)
    .join('');

/** Both sides of an ID card, without anything that could be taken for a real one. */
export const idFront = () =>
  sheet(
    480,
    300,
    '#E6F0F7',
    `${lines(36, 50, [110, 170, 210, 230])}${lines(36, 236, [300])}
    <rect x="330" y="46" width="114" height="142" rx="8" fill="#CFE0EC"/>
    <circle cx="387" cy="98" r="26" fill="#9DB8CC"/><path d="M343 188c0-34 20-50 44-50s44 16 44 50z" fill="#9DB8CC"/>`,
  );
/**
 * The smaller circle has the colour of the sheet, which turns the larger one into a ring; the two
 * colours must change together.
 */
export const idBack = () =>
  sheet(
    480,
    300,
    '#F3ECE6',
    `<circle cx="84" cy="84" r="42" fill="#D9A08C"/><circle cx="84" cy="84" r="24" fill="#F3ECE6"/>
    ${lines(160, 62, [250, 190])}${lines(130, 206, [240, 280])}`,
  );

/**
 * The right column has only three bars, the last ending at 248, which leaves room for the ring
 * that begins at 273.
 */
export const licence = () =>
  sheet(
    600,
    420,
    '#FBF7EC',
    `<rect x="18" y="18" width="564" height="384" fill="none" stroke="#D8BE7C" stroke-width="6"/>
    <circle cx="300" cy="72" r="24" fill="#D99A6C"/>${lines(200, 112, [200])}
    ${lines(64, 168, [210, 180, 220, 160, 200])}${lines(326, 168, [190, 210, 150])}
    <circle cx="480" cy="318" r="42" fill="none" stroke="#D97C6C" stroke-width="6"/>`,
  );

/** Looks like a code to scan, and leads nowhere. */
export function code(seed: string) {
  const random = randomBy(seed);
  const [count, size] = [25, 12];
  // Keeps 8 × 8 cells free in three corners. The bottom right stays in use, since there `y > 16`
  // also asks for `x < 8`.
  const isCorner = (x: number, y: number) => (x < 8 || x > 16) && (y < 8 || (y > 16 && x < 8));
  // Corner cells are dropped before `random` is called, so a change to `isCorner` also changes the
  // pattern elsewhere.
  const dots = Array.from({ length: count * count }, (_, i) => [i % count, Math.floor(i / count)] as const)
    .filter(([x, y]) => !isCorner(x, y) && random() < 0.48)
    .map(([x, y]) => `<rect x="${(x + 2) * size}" y="${(y + 2) * size}" width="${size}" height="${size}"/>`);
  // Places in cells, with the margin of two already counted: 20 + 7 = 27 is where the grid of 25
  // ends. A stroke lies half on each side of its path, so a frame of 6 starting half a cell in
  // covers exactly 7.
  const corners = [
    [2, 2],
    [20, 2],
    [2, 20],
  ].map(
    ([x = 0, y = 0]) =>
      `<rect x="${(x + 0.5) * size}" y="${(y + 0.5) * size}" width="${6 * size}" height="${6 * size}" fill="none" stroke="#000" stroke-width="${size}"/>
      <rect x="${(x + 2) * size}" y="${(y + 2) * size}" width="${3 * size}" height="${3 * size}"/>`,
  );
  return sheet((count + 4) * size, (count + 4) * size, '#fff', [...dots, ...corners].join(''));
}
