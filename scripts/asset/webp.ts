// Needs Debian's webp. Draws the moving pictures: the selected tabs and the loading sign.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { houseOutline } from './drawing/houseOutline';
import { withPage } from './withPage';

/** Draws the picture as it looks after the given part, 0 to 1, of its time. */
type Frame = (time: number) => string;

const clamp = (value: number) => Math.min(1, Math.max(0, value));

/** Runs from 0 to 1 between two moments, swinging a little past its end. */
const spring = (time: number, start: number, end: number) => {
  // Runs from -1 at `start` to 0 at `end`, and stays there outside the two.
  const t = clamp((time - start) / (end - start)) - 1;
  // Gives 1 - 2.7 + 1.7 = 0 at the start and 1 at the end. In between it peaks near 1.1, at t of
  // about -0.42, so users that can't go past 1 have to clamp it.
  return 1 + 2.7 * t ** 3 + 1.7 * t ** 2;
};

/**
 * Moves the point to the origin, scales, and moves it back, so that (x, y) stays where it is.
 */
const scaled = (x: number, y: number, scale: number, content: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale}) translate(${-x} ${-y})">${content}</g>`;

const icon = (content: string) =>
  `<svg width="66" height="66" viewBox="0 0 24 24" fill="none" stroke="#0090FF" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${content}</svg>`;

const workstation: Frame = (time) =>
  icon(
    [
      [3, 3],
      [14, 3],
      [14, 14],
      [3, 14],
    ]
      .map(([x = 0, y = 0], index) => {
        // The tiles start 0.14 apart. The last one runs from 0.42 to 0.97, so all are at rest in
        // the final frame.
        const shown = spring(time, index * 0.14, index * 0.14 + 0.55);
        const fill = index === 1 ? '#FFC94D' : '#A1D3FF';
        const tile = `<rect x="${x}" y="${y}" width="7" height="7" rx="1.6" fill="${fill}" fill-opacity="${clamp(shown)}"/>`;
        // Grows around the tile's middle, 3.5 being half its side. At the peak of the spring the
        // scale is briefly about 1.03.
        return scaled(x + 3.5, y + 3.5, 0.72 + 0.28 * shown, tile);
      })
      .join(''),
  );

const information: Frame = (time) => {
  const shown = spring(time, 0, 0.5);
  const bubble = `<path d="M12 3.5a8.7 8.3 0 1 1-4.2 15.6L3.4 20.4l1.4-4A8.7 8.3 0 0 1 12 3.5Z" fill="#A1D3FF" fill-opacity="${clamp(shown)}"/>`;
  const dots = [8.2, 12, 15.8].map((x, index) => {
    // The dots follow each other by 0.15, and the third ends at 1, just in time for the last
    // frame. A later start would leave it unfinished in the picture that stays.
    const size = 1.25 * spring(time, 0.3 + index * 0.15, 0.7 + index * 0.15);
    // Rounding in `spring` can give a value just below 0 at the start, and a radius mustn't be
    // negative.
    return `<circle cx="${x}" cy="11.9" r="${Math.max(0, size)}" fill="${index === 2 ? '#FF9A1F' : '#0090FF'}" stroke="none"/>`;
  });
  // Scales around the lower left, near the bubble's tip, so it seems to grow out of it. The dots
  // are inside the group and grow along.
  return icon(scaled(4, 20, 0.8 + 0.2 * shown, bubble + dots.join('')));
};

const mine: Frame = (time) => {
  const head = spring(time, 0, 0.55);
  // Overlaps with the head, which has been moving since 0, and ends at 0.9. The body rises by 1.8
  // while the head comes down by 2.
  const body = spring(time, 0.25, 0.9);
  return icon(`
    <path d="M4 20.6v-1a6 6 0 0 1 6-6h4a6 6 0 0 1 6 6v1Z" fill="#A1D3FF" fill-opacity="${clamp(body)}" transform="translate(0 ${1.8 - 1.8 * body})"/>
    <circle cx="12" cy="${5.2 + 2 * head}" r="4" fill="#FFE3A3" fill-opacity="${clamp(head)}"/>`);
};

/** A light runs round the house. */
const loading: Frame = (
  time,
) => `<svg width="240" height="240" viewBox="-10 -10 80 80" fill="none" stroke-linecap="round">
    <path d="${houseOutline}" fill="#ECF7FF" stroke="#CFE8FF" stroke-width="4"/>
    <path d="${houseOutline}" stroke="#0090FF" stroke-width="4" pathLength="100" stroke-dasharray="30 70" stroke-dashoffset="${-100 * time}"/>
    <path d="M18 27H42M30 27V45" stroke="#0090FF" stroke-width="6.6" opacity=".8"/>
  </svg>`;

/**
 * At 40 ms a frame, 20 frames last 0.8 seconds and 36 last 1.44. `size` must match the width and
 * height in the drawing's own SVG, or it would be cropped or padded.
 */
const pictures: { name: string; size: number; frames: number; loops: boolean; draw: Frame }[] = [
  { name: 'img/tab/workstation', size: 66, frames: 20, loops: false, draw: workstation },
  { name: 'img/tab/information', size: 66, frames: 20, loops: false, draw: information },
  { name: 'img/tab/mine', size: 66, frames: 20, loops: false, draw: mine },
  { name: 'img/state/loading', size: 240, frames: 36, loops: true, draw: loading },
];

withPage(async (page) => {
  // All pictures share this folder and number their frames from 0, so each must be encoded before
  // the next one overwrites them.
  const folder = mkdtempSync(join(tmpdir(), 'frames-'));
  for (const { name, size, frames, loops, draw } of pictures) {
    await page.setViewportSize({ width: size, height: size });
    // Collects just this picture's frames, in playing order, whatever else lies in the folder.
    const files: string[] = [];
    for (let index = 0; index < frames; index++) {
      const path = join(folder, `${index}.png`);
      // A loop's last frame comes just before its first; what plays once must end on its final state.
      await page.setContent(
        `<style>body{margin:0}svg{display:block}</style>${draw(index / (loops ? frames : frames - 1))}`,
      );
      await page.screenshot({ path, omitBackground: true });
      files.push(path);
    }
    const target = fileURLToPath(new URL(`../../src/asset/${name}.webp`, import.meta.url));
    // The duration applies to the frames named after it, so the options have to precede the files.
    // A loop count of 0 means without end.
    const options = ['-loop', loops ? '0' : '1', '-min_size', '-d', '40', '-mixed', '-q', '75', '-m', '6'];
    execFileSync('img2webp', [...options, ...files, '-o', target], { stdio: 'ignore' });
  }
  rmSync(folder, { recursive: true });
});
