/*
 * Checks the figures of `compositeScores` by their order in the returned object.
 */
import { compositeScores } from './compositeScores';

// In the first case 0.4 * 80 + 0.6 * 151 = 122.6, and the averages 61.3 and 75.5 are cut to 61 and
// 75.
test.each([
  [
    [
      { perfectPoint: 30, rdPerfectPoint: 80 },
      { perfectPoint: 50, rdPerfectPoint: 71 },
    ],
    [2, 122.6, 151, 61, 75],
  ],
  [[{ perfectPoint: 1, rdPerfectPoint: 31 }], [1, 19, 31, 19, 31]],
  [[{}], [1, 0, 0, 0, 0]],
])('scores of %j', (houses, figures) => expect(Object.values(compositeScores(houses))).toEqual(figures));
