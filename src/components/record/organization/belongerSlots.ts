import type { Belonger } from '@/api/record/customer/customerDetail';
import type { BelongerPlace } from '@/api/record/customer/customerEdit';
import type { Names } from '@/api/record/names';
import { readList } from '@/api/value/readJson';
import type { BelongerInfo } from './BelongerSlotCard';

/** Employees by place, from 0; gaps are allowed. */
export type BelongerSlots = Record<number, BelongerInfo | undefined>;

/** Whom the record names. Somebody whom the `Names` lack keeps the place with what is stored. */
export function storedSlots(ascriptionManJson: string | undefined, names: Names): BelongerSlots {
  return Object.fromEntries(
    readList<Belonger>(ascriptionManJson).map((entry, i) => [
      entry.index ?? i,
      { ...entry, ...(names[entry.employeeId] as Partial<BelongerInfo>) },
    ]),
  );
}

export const sentSlots = (slots: BelongerSlots): BelongerPlace[] =>
  Object.entries(slots).flatMap(([index, info]) =>
    info ? [{ employeeId: info.employeeId, departmentId: info.departmentId, index: Number(index) }] : [],
  );
