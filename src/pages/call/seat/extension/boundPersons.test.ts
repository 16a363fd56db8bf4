/*
 * Checks that boundPersons keeps the order of the seats, merges each seat with its employee and
 * copes with gaps in the answer.
 */
import { boundPersons } from './boundPersons';

/**
 * ZX2 has no employee, and ZX3 points to EP3, which is left out on purpose.
 */
const names = {
  ZX1: { seatNo: 'ZX1', distributeEmployeeId: 'EP1' },
  ZX2: { seatNo: 'ZX2' },
  ZX3: { seatNo: 'ZX3', distributeEmployeeId: 'EP3' },
  EP1: { name: '林晓雯', photo: 'a.webp' },
};

test.each([
  ['no seat', undefined, []],
  ['in the order of the seats', ['ZX2', 'ZX1'], [names.ZX2, { ...names.ZX1, ...names.EP1 }]],
  ['a seat or an employee that the answer leaves out', ['ZX9', 'ZX3'], [{}, names.ZX3]],
])('%s', (_case, seatNos, persons) => expect(boundPersons(seatNos, names)).toEqual(persons));
