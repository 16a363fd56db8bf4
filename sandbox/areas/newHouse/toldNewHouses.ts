import type { Firm } from '../../firm';
import { perfectPointOf } from '../community/scores';
import { contents } from '../house/userContent';
import { perfectPoints } from './newHouseScores';
import { type NewHouse, newHouses } from './newHouses';

/**
 * The new houses, with how complete their records and those of their communities are, and when the latest news came.
 */
export function toldNewHouses(firm: Firm): NewHouse[] {
  const pointsOf = perfectPoints(firm);
  const news = new Map<string, string>();
  for (const { kind, houseNo, parentNo, facts } of contents(firm)) {
    const { dynamicTime = '' } = facts;
    if (kind === 'dynamic' && !parentNo && dynamicTime > (news.get(houseNo) ?? '')) news.set(houseNo, dynamicTime);
  }
  return newHouses(firm).map((one) => ({
    ...one,
    perfectPoint: pointsOf(one.newHouseNo),
    rdPerfectPoint: perfectPointOf(one.residentialQuarterNo, firm),
    dynamicTime: news.get(one.newHouseNo),
  }));
}

/** Lists leave out the JSON texts of a record, and mark one that lacks facts that advertisements need. */
export function listed(house: NewHouse): NewHouse {
  const { openTimeLine, superiority, ecCompanyInfo, ...row } = house;
  const lacking = row.averagePrice ? {} : { deficiency: 1 };
  return { ...row, ...lacking };
}
