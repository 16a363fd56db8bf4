/*
 * Keeps the virtual numbers and their way from the platform to a firm, then to a seat and its
 * employee, and back. Each step back needs the one before it undone: a number leaves its firm only
 * when no employee holds it, and is deleted only when no firm has it. A number carries copies of
 * its seat's seatNo and employee, which hold writes and release removes. Both release and takeBack
 * return new objects, which count only once replace has put them into the list.
 */
import type { PhoneEntry } from '@/api/record/app/signIn';
import type { VirtualNumber } from '@/api/record/call/virtualNumber';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { suzhou, wuxi } from '../organization/companies';
import { employeeId } from '../organization/employees';
import { fitsFlag, isSeenBy, platformOnly, type Seat, seatOf, seats } from './seats';

type KeptNumber = VirtualNumber & { updateTime: string };

const cities = ['苏州', '苏州', '无锡', '上海', '南京'];

/** Every third number belongs to no firm yet; some of the others already belong to the seats of employees. */
export const virtualNumbers = records((firm) => {
  const [, , , fourth, fifth, sixth] = seats(firm);
  // Matched by position with the numbers below: those at 2 and 4 go to the fifth seat and the one
  // at 5 to the sixth. Later positions find nothing here and stay without a seat.
  const holders = [fourth, undefined, fifth, undefined, fifth, sixth];
  return Array.from({ length: 27 }, (_, i): KeptNumber => {
    const added = firm.openedAt - (120 - i) * day;
    const made: KeptNumber = {
      id: String(7001 + i),
      phoneNo: i % 9 === 4 ? `0512661820${30 + i}` : `170512800${String(i + 11)}`,
      displayType: i % 4 ? 2 : 1,
      belongAddress: cities[i % cities.length],
      belongType: i % 3 ? 1 : 2,
      platformType: i % 5,
      createTime: timeText(added),
      updateTime: timeText(added),
    };
    if (i % 3 === 0) return made;
    // Of the numbers that get this far, those at 7 and 23 go to the second firm.
    made.distributeCompanyId = i % 8 === 7 ? wuxi : suzhou;
    // One belongs to a company that has no record, and so no name.
    if (i === 25) made.distributeCompanyId = 'TEMP_B';
    made.distributeCompanyStartTime = timeText(added + 5 * day);
    made.operatorCompanyEmployee = employeeId(16);
    // The holders' seats belong to the first firm, so only its numbers may go to them; a number
    // and its seat must share a company.
    const seat = made.distributeCompanyId === suzhou ? holders[i] : undefined;
    // Times follow the number's way: given to the firm 5 days after it was added, and to the
    // employee 4 days later.
    if (seat) hold(made, seat, employeeId(1), added + 9 * day);
    return made;
  });
});

/**
 * Changes the number in place. The employee is copied from the seat, so this must run again when
 * the seat gets another one.
 */
function hold(number: KeptNumber, { seatNo, distributeEmployeeId }: Seat, operatorEmployee: string, time = Date.now()) {
  const now = timeText(time);
  Object.assign(number, {
    seatNo,
    distributeEmployeeId,
    operatorEmployee,
    distributeEmployeeTime: now,
    updateTime: now,
  });
}

function release(number: KeptNumber) {
  // Taking the fields out leaves a number without these keys at all, rather than with undefined in
  // them.
  const { seatNo, distributeEmployeeId, operatorEmployee, distributeEmployeeTime, ...rest } = number;
  return { ...rest, updateTime: timeText() };
}

function takeBack(number: KeptNumber) {
  if (number.distributeEmployeeId) throw new Refusal(40010, '请先解绑关联人员');
  const { distributeCompanyId, distributeCompanyStartTime, operatorCompanyEmployee, ...rest } = number;
  return { ...rest, updateTime: timeText() };
}

export const numbersOfSeat = (seatNo: string, firm: Firm) =>
  virtualNumbers(firm).filter((one) => one.seatNo === seatNo);

/** Gives a seat's numbers to another seat, or to the seat's new employee. Without an employee they become free. */
export function moveNumbers(seatNo: string, to: Seat | undefined, user: Employee, firm: Firm) {
  // The filter gives a list of its own, so replacing entries meanwhile doesn't disturb the loop.
  for (const number of numbersOfSeat(seatNo, firm)) {
    // The target may be the seat that the numbers are already on; then they just take over its
    // present employee.
    if (to?.distributeEmployeeId) hold(number, to, user.employeeId);
    else replace(release(number), firm);
  }
}

function replace(number: KeptNumber, firm: Firm) {
  const kept = virtualNumbers(firm);
  // Found by id, since the new object isn't the one in the list, and put in the same place so that
  // the order stays. The id must still be in the list.
  kept[kept.findIndex(({ id }) => id === number.id)] = number;
}

/** Numbers without a firm are found too: a firm that has returned one still has its page open. */
function numberOf(phoneNo: string, user: Employee, firm: Firm): KeptNumber {
  const found = virtualNumbers(firm).find((one) => one.phoneNo === phoneNo);
  // A number of another firm is answered as if it didn't exist.
  const isOthers = found?.distributeCompanyId && !isSeenBy(user, found.distributeCompanyId);
  if (!found || isOthers) throw new Refusal(40040, '小号不存在');
  return found;
}

/** The virtual numbers from which somebody may call, beside those that everybody has. */
export const numbersOf = (user: Employee, firm: Firm): PhoneEntry[] =>
  virtualNumbers(firm)
    .filter(({ distributeEmployeeId }) => distributeEmployeeId === user.employeeId)
    .map(({ phoneNo, belongAddress = '', displayType = 2 }) => ({ phoneNo, belongAddress, displayType }));

export const virtualNumberOperations: Operations = {
  phoneList: ({ params, user, firm }) =>
    page(
      virtualNumbers(firm).filter(
        (one) =>
          isSeenBy(user, one.distributeCompanyId) &&
          fitsFlag(params.distributeCompanyFlag, one.distributeCompanyId) &&
          fitsFlag(params.distributeFlag, one.distributeEmployeeId),
      ),
      params,
      {
        oneOf: ['displayType', 'distributeCompanyId'],
        text: { phoneNo: ['phoneNo'], belongAddress: ['belongAddress'] },
      },
    ),
  phoneDetail: ({ params, user, firm }) => numberOf(params.phoneNo, user, firm),
  addPhones: ({ params: { phoneNoList, ...facts }, user, firm }) => {
    platformOnly(user);
    // One number that exists already refuses the whole batch before any is added.
    const known = phoneNoList.find((phoneNo) => virtualNumbers(firm).some((one) => one.phoneNo === phoneNo));
    if (known) throw new Refusal(40010, `小号${known}已存在`);
    const now = timeText();
    const added = phoneNoList.map((phoneNo) => ({
      id: firm.newId(''),
      phoneNo,
      ...facts,
      createTime: now,
      updateTime: now,
    }));
    virtualNumbers(firm).unshift(...added);
  },
  updatePhones: ({ params, user, firm }) => {
    platformOnly(user);
    for (const { id, displayType } of params) {
      const number = virtualNumbers(firm).find((one) => one.id === id);
      if (!number) throw new Refusal(40040, '小号不存在');
      // The displayType is turned into a number, the form in which it is kept.
      Object.assign(number, { displayType: Number(displayType), updateTime: timeText() });
    }
  },
  deletePhones: ({ params, user, firm }) => {
    platformOnly(user);
    // All numbers are found and checked before the first is removed, so one that is still assigned
    // keeps the whole batch.
    const numbers = params.phoneNoList.map((phoneNo) => numberOf(phoneNo, user, firm));
    if (numbers.some((one) => one.distributeCompanyId)) throw new Refusal(40010, '小号已分配，无法删除');
    // The position is looked up anew each time, because every removal shifts those behind it. This
    // works because numberOf returns the kept objects themselves.
    for (const number of numbers) virtualNumbers(firm).splice(virtualNumbers(firm).indexOf(number), 1);
  },
  distributePhone: ({ params, user, firm }) => {
    platformOnly(user);
    const numbers = params.phoneNoList.map((phoneNo) => numberOf(phoneNo, user, firm));
    // Even a number that already belongs to the same firm is refused; it has to be sent back
    // first.
    if (numbers.some((one) => one.distributeCompanyId)) throw new Refusal(40010, '小号已分配');
    const now = timeText();
    for (const number of numbers)
      Object.assign(number, {
        distributeCompanyId: params.distributeCompanyId,
        distributeCompanyStartTime: now,
        operatorCompanyEmployee: user.employeeId,
        updateTime: now,
      });
  },
  sendBackPhone: ({ params, user, firm }) => {
    platformOnly(user);
    for (const phoneNo of params.phoneNoList) replace(takeBack(numberOf(phoneNo, user, firm)), firm);
  },
  sendBackPhoneCompany: ({ params, user, firm }) => {
    // Open to firms as well, where numberOf limits them to their own numbers and unassigned ones.
    // Sending back a number that has no firm any more only renews its updateTime.
    for (const phoneNo of params.phoneNoList) replace(takeBack(numberOf(phoneNo, user, firm)), firm);
  },
  phoneRelatedPerson: ({ params: { phoneNoList, seatNo, type }, user, firm }) => {
    const numbers = phoneNoList.map((phoneNo) => numberOf(phoneNo, user, firm));
    // Unbinding needs no seat, so seatNo isn't looked at here.
    if (type === 2) {
      for (const number of numbers) replace(release(number), firm);
      return;
    }
    const seat = seatOf(seatNo, user, firm);
    // Without an employee to copy, hold would leave a number that has a seat but counts as free.
    if (!seat.distributeEmployeeId) throw new Refusal(40010, '坐席未绑定人员');
    // Checked for all numbers before the first is bound, so a mixed list changes nothing.
    if (numbers.some((one) => one.distributeCompanyId !== seat.distributeCompanyId))
      throw new Refusal(40010, '小号不属于该公司');
    for (const number of numbers) hold(number, seat, user.employeeId);
  },
};
