/*
 * Lists seats and moves them between firms, employees and each other. What a seat has is kept in
 * two ways: extensions and AI lines lie on the seat itself, while virtual numbers point to it by
 * seatNo and must be moved with moveNumbers. Every operation that gives a seat away or empties it
 * has to look after both.
 */
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { aiNumbers } from './aiNumbers';
import {
  aiSeatOf,
  fitsFlag,
  freeSeat,
  giveToCompany,
  giveToEmployee,
  isPlatform,
  isSeenBy,
  type Seat,
  seatOf,
  seats,
} from './seats';
import { moveNumbers, numbersOfSeat, virtualNumbers } from './virtualNumbers';

function rowOf(seat: Seat, firm: Firm) {
  // The extensions map and the AI seat are taken out and only their sizes are sent.
  const { extensions, aiSeat, ...row } = seat;
  return {
    ...row,
    extNum: extensions.size,
    pnNum: numbersOfSeat(seat.seatNo, firm).length,
    waNum: aiSeat?.lines.size ?? 0,
  };
}

function countsOf(companyId: string | undefined, firm: Firm) {
  if (!companyId) return {};
  const own = seats(firm).filter((one) => one.distributeCompanyId === companyId);
  // The set counts a project once, however many seats share it: seats with 13, 3 and 12 projects
  // from the same list come to 13, not 28.
  return {
    extCompanyNum: new Set(own.flatMap(({ extensions }) => [...extensions.keys()])).size,
    pnCompanyNum: virtualNumbers(firm).filter((one) => one.distributeCompanyId === companyId).length,
    waCompanyNum: aiNumbers(firm).filter(({ companyIds }) => companyIds.includes(companyId)).length,
  };
}

function robotsOf({ aiSeat }: Seat, firm: Firm) {
  if (!aiSeat) return undefined;
  const lines = aiNumbers(firm).filter(({ id }) => aiSeat.lines.has(id));
  // The kept lines are a map by id, so the copy gets a list with the details of each number
  // instead.
  return { ...aiSeat, lines: lines.map(({ id, linePhone, cityCode }) => ({ id, linePhone, cityCode })) };
}

/** Takes all numbers from a seat, but not its employee. */
function empty(seat: Seat, user: Employee, firm: Firm) {
  // With no target seat, the numbers are released but stay with the firm.
  moveNumbers(seat.seatNo, undefined, user, firm);
  seat.extensions.clear();
  // The whole AI seat goes, its call limit included; aiSeatOf makes a new one with a limit of 1
  // when it is needed again.
  seat.aiSeat = undefined;
  seat.updateTime = timeText();
}

export const seatOperations: Operations = {
  seatList: ({ params, user, firm }) => {
    // For users of a firm, a companyId in the request is ignored. The platform sees all seats if
    // it names none.
    const companyId = isPlatform(user) ? params.companyId : user.companyId;
    const found = seats(firm).filter(
      (one) =>
        (!companyId || one.distributeCompanyId === companyId) &&
        one.seatNo !== params.excludeSeatNo &&
        fitsFlag(params.distributeCompanyFlag, one.distributeCompanyId) &&
        fitsFlag(params.distributeEmployeeFlag, one.distributeEmployeeId),
    );
    return page(
      found.map((one) => rowOf(one, firm)),
      params,
    );
  },
  seatDetail: ({ params, user, firm }) => {
    const seat = seatOf(params.seatNo, user, firm);
    return {
      ...rowOf(seat, firm),
      ...countsOf(seat.distributeCompanyId, firm),
      waSeatBean: robotsOf(seat, firm),
      callResourcePnList: numbersOfSeat(seat.seatNo, firm),
    };
  },
  distributeSeat: ({ params: { companyId, count }, user, firm }) => {
    if (!isSeenBy(user, companyId)) throw new Refusal(40300, '只能为本公司购买坐席');
    // Each seat must be given away before the next search, or freeSeat would find the same one
    // again. With two free seats, a count of 3 uses both and makes one.
    for (let i = 0; i < count; i++) giveToCompany(freeSeat(firm), companyId, user.employeeId);
  },
  sendBackSeat: ({ params, user, firm }) => {
    // All seats are looked up before the first is changed, so one unknown number refuses the whole
    // request.
    for (const seat of params.seatNoList.map((seatNo) => seatOf(seatNo, user, firm))) {
      empty(seat, user, firm);
      giveToEmployee(seat, undefined, user.employeeId);
      seat.distributeCompanyId = undefined;
      seat.distributeCompanyTime = undefined;
      seat.operatorCompanyEmployee = undefined;
    }
  },
  clearSeat: ({ params, user, firm }) => {
    for (const seatNo of params.seatNoList) empty(seatOf(seatNo, user, firm), user, firm);
  },
  toggleBindSeat: ({ params: { seatNo, distributeEmployeeId, type }, user, firm }) => {
    const seat = seatOf(seatNo, user, firm);
    const employee = firm.employees.find((one) => one.employeeId === distributeEmployeeId);
    if (type === 1 && employee?.companyId !== seat.distributeCompanyId) throw new Refusal(40010, '员工不属于该公司');
    // Must come before moveNumbers, which reads the employee from the seat: a new one takes over
    // its numbers, and without one they are released.
    giveToEmployee(seat, type === 1 ? distributeEmployeeId : undefined, user.employeeId);
    moveNumbers(seatNo, seat, user, firm);
  },
  conversionSeat: ({ params: { seatNo, toSeatNo }, user, firm }) => {
    const [from, to] = [seatOf(seatNo, user, firm), seatOf(toSeatNo, user, firm)];
    // A seat can't be moved to itself, since the last step would empty it.
    if (from === to || from.distributeCompanyId !== to.distributeCompanyId)
      throw new Refusal(40010, '无法转移至该坐席');
    moveNumbers(seatNo, to, user, firm);
    // A project that both seats have keeps the status of the receiving seat.
    for (const [extNo, status] of from.extensions) if (!to.extensions.has(extNo)) to.extensions.set(extNo, status);
    for (const [id, given] of from.aiSeat?.lines ?? []) aiSeatOf(to).lines.set(id, given);
    to.updateTime = timeText();
    // Comes last, because it clears the maps that were just copied.
    empty(from, user, firm);
  },
};
