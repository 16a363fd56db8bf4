import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';

const marks = records(() => new Set<string>());
const markOf = ({ employeeId }: Employee, houseNo: string) => `${employeeId} ${houseNo}`;

export const isCollected = (firm: Firm, user: Employee, houseNo: string) => marks(firm).has(markOf(user, houseNo));

/** Houses that an employee keeps for himself. */
export function collect(firm: Firm, user: Employee, houseNo: string, isCollect: boolean) {
  if (isCollect) marks(firm).add(markOf(user, houseNo));
  else marks(firm).delete(markOf(user, houseNo));
}
