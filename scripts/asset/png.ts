// Draws the pictures that phones and browsers want as PNG: app icons and splash.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { houseOutline } from './drawing/houseOutline';
import { withPage } from './withPage';

/**
 * The slash at the end matters: without it, names would resolve beside `img` instead of inside it.
 */
const folder = new URL('../../src/asset/img/', import.meta.url);
const read = (name: string) => readFileSync(new URL(`${name}.svg`, folder), 'utf8');

/**
 * Two strokes that form a T, in the same square of 60 as the house's outline.
 */
const letter = 'M17 26.5H43M30 26.5V46';
/**
 * Left open on purpose: each user adds its own `fill` and closes the tag.
 */
const light = `<rect x="38.2" y="36.5" width="8.4" height="8.4" rx="2.4"`;

/**
 * Content is always drawn in units of 60, whatever the size in pixels; at 1024 one unit is about
 * 17 pixels.
 */
const svg = (size: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 60 60">${content}</svg>`;

/** Sets a drawing of 60 × 60 in the middle at the given share of the picture. */
const centred = (scale: number, content: string) =>
  `<g transform="translate(30 30) scale(${scale}) translate(-30 -29.5)">${content}</g>`;

const whiteHouse = `
  <path d="${houseOutline}" fill="#fff"/>
  <path d="${letter}" fill="none" stroke="#0084F0" stroke-width="7.2" stroke-linecap="round"/>
  ${light} fill="#FFB92E"/>`;

const background = `
  <defs><linearGradient id="back" x1="0" y1="0" x2="1" y2="1">
    <stop offset="0" stop-color="#45B4FF"/><stop offset="1" stop-color="#0072DE"/>
  </linearGradient></defs>
  <rect width="60" height="60" fill="url(#back)"/>`;

// Android keeps only the outline of a notification icon, so the letter is cut out.
const silhouette = `
  <mask id="cut">
    <rect width="60" height="60" fill="#fff"/>
    <path d="${letter}" stroke="#000" stroke-width="7.6" stroke-linecap="round"/>
    ${light} fill="#000"/>
  </mask>
  <path d="${houseOutline}" fill="#fff" mask="url(#cut)"/>`;

const splash = `<div style="display:grid;justify-items:center;align-content:center;gap:12px;height:400px">
  <div style="zoom:3">${read('brand/logo')}</div><div style="zoom:4.6;margin-top:-6px">${read('brand/lettering')}</div></div>`;

/**
 * The size sets both sides of the browser's viewport, and for the SVG entries also that of the
 * drawing. At a share of 0.62, a drawing of 60 units takes about 635 of 1024 pixels.
 */
const pictures: [name: string, size: number, html: string][] = [
  ['brand/icon', 1024, svg(1024, background + centred(0.62, whiteHouse))],
  ['brand/adaptive', 1024, svg(1024, centred(0.52, read('brand/logo')))],
  ['brand/splash', 400, splash],
  ['brand/favicon', 64, svg(64, read('brand/logo'))],
  ['brand/notification', 96, svg(96, silhouette)],
];

withPage(async (page) => {
  for (const [name, size, html] of pictures) {
    // The screenshot covers just the viewport, so this decides the size of the PNG.
    await page.setViewportSize({ width: size, height: size });
    // The body's default margin would push the drawing off the corner and cut its far edges.
    await page.setContent(`<style>body{margin:0}svg{display:block}</style>${html}`);
    // Leaves pixels transparent where nothing is drawn, which the entries without a background
    // need.
    await page.screenshot({ path: fileURLToPath(new URL(`${name}.png`, folder)), omitBackground: true });
  }
});
