/*
 * Runs `middleOf` over a grid of picture sizes with a square and a wide crop, then checks one
 * result exactly.
 */
import { middleOf } from './middleOf';

test('every picture can be cut: the part has whole pixels and none beyond the edge', () => {
  // Gathers the failures, so that a broken rule shows all sizes it affects.
  const refused = [];
  for (const crop of [
    { width: 300, height: 300 },
    { width: 686, height: 284 },
  ])
    for (let width = 200; width < 1200; width += 7)
      for (let height = 200; height < 1200; height += 7) {
        const part = middleOf(width, height, crop);
        const { originX, originY } = part;
        const isInside =
          originX >= 0 && originY >= 0 && originX + part.width <= width && originY + part.height <= height;
        if (!isInside || !Object.values(part).every(Number.isInteger)) refused.push([width, height, part]);
      }
  expect(refused).toEqual([]);
  // The height limits the square to 667, and (1001 - 667) / 2 leaves 167 on the left.
  expect(middleOf(1001, 667, { width: 300, height: 300 })).toEqual({
    width: 667,
    height: 667,
    originX: 167,
    originY: 0,
  });
});
