/*
 * Checks the one-line summary of a house with all, some and none of its fields known.
 */
import { houseSummary } from './houseSummary';

// Third row: 15,050 × 89 = 1,339,450, rounded to 133.95.
test.each([
  [
    {
      cityName: '苏州',
      businessName: '湖东',
      averagePrice: 20_000,
      houseAreaMin: 89,
      houseAreaMax: 120,
      roomlayoutRoom: '2|3',
    },
    '苏州-湖东 | 178-240万 | 2/3室',
  ],
  [{ areaName: '姑苏区', averagePrice: 20_000, houseAreaMin: 89 }, '姑苏区'],
  [{ averagePrice: 15_050, houseAreaMin: 89, houseAreaMax: 90.5 }, '133.95-136.2万'],
  [{}, '—'],
])('%j', (house, line) => expect(houseSummary(house)).toBe(line));
