/*
 * Makes up the list of employees responsible for a house. The random numbers are keyed by the
 * number of the house, and they are drawn in a fixed order, so an additional draw shifts the
 * values after it.
 */
import { type HousePrincipal, principalRole } from '@/api/record/house/housePrincipal';
import type { Operations } from '../../backend/operation';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { suzhou, wuxi } from '../organization/companies';
import { exampleCommunity } from './estates';

const roles = Object.values(principalRole);

/** Who is responsible for a house: employees of two companies, each of which is shown its own. */
function principalsOf(houseNo: string, firm: Firm): HousePrincipal[] {
  const random = randomBy(`principals ${houseNo}`);
  const staff = firm.firstEmployees.filter(({ companyId }) => companyId === suzhou);
  const neighbours = firm.firstEmployees.filter(({ companyId }) => companyId === wuxi);
  const first = Math.floor(random() * staff.length);
  // Zero to four employees of the first company, but the neighbours are added in any case.
  const count = houseNo === exampleCommunity ? 10 : Math.floor(random() * 5);
  // Doubling the list lets the slice run past its end: with 6 employees, a start of 5 and a count
  // of 4 it takes the last one and then the first three.
  const own = [...staff, ...staff].slice(first, first + count);
  return [...own, ...neighbours].map(({ employeeId, companyId }) => ({
    employeeId,
    companyId,
    tag: [...new Set([pick(roles, random), pick(roles, random)])].join('|'),
    integral: Math.floor(random() * 60),
    time: timeText(firm.openedAt - random() * 100 * day),
  }));
}

export const principals: Operations = {
  housePrincipal: ({ params, firm }) => principalsOf(params.no, firm),
};
