import type { Operations } from '../../backend/operation';
import { randomBy } from '../../pictures/randomBy';
import { storedFiles } from '../../storage';

const side = 25;
const corner = 7;

/** A drawing that looks like a QR code, another one for each page; no camera can read it. */
function codeOf(path: string): string {
  // Seeding with the path makes the same page give the same drawing each time.
  const random = randomBy(path);
  const dots = Array.from({ length: side * side }, (_, i) => {
    const [x, y] = [i % side, Math.floor(i / side)];
    // Keeps dots out of the corners and of one line around them: with 25 and 7 the right-hand zone
    // starts at column 17, while its mark starts at 18.
    const isCorner = (x <= corner || x >= side - corner - 1) && y <= corner;
    const isLower = x <= corner && y >= side - corner - 1;
    return !isCorner && !isLower && random() < 0.5 ? `M${x} ${y}h1v1h-1z` : '';
  });
  const marks = [
    [0, 0],
    [side - corner, 0],
    [0, side - corner],
  ].map(([x, y]) => `M${x} ${y}h7v7h-7zm1 1v5h5v-5zm1 1h3v3h-3z`);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="280" height="280" viewBox="-2 -2 ${side + 4} ${side + 4}"><path fill="#fff" d="M-2-2h99v99h-99z"/><path fill-rule="evenodd" d="${dots.join('')}${marks.join('')}"/></svg>`;
}

export const pageCodes: Operations = {
  getQRCode: ({ params: { path }, firm }) => {
    const files = storedFiles(firm);
    const name = `code/${files.size}.svg`;
    files.set(name, new File([codeOf(path)], name, { type: 'image/svg+xml' }));
    return `oss://${name}`;
  },
};
