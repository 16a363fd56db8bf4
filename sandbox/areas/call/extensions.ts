/*
 * Ties the projects' extension numbers to seats and answers which projects a seat has or lacks.
 * The state is each seat's extensions map, from extension number to status, so one project can be
 * on several seats at once. The operations reach a seat through seatOf, which refuses seats that
 * the user may not see, and then change that map in place.
 */
import type { NewHouseQuery } from '@/api/record/newHouse/newHouse';
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { type NewHouse, newHouses } from '../newHouse/newHouses';
import { type Seat, seatOf, seats } from './seats';

const seatsWith = (extNo: string, firm: Firm) => seats(firm).filter(({ extensions }) => extensions.has(extNo));

/**
 * The seat itself is among those counted, so a length of 1 means that no other seat has the
 * number.
 */
const boundAlone = ({ extensions }: Seat, firm: Firm) =>
  [...extensions.keys()].filter((extNo) => seatsWith(extNo, firm).length === 1);

/** The projects that a seat has, or those that it could still get. */
export function housesOfSeat(houses: NewHouse[], query: NewHouseQuery, user: Employee, firm: Firm): NewHouse[] {
  const { bindSeatNo, excludeSeatNo } = query;
  // If both seat numbers are given, this one wins. Projects without an extension number can't be
  // bound and drop out either way.
  if (excludeSeatNo) {
    const { extensions } = seatOf(excludeSeatNo, user, firm);
    return houses.filter(({ extNo }) => extNo && !extensions.has(extNo));
  }
  if (!bindSeatNo) return houses;
  const { extensions } = seatOf(bindSeatNo, user, firm);
  return houses.flatMap((house) => {
    const extNoStatus = extensions.get(house.extNo ?? '');
    if (!house.extNo || !extNoStatus) return [];
    // The spread makes a copy, so the seat's status doesn't end up on the shared project.
    return [{ ...house, extNoStatus, bindSeatNo: seatsWith(house.extNo, firm).map(({ seatNo }) => seatNo) }];
  });
}

export const extensionOperations: Operations = {
  bindExt: ({ params: { seatNo, extNoList }, user, firm }) => {
    const seat = seatOf(seatNo, user, firm);
    for (const extNo of extNoList) {
      if (!newHouses(firm).some((one) => one.extNo === extNo)) throw new Refusal(40040, '分机号不存在');
      // A number that is already bound keeps its status, so binding again doesn't wake a paused
      // one.
      if (!seat.extensions.has(extNo)) seat.extensions.set(extNo, 1);
    }
    seat.updateTime = timeText();
  },
  unBindExt: ({ params, user, firm }) => {
    const seat = seatOf(params.seatNo, user, firm);
    // Worked out before anything is deleted. A seat with 13 projects, 1 of them on no other seat,
    // keeps that one unless forceType is set.
    const kept = params.type === 2 && !params.forceType ? boundAlone(seat, firm) : [];
    for (const extNo of params.type === 1 ? params.extNoList : [...seat.extensions.keys()])
      if (!kept.includes(extNo)) seat.extensions.delete(extNo);
    seat.updateTime = timeText();
  },
  toggleExt: ({ params: { seatNo, extNoList, status }, user, firm }) => {
    const seat = seatOf(seatNo, user, firm);
    // Without the check, set would bind numbers that the seat doesn't have.
    for (const extNo of extNoList) if (seat.extensions.has(extNo)) seat.extensions.set(extNo, status);
    seat.updateTime = timeText();
  },
  onlyOneExtCount: ({ params, user, firm }) => boundAlone(seatOf(params.seatNo, user, firm), firm).length,
};
