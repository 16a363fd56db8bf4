/*
 * Ranks communities and new houses by made-up weights, for a city or a smaller area within it. The
 * three lists differ just in the measure that keys the weights. `highPopularRank` reuses the
 * popular ranking to tell the best place that one house holds.
 */
import type { RankingQuery } from '@/api/record/house/ranking';
import type { Call, Operations } from '../../backend/operation';
import { randomBy } from '../../pictures/randomBy';
import { listed, offered } from '../community/communityOperations';
import { listed as listedProject, toldNewHouses } from '../newHouse/toldNewHouses';

type Measure = 'popular' | 'sold' | 'searched';
const places = 20;
const levels = ['cityCode', 'areaCode', 'businessCode'] as const;

interface Ranked {
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
}

/**
 * A level that the area leaves empty doesn't filter. The weight depends on the measure and the
 * house, not on the area, so houses keep their relative order when the area shrinks. It is drawn
 * once before sorting, because the comparison needs fixed values.
 */
const ranked = <House extends Ranked>(
  houses: House[],
  area: Ranked,
  measure: Measure,
  noOf: (house: House) => string,
) =>
  houses
    .filter((house) => levels.every((level) => !area[level] || house[level] === area[level]))
    .map((house) => ({ house, weight: randomBy(`${measure} ${noOf(house)}`)() }))
    .toSorted((a, b) => b.weight - a.weight)
    .slice(0, places)
    .map(({ house }) => house);

const communityNo = (one: { residentialQuarterNo: string }) => one.residentialQuarterNo;
const newHouseNo = (one: { newHouseNo: string }) => one.newHouseNo;

/**
 * The type may be text or a number. One means communities, and anything else gives new houses.
 */
const rankingBy =
  (measure: Measure) =>
  ({ params, user, firm }: Call<RankingQuery>) =>
    Number(params.houseType) === 1
      ? ranked(offered(user, firm), params, measure, communityNo).map(listed)
      : ranked(toldNewHouses(firm), params, measure, newHouseNo).map(listedProject);

export const rankings: Operations = {
  popularHouse: rankingBy('popular'),
  hotSellHouse: rankingBy('sold'),
  hotSearchHouse: rankingBy('searched'),

  /** On lists of twenty not every house has a place. */
  highPopularRank: ({ params: { quarterNo }, user, firm }) => {
    const isProject = quarterNo.startsWith('BNH');
    const houses: (Ranked & { no: string })[] = isProject
      ? toldNewHouses(firm).map((one) => ({ ...one, no: one.newHouseNo }))
      : offered(user, firm).map((one) => ({ ...one, no: one.residentialQuarterNo }));
    const house = houses.find(({ no }) => no === quarterNo);
    if (!house) return {};
    // The area narrows step by step: the city, then city and district, then all three codes. A
    // house outside the first twenty is left out at that step.
    const found = (['city', 'area', 'business'] as const).flatMap((maxType, i) => {
      const area = Object.fromEntries(levels.slice(0, i + 1).map((level) => [level, house[level]]));
      const place = ranked(houses, area, 'popular', ({ no }) => no).findIndex(({ no }) => no === quarterNo);
      return place < 0 ? [] : [{ maxType, maxRanKing: place + 1 }];
    });
    // The sort is stable, so a tie goes to the wider area: places 12, 4 and 4 give `area` with 4.
    return found.toSorted((a, b) => a.maxRanKing - b.maxRanKing)[0] ?? {};
  },
};
