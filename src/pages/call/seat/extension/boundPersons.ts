import type { BoundPerson } from '@/api/record/call/extension';
import type { Names } from '@/api/record/names';

/** The seats that a project's extension is bound to, each with what the answer tells of its employee. */
export const boundPersons = (seatNos: string[] | undefined, names: Names): BoundPerson[] =>
  (seatNos ?? []).map((seatNo) => {
    const seat: BoundPerson = { ...names[seatNo] } as BoundPerson;
    return { ...seat, ...(seat.distributeEmployeeId && (names[seat.distributeEmployeeId] as BoundPerson)) };
  });
