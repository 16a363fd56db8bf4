/*
 * Remembers favourites as one text per employee and house in a set for each firm, so adding twice
 * or removing what isn't there changes nothing.
 */
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';

const marks = records(() => new Set<string>());
const markOf = ({ employeeId }: Employee, houseNo: string) => `${employeeId} ${houseNo}`;

export const isCollected = (firm: Firm, user: Employee, houseNo: string) => marks(firm).has(markOf(user, houseNo));

/** Adds a house to an employee's favourites, or removes it. */
export function collect(firm: Firm, user: Employee, houseNo: string, isCollect: boolean) {
  if (isCollect) marks(firm).add(markOf(user, houseNo));
  else marks(firm).delete(markOf(user, houseNo));
}
