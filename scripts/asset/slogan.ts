// Writes the brand's slogan as an SVG of outlines, so that the app needs no font for it.
// Needs Debian's fonts-smiley-sans, and fontkit outside the repository: npm install --prefix /tmp/slogan fontkit
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

type Glyph = { path: { scale(x: number, y: number): { translate(x: number, y: number): { toSVG(): string } } } };
type Font = {
  unitsPerEm: number;
  layout(text: string): { glyphs: Glyph[]; positions: { xAdvance: number }[] };
};
type Fontkit = { openSync(path: string): Font };

const slogan = '让每一次带看都有回响';
const width = 220;
const height = 28;
const size = 25;
const baseline = 22.5;
const colour = '#0A4A94';

const fontkit: Fontkit = createRequire('/tmp/slogan/')('fontkit');
const font = fontkit.openSync('/usr/share/fonts/truetype/smiley-sans/SmileySans-Oblique.ttf');
const { glyphs, positions } = font.layout(slogan);
const scale = size / font.unitsPerEm;
const length = positions.reduce((sum, { xAdvance }) => sum + xAdvance * scale, 0);
const gap = (width - 2 - length) / (glyphs.length - 1);

let x = 1;
const letters = glyphs.map((glyph, index) => {
  const outline = glyph.path.scale(scale, -scale).translate(x, baseline).toSVG();
  x += (positions[index]?.xAdvance ?? 0) * scale + gap;
  return outline.replace(/\d+\.\d+/g, (number) => String(Math.round(Number(number) * 100) / 100));
});

writeFileSync(
  new URL('../../src/asset/img/brand/slogan.svg', import.meta.url),
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <path fill="${colour}" d="${letters.join('')}"/>
</svg>
`,
);
