// Draws the people and houses in the sandbox's pictures. In WebP, since browsers would draw an SVG anew in each row.
import { copyFileSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { avatar, silhouette } from './drawing/avatar';
import { floorPlan, house, room } from './drawing/house';
import { code, idBack, idFront, licence } from './drawing/papers';
import { withPage } from './withPage';

/**
 * The pictures land in subfolders named after their kind.
 */
const folder = fileURLToPath(new URL('../../sandbox/pictures/', import.meta.url));

/**
 * The name serves as folder and as start of the seed, so renaming a kind also changes the seeds of
 * its drawings. For `unknown` the seed picks the variant: `unknown-0` passes false, `unknown-1`
 * true.
 */
const kinds: [name: string, count: number, draw: (seed: string) => string][] = [
  ['woman', 12, avatar],
  ['man', 12, avatar],
  ['house', 12, house],
  ['room', 12, room],
  ['plan', 6, floorPlan],
  ['idFront', 1, idFront],
  ['idBack', 1, idBack],
  ['licence', 1, licence],
  ['code', 3, code],
  ['unknown', 2, (seed) => silhouette(seed === 'unknown-1')],
];

const ownFolder = fileURLToPath(new URL('../../src/asset/img/douyin/', import.meta.url));
/** Some come with the app too, as the covers of its sample posts. */
const covers = ['room/0', 'room/2', 'room/4', 'room/6', 'room/8', 'house/3'];

withPage(async (page) => {
  for (const [name, count, draw] of kinds) {
    mkdirSync(join(folder, name), { recursive: true });
    for (let i = 0; i < count; i++) {
      // The function runs inside the browser and can't see variables of this script, so the
      // drawing is handed over as an argument.
      const encoded = await page.evaluate(
        async (source) => {
          const image = new Image();
          // Without the encoding, the `#` of the first colour would end the data URL.
          image.src = `data:image/svg+xml,${encodeURIComponent(source)}`;
          await image.decode();
          const canvas = document.createElement('canvas');
          // Setting a canvas's size clears it, so this has to come before drawing.
          Object.assign(canvas, { width: image.width, height: image.height });
          canvas.getContext('2d')?.drawImage(image, 0, 0);
          return canvas.toDataURL('image/webp', 0.8);
        },
        draw(`${name}-${i}`),
      );
      // Only what follows the comma of the data URL is the picture.
      writeFileSync(join(folder, name, `${i}.webp`), Buffer.from(encoded.split(',')[1] ?? '', 'base64'));
    }
  }
  // Runs after the loop since it copies files written there; `house/3` becomes `5.webp`. The
  // target folder has to exist already.
  for (const [i, cover] of covers.entries()) copyFileSync(join(folder, `${cover}.webp`), join(ownFolder, `${i}.webp`));
});
