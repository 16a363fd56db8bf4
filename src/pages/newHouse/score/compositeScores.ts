import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';

const twoDecimals = (number: number) => Number(number.toFixed(2));

/** How complete the chosen projects and their communities are: the sums, and the averages in whole points. */
export function compositeScores(houses: readonly Pick<NewHouseRecord, 'perfectPoint' | 'rdPerfectPoint'>[]) {
  const count = houses.length;
  const sum = (scores: number[]) => twoDecimals(scores.reduce((total, score) => total + score, 0));
  const own = sum(houses.map(({ perfectPoint }) => Number(perfectPoint) || 0));
  const communityTotal = sum(houses.map(({ rdPerfectPoint }) => Number(rdPerfectPoint) || 0));
  // Rounded first, so that what is a whole number on paper isn't cut to the one below.
  const newhouseTotal = twoDecimals(0.4 * own + 0.6 * communityTotal);
  const average = (total: number) => (count ? Math.floor(total / count) : 0);
  return {
    count,
    newhouseTotal,
    communityTotal,
    newhouseAvg: average(newhouseTotal),
    communityAvg: average(communityTotal),
  };
}
