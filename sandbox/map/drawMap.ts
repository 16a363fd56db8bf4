/*
 * Draws an invented street map as SVG around real coordinates. viewAt and tileView turn a place or
 * a tile into a View, and drawMap draws what lies in it. All shapes are laid out in pixels of zoom
 * 16 and scaled at the very end, when `at` writes a point. Nothing is kept between calls: a street
 * or building follows from its position alone, so neighbouring tiles fit together.
 */
import { randomBy } from '../pictures/randomBy';

/** Pixels of zoom 16, in which streets and waters are laid out; other zooms only scale them. */
const world = 256 * 2 ** 16;
const toX = (longitude: number) => ((longitude + 180) / 360) * world;
/**
 * Web Mercator: the equator lies at half of `world`, and y grows towards the south.
 */
const toY = (latitude: number) => ((1 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI) / 2) * world;

type Point = [x: number, y: number];

/** Longitude, latitude, half width and half height in metres. */
const lakes = [
  [120.7, 31.308, 1500, 1900],
  [120.722, 31.27, 1500, 2300],
  [120.583, 31.258, 700, 1300],
  [120.78, 31.425, 6500, 4600],
  [120.3, 31.2, 21000, 21000],
  [120.677, 31.229, 600, 750],
  [120.625, 31.3845, 500, 650],
].map(([longitude = 0, latitude = 0, width = 0, height = 0], i): Point[] => {
  // Pixels per metre. Mercator stretches by 1 / cos(latitude), so this is about 0.42 at the
  // equator and 0.49 at 31.3°.
  const scale = world / 40_075_017 / Math.cos((latitude * Math.PI) / 180);
  // Varies the radius between 0.86 and 1.14. The factors 3 and 7 must be whole for the shore to
  // close after a full turn; `i` gives each lake a shape of its own, so reordering the list
  // reshapes them.
  const wave = (angle: number) => 1 + 0.09 * Math.sin(3 * angle + i) + 0.05 * Math.sin(7 * angle + 2 * i);
  return Array.from({ length: 60 }, (_, step) => {
    const angle = (step / 30) * Math.PI;
    return [
      toX(longitude) + Math.cos(angle) * width * scale * wave(angle),
      toY(latitude) + Math.sin(angle) * height * scale * wave(angle),
    ];
  });
});

/** The moat around the old town, and the Grand Canal. */
const canals = [
  '120.609 31.291,120.606 31.303,120.607 31.318,120.612 31.327,120.626 31.33,120.641 31.327,120.6425 31.31,120.641 31.294,120.63 31.2885,120.609 31.291',
  '120.49 31.41,120.535 31.36,120.562 31.32,120.567 31.3,120.5685 31.28,120.6 31.272,120.64 31.268,120.65 31.24,120.645 31.16,120.64 31.08',
].map((line) =>
  line.split(',').map((pair): Point => {
    const [longitude, latitude] = pair.split(' ').map(Number);
    return [toX(longitude ?? 0), toY(latitude ?? 0)];
  }),
);

/**
 * Side of a grid cell in pixels of zoom 16, about 470 metres at this latitude.
 */
const block = 230;
/** Streets follow a grid that is bent everywhere a little, so that it never looks like one. */
const bent = (x: number, y: number): Point => [
  x + 70 * Math.sin(y / 830) + 26 * Math.sin(y / 290 + x / 2100),
  y + 60 * Math.sin(x / 910) + 22 * Math.sin(x / 330 + y / 1900),
];

interface View {
  /** Centre, in pixels of zoom 16. */
  x: number;
  y: number;
  zoom: number;
  width: number;
  height: number;
}

export const viewAt = (longitude: number, latitude: number, zoom: number, width: number, height: number): View => ({
  x: toX(longitude),
  y: toY(latitude),
  zoom,
  width,
  height,
});

/**
 * A tile of zoom 15 spans 512 pixels of zoom 16, so the one with x = 1 has its centre at 768.
 */
export function tileView(z: number, x: number, y: number): View {
  const size = 256 * 2 ** (16 - z);
  return { x: (x + 0.5) * size, y: (y + 0.5) * size, zoom: z, width: 256, height: 256 };
}

/** A calm street map without letters: the same streets, parks and waters at every zoom. */
export function drawMap({ x, y, zoom, width, height }: View, above = ''): string {
  const scale = 2 ** (zoom - 16);
  // The size of the picture is divided by the scale to get the stretch of world it shows: at zoom
  // 15, 256 pixels show 512.
  const [left, top] = [x - width / 2 / scale, y - height / 2 / scale];
  const [right, bottom] = [left + width / scale, top + height / scale];
  const at = ([px, py]: Point) => `${((px - left) * scale).toFixed(1)} ${((py - top) * scale).toFixed(1)}`;
  const path = (points: Point[]) => `M${points.map(at).join('L')}`;
  // Takes corners on the straight grid and bends them, so parks and buildings follow the streets
  // beside them.
  const area = (x: number, y: number, right: number, bottom: number) =>
    `${path([bent(x, y), bent(right, y), bent(right, bottom), bent(x, bottom)])}z`;

  const streets = { main: '', side: '', lane: '' };
  let parks = '';
  let buildings = '';
  // The further out, the fewer streets are worth drawing.
  const step = block * Math.max(1, 2 ** Math.round(14.2 - zoom));
  // `bent` moves a point by at most 96 pixels across and 82 down; with less margin, streets that
  // bend into the view would be missing at its edge.
  const margin = step + 120;
  // Starts at a multiple of the step, not at the edge of the view, so that adjoining tiles walk
  // the same grid lines.
  for (let gx = Math.floor((left - margin) / step) * step; gx < right + margin; gx += step)
    for (let gy = Math.floor((top - margin) / step) * step; gy < bottom + margin; gy += step) {
      // Every fourth line of the current grid is a main street: with a step of 230 those at 0,
      // 920, 1840 and so on.
      const kind = (value: number) => (Math.round(value / step) % 4 === 0 ? 'main' : 'side');
      // Five points for each side of a cell let the line follow the bend; cells that meet share
      // their end points, so no gap shows.
      const along = [0, 0.25, 0.5, 0.75, 1];
      streets[kind(gx)] += path(along.map((part) => bent(gx, gy + part * step)));
      streets[kind(gy)] += path(along.map((part) => bent(gx + part * step, gy)));
      if (zoom < 14) continue;
      // Seeded by the cell's corner, so each tile that touches the cell draws the same one. From
      // zoom 14 on the step is 230, which keeps the seeds equal across zooms. The draws before an
      // early `continue` must keep their order, or a cell would change on zooming in.
      const random = randomBy(`${gx} ${gy}`);
      const [first, second] = [gx + (0.35 + random() * 0.3) * step, gy + (0.35 + random() * 0.3) * step];
      if (random() < 0.09) {
        parks += area(gx + 0.07 * step, gy + 0.07 * step, gx + 0.93 * step, gy + 0.93 * step);
        continue;
      }
      streets.lane += path(along.map((part) => bent(first, gy + part * step)));
      if (random() < 0.7) streets.lane += path(along.map((part) => bent(gx + part * step, second)));
      if (zoom < 16) continue;
      // One strip on either side of the upright lane, each with up to seven rows. The lane lies
      // 0.35 to 0.65 into the cell, so a strip is at least 80.5 wide, and a building at least 29.5
      // after the gaps. Rows close to the crossing lane are left out, even where that lane isn't
      // drawn.
      for (const [start, end] of [
        [gx, first],
        [first, gx + step],
      ] as const)
        for (let row = gy + 14; row + 26 < gy + step; row += 30)
          if (Math.abs(row + 8 - second) > 14 && random() < 0.75)
            buildings += area(start + 13, row, end - 13 - random() * 25, row + 15);
    }

  /** Rounds the corners: each point only draws the line towards itself. */
  const curve = (points: Point[]) => {
    // `slice(1)` shifts the index, so points[i] is the point before this one.
    const halfway = points.slice(1).map(([px, py], i): Point => {
      const [fromX, fromY] = points[i] ?? [px, py];
      return [(fromX + px) / 2, (fromY + py) / 2];
    });
    // Each inner point only pulls the curve, which runs from the middle of one segment to the
    // middle of the next; the first and last half segments stay straight.
    const bends = points.slice(1, -1).map((point, i) => `Q${at(point)} ${at(halfway[i + 1] ?? point)}`);
    return `${path([...points.slice(0, 1), ...halfway.slice(0, 1)])}${bends.join('')}L${at(points.at(-1) ?? [0, 0])}`;
  };
  const isNear = (points: Point[]) => {
    // Compares bounding boxes, so a lake that surrounds the whole view counts as near too.
    const [xs, ys] = [points.map(([px]) => px), points.map(([, py]) => py)];
    return Math.min(...xs) < right && Math.max(...xs) > left && Math.min(...ys) < bottom && Math.max(...ys) > top;
  };
  const water = lakes.filter(isNear).map((points) => `${path(points)}z`);
  const rivers = canals.filter(isNear).map(curve);
  // Lines grow more slowly than the map: 1 at zoom 16, held at 1.7 by zoom 18 and at 0.55 by zoom
  // 12.
  const thick = Math.min(1.7, Math.max(0.55, scale ** 0.45));
  // An empty path stays an empty string and adds no element.
  const line = (d: string, colour: string, size: number) =>
    d && `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${(size * thick).toFixed(1)}"/>`;
  const fill = (d: string, colour: string) => d && `<path d="${d}" fill="${colour}"/>`;
  // Later shapes cover earlier ones: each wide line lies under a narrower one that leaves its rim,
  // main streets cross the rivers like bridges, and lakes hide the streets below them. `above`
  // goes in last and unchanged, as SVG markup in pixels of the picture.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><rect width="100%" height="100%" fill="#f3f2ee"/><g stroke-linejoin="round">${fill(parks, '#d3eac6')}${fill(buildings, '#e6e3dc')}${line(streets.lane, '#fff', 3.5)}${line(streets.side, '#e0ddd5', 8)}${line(streets.side, '#fff', 6)}${line(rivers.join(''), '#b0d5f1', 14)}${line(streets.main, '#ecd59a', 12)}${line(streets.main, '#fdeec4', 9.5)}${fill(water.join(''), '#b0d5f1')}</g>${above}</svg>`;
}
