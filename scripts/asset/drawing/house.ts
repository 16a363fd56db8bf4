/*
 * Builds 640 by 480 pictures as SVG strings: a street of apartment buildings, a living room and a
 * floor plan. Each exported function makes one random source from its seed and takes numbers from
 * it in sequence, so adding, dropping or moving a draw shifts what the later ones get. Shapes are
 * plain strings joined from back to front, because SVG paints later elements over earlier ones.
 * Positions are absolute and agree across shapes, so moving one edge usually means moving its
 * neighbours.
 */
import { pick, randomBy } from '../../../sandbox/pictures/randomBy';

/**
 * With `slice` the drawing fills a box of another shape and is cropped rather than squeezed or
 * given bars.
 */
const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${content}</svg>`;
/**
 * `more` goes into the tag as it is, so it must be complete attributes with their quotes.
 */
const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;
/**
 * Calls `draw` in order of index, which keeps random draws inside it in a fixed sequence.
 */
const times = (count: number, draw: (i: number) => string) => Array.from({ length: count }, (_, i) => draw(i)).join('');

const skies = [
  ['#a9d3f5', '#eef7fd'],
  ['#bcdff0', '#fdf4e6'],
  ['#9fc4ea', '#e8f1fb'],
] as const;
const walls = ['#e9dfd0', '#dfe3e8', '#efe7dc', '#d9c9b4', '#e5ddd5'] as const;

/** Apartment buildings from the street. */
export function house(seed: string): string {
  const random = randomBy(seed);
  const [top, bottom] = pick(skies, random);
  // Seven blocks of 80 at steps of 95 run from -10 to 640, so they span the whole width. Their
  // feet stay at 380 while the tops vary between 120 and 250.
  const far = times(7, (i) => {
    const height = 130 + random() * 130;
    return rect(i * 95 - 10, 380 - height, 80, height, '#c4d6e6', 'opacity=".7"');
  });
  const count = 2 + Math.floor(random() * 2);
  // Both widths keep the row inside the picture: two towers end at 60 + 240 + 190 = 490, three at
  // 60 + 2 × 190 + 140 = 580.
  const width = count === 2 ? 190 : 140;
  const wall = pick(walls, random);
  const near = times(count, (i) => {
    const floors = 7 + Math.floor(random() * 3);
    return tower(60 + i * (width + 50), width, floors, wall);
  });
  const trees = times(9, (i) => {
    // The horizontal place is drawn before the size, and the colour after both. A crown reaches
    // down to 398 + size / 2, at least 408, so the street, painted later from 405, cuts it off
    // flat.
    const [x, size] = [20 + i * 75 + random() * 30, 20 + random() * 14];
    return `<circle cx="${x}" cy="${398 - size / 2}" r="${size}" fill="${pick(['#7fb48a', '#6aa57a', '#93c29a'], random)}"/>`;
  });
  const sky = `<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>${rect(0, 0, 640, 480, 'url(#s)')}`;
  const street = `${rect(0, 405, 640, 75, '#b9c0c6')}${rect(0, 405, 640, 10, '#dfe3e4')}${times(8, (i) => rect(i * 90, 446, 46, 4, '#fff', 'opacity=".8"'))}`;
  return svg(640, 480, sky + far + near + trees + street);
}

function tower(x: number, width: number, floors: number, wall: string): string {
  // Towers stand on 405, where the street begins. Seven floors give 7 × 36 + 16 = 268, so the top
  // is at 137.
  const height = floors * 36 + 16;
  const top = 405 - height;
  const columns = Math.floor(width / 46);
  // Shares the wall left between windows of 32 equally, both edges included. A width of 190 has 4
  // columns and gaps of (190 - 128) / 5 = 12.4; one of 140 has 3 columns and gaps of 11.
  const gap = (width - columns * 32) / (columns + 1);
  const windows = times(floors, (floor) =>
    times(columns, (column) => {
      const [left, y] = [x + gap + column * (32 + gap), top + 14 + floor * 36];
      return `${rect(left, y, 32, 19, '#7f9fbd')}${rect(left, y, 15, 19, '#a5c0d8')}${rect(left - 2, y + 19, 36, 4, '#fff', 'opacity=".75"')}`;
    }),
  );
  return `${rect(x, top, width, height, wall)}${rect(x + width - 16, top, 16, height, '#000', 'opacity=".08"')}${rect(x - 4, top - 6, width + 8, 8, '#8d8378')}${windows}`;
}

/** A furnished living room. */
export function room(seed: string): string {
  const random = randomBy(seed);
  const wall = pick(['#f1ece4', '#e8edf0', '#efe9e6', '#e9efe8'], random);
  const sofa = pick(['#8fa8bf', '#b9a48d', '#9db29c', '#c0908a'], random);
  const art = pick(['#d79a62', '#6f95b8', '#86a88a', '#b77f8d'], random);
  const left = random() < 0.5;
  // Window and picture swap sides. With their curtains the window takes 16 to 294 or 346 to 624,
  // which leaves the picture at 400 or 120 free.
  const [windowX, artX] = left ? [50, 400] : [380, 120];
  // The two hills reach down to 302 and 318, below the window's edge at 260. The last rectangle,
  // in the wall's colour, hides that part, so it must come after them.
  const view = `${rect(windowX, 70, 210, 190, '#cfe6f7')}<circle cx="${windowX + 60}" cy="250" r="52" fill="#a9cfa9"/><circle cx="${windowX + 150}" cy="258" r="60" fill="#95c199"/>${rect(windowX, 260, 210, 60, wall)}`;
  const frame = `<path d="M${windowX} 70h210v190h-210zM${windowX + 105} 70v190" fill="none" stroke="#fff" stroke-width="9"/>${rect(windowX - 34, 56, 34, 262, '#fff', 'opacity=".75"')}${rect(windowX + 210, 56, 34, 262, '#fff', 'opacity=".75"')}`;
  const picture = `${rect(artX, 110, 110, 80, '#fff')}${rect(artX + 8, 118, 94, 64, art, 'opacity=".65"')}<circle cx="${artX + 70}" cy="140" r="13" fill="#fff" opacity=".8"/>`;
  const floor = `${rect(0, 335, 640, 145, '#d3b995')}${times(5, (i) => rect(0, 352 + i * 27, 640, 1.5, '#b99d77'))}<ellipse cx="320" cy="432" rx="230" ry="34" fill="#f3eee6"/>`;
  const couch = `<g fill="${sofa}">${rect(185, 262, 270, 90, sofa, 'rx="18"')}${rect(160, 296, 46, 84, sofa, 'rx="16"')}${rect(434, 296, 46, 84, sofa, 'rx="16"')}</g>${rect(200, 326, 118, 42, '#fff', 'rx="9" opacity=".28"')}${rect(322, 326, 118, 42, '#fff', 'rx="9" opacity=".28"')}${rect(222, 290, 44, 40, art, 'rx="8"')}`;
  const table = `<ellipse cx="320" cy="418" rx="78" ry="15" fill="#8a6b4c"/>${rect(255, 418, 6, 32, '#75593e')}${rect(379, 418, 6, 32, '#75593e')}`;
  return svg(640, 480, rect(0, 0, 640, 340, wall) + view + frame + picture + floor + couch + table);
}

const rooms = { living: '客厅', bed: '卧室', second: '次卧', kitchen: '厨房', bath: '卫生间', balcony: '阳台' };

/** A flat of two or three rooms, seen from above. */
export function floorPlan(seed: string): string {
  const random = randomBy(seed);
  // Moves the walls in steps of 12: `split` lies between 270 and 330, `lower` between 210 and 258.
  // Rounding makes the two outermost values half as likely as the others.
  const split = 270 + Math.round(random() * 5) * 12;
  const lower = 210 + Math.round(random() * 4) * 12;
  // Neighbours use the same expressions for a shared edge, so the plan stays closed wherever the
  // walls fall. With `split` at 270 the lower row is cut at 60, 200, 320 and 580.
  const cells: [x: number, y: number, right: number, bottom: number, name: string][] = [
    [60, 50, split, lower, rooms.bed],
    [60, lower, split - 70, 400, rooms.second],
    [split - 70, lower, split + 50, 400, rooms.bath],
    [split, 50, 580, lower, rooms.living],
    [split + 50, lower, 580, 400, rooms.kitchen],
    [split, 400, 580, 445, rooms.balcony],
  ];
  // The white bar of 8 opens a gap in the top wall, whose stroke is 7 thick. A cell must come
  // after the one above it, or that one's bottom wall would be painted over the gap.
  const drawn = cells.map(
    ([x, y, right, bottom, name]) =>
      `${rect(x, y, right - x, bottom - y, name === rooms.bath || name === rooms.kitchen ? '#e7f0f5' : '#faf5ec', 'stroke="#4d5866" stroke-width="7"')}${rect(x + 14, y - 4, 34, 8, '#fff')}<text x="${(x + right) / 2}" y="${(y + bottom) / 2 + 7}" text-anchor="middle" font-size="19" font-family="sans-serif" fill="#5b6675">${name}</text>`,
  );
  return svg(640, 480, rect(0, 0, 640, 480, '#fff') + drawn.join(''));
}
