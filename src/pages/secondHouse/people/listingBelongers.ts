import type { Names } from '@/api/record/names';
import type { ListingBelongers } from '@/api/record/secondHouse/secondHouseDetail';
import type { BelongerInfo } from '@/components/record/organization/BelongerSlotCard';
import { type BelongerSlots, sentSlots, storedSlots } from '@/components/record/organization/belongerSlots';

/** The places for employees to whom a listing belongs: one for the sale, one for the rent, three others. */
export const belongerTitles = ['有效出售方', '有效出租方', '其他方1', '其他方2', '其他方3'];
const before = 2;

const moved = (slots: BelongerSlots, by: number): BelongerSlots =>
  Object.fromEntries(Object.entries(slots).map(([place, info]) => [Number(place) + by, info]));

/** The employees to whom a listing belongs, by place. One without a name in `names` keeps the stored one. */
export function belongersOf(listing: ListingBelongers, names: Names): BelongerSlots {
  const { validSaleUser, validSaleDepartment, validRentUser, validRentDepartment, ascriptionManJson } = listing;
  const known = (employeeId?: string, departmentId?: string): BelongerInfo | undefined =>
    employeeId ? { employeeId, departmentId, ...(names[employeeId] as Partial<BelongerInfo>) } : undefined;
  return {
    ...moved(storedSlots(ascriptionManJson, names), before),
    0: known(validSaleUser, validSaleDepartment),
    1: known(validRentUser, validRentDepartment),
  };
}

/** All five places as they are sent; an empty one clears what is stored. */
export function sentBelongers({ 0: seller, 1: letter, ...others }: BelongerSlots): Required<ListingBelongers> {
  const entries = sentSlots(moved(others, -before));
  return {
    validSaleUser: seller?.employeeId ?? '',
    validSaleDepartment: seller?.departmentId ?? '',
    validRentUser: letter?.employeeId ?? '',
    validRentDepartment: letter?.departmentId ?? '',
    ascriptionManJson: entries.length ? JSON.stringify(entries) : '',
  };
}
