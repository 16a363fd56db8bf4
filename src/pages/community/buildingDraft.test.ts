/*
 * Checks the names of buildings made in one go and how places follow a changed size.
 */
import { batchNames, fitPositions } from './buildingDraft';

test('names are texts of three digits up to 99', () => {
  expect(batchNames(98, 4)).toEqual(['098', '099', 100, 101]);
});

test('places that stay keep their layouts when a building changes its size', () => {
  const linked = fitPositions([], '2', '3').map((one) => ({ ...one, roomLayoutNo: `${one.unit}${one.index}` }));
  expect(linked).toHaveLength(6);
  const smaller = fitPositions(linked, 2, 2);
  expect(smaller.map(({ roomLayoutNo }) => roomLayoutNo)).toEqual(['11', '12', '21', '22']);
  // Growing from two to three households adds only the third place of each unit, and the new ones
  // have no layout yet.
  expect(fitPositions(smaller, 2, 3).filter(({ roomLayoutNo }) => !roomLayoutNo)).toEqual([
    { unit: 1, index: 3 },
    { unit: 2, index: 3 },
  ]);
  expect(fitPositions(linked, '', 3)).toEqual([]);
});
