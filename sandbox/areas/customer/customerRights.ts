/*
 * Applies the limits of an employee's role to the customer list and to phone look-ups. Both
 * exported functions ask `ruleFor` for the rule and refuse at once when it is closed. `listedFor`
 * then returns a test for single customers, while `lookUpWithin` runs the look-up it is given and
 * counts it by employee and day.
 */
import { type ActionRule, ranges } from '@/api/record/organization/dataScope';
import { Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { subtree } from '../organization/employeeOperations';
import { ruleFor } from '../organization/role/roles';
import type { Customer } from './customers';

/** Which customers an employee's role allows a list to show. */
export function listedFor(user: Employee, firm: Firm): (customer: Customer) => boolean {
  const { close, limits } = ruleFor('customerList', 'view', user, firm);
  if (close) throw new Refusal(40300, '您没有查看客户的权限');
  const staff = staffIn(limits?.[1], user, firm);
  // A place is up to three codes joined by `|`: city, area, business.
  const places = limits?.[2]?.limit ? (limits[2].value ?? []).map(({ id }) => id.split('|')) : undefined;
  // Codes are compared from the left, so a place with two codes admits every business in that
  // area. A place limit with an empty list admits no customer, and one without a main employee
  // passes only where staff isn't limited.
  return ({ topEmployeeId = '', cityCode, areaCode, businessCode }) =>
    (!staff || staff.has(topEmployeeId)) &&
    (!places || places.some((codes) => codes.every((code, i) => code === [cityCode, areaCode, businessCode][i])));
}

/** The employees whose records a limit allows; everybody where there is none. */
function staffIn(range: NonNullable<ActionRule['limits']>[1], user: Employee, firm: Firm) {
  const value = range?.limit ? Number(range.value) : ranges.unlimited;
  if (value === ranges.unlimited) return undefined;
  if (value === ranges.own) return new Set([user.employeeId]);
  // Any value not handled above means the employee's own department; either way the departments
  // below are included.
  const chosen = value === ranges.chosen ? (range?.depts ?? []).map(({ id }) => id) : [user.departmentId];
  const departments = chosen.flatMap((one) => subtree(firm, one));
  return new Set(firm.employees.flatMap((one) => (departments.includes(one.departmentId) ? [one.employeeId] : [])));
}

const lookUps = records(() => new Map<string, number>());

/** Has an employee look up an unmasked phone number, as often a day as their role allows. */
export function lookUpWithin(user: Employee, firm: Firm, look: () => string): string {
  const { close, limits } = ruleFor('customerList', 'phone', user, firm);
  if (close) throw new Refusal(40300, '您没有查看号码的权限');
  // The date is part of the key, so counting starts afresh each day without a reset.
  const today = `${user.employeeId} ${timeText().slice(0, 10)}`;
  const count = lookUps(firm).get(today) ?? 0;
  if (limits?.[4]?.limit && count >= Number(limits[4].value)) throw new Refusal(40301, '今天查看号码的次数已用完');
  const phone = look();
  // Reached only if `look` didn't throw, so refused look-ups don't use up the allowance. With a
  // limit of 3, counts 0, 1 and 2 pass and the fourth look-up is refused.
  lookUps(firm).set(today, count + 1);
  return phone;
}
