/*
 * Keeps the numbers from which robots call, and the operations that hand them on in two steps: the
 * platform assigns a number to companies, then it is bound to a seat of such a company. The
 * companies stand on the number itself, but the binding stands in the seat's `aiSeat.lines`, keyed
 * by the number's id. Counts and holders are therefore worked out from the seats at each request
 * and never stored on the number. Changes are made in place on the firm's own records.
 */
import type { AiNumber } from '@/api/record/call/aiNumber';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { suzhou, wuxi } from '../organization/companies';
import { aiNumberId, aiSeatOf, fitsFlag, isPlatform, isSeenBy, platformOnly, seatOf, seats } from './seats';

interface Line extends AiNumber {
  /** The firms that may give it to their seats. */
  companyIds: string[];
  updateTime: string;
}

const start: [linePhone: string, city: string, companyIds: string[]][] = [
  ['051266180101', '苏州', [suzhou, wuxi]],
  ['051266180102', '苏州', [suzhou]],
  ['17051280103', '苏州', [suzhou]],
  ['051082730104', '无锡', [wuxi]],
  ['051266180105', '苏州', [suzhou]],
  ['17051280106', '上海', [suzhou]],
  ['02583190107', '南京', []],
  ['17051280108', '杭州', []],
];

export const aiNumbers = records(({ openedAt }) =>
  start.map(([linePhone, cityCode, companyIds], i): Line => {
    // The first number is 100 days older than the firm's opening, the eighth 93, so creation times
    // differ and rise along the list.
    const createTime = timeText(openedAt - (100 - i) * day);
    const id = aiNumberId(i + 1);
    return { id, linePhone, ydLineNo: `3${id}`, cityCode, companyIds, createTime, updateTime: createTime };
  }),
);

/** The seats that have a number, as far as the user may know. */
const seatsWith = (id: string, user: Employee, firm: Firm) =>
  seats(firm).filter((one) => one.aiSeat?.lines.has(id) && isSeenBy(user, one.distributeCompanyId));

/**
 * Takes the company ids out of the row and leaves just their count. The seats counted are those
 * the user may see, so two users can get different counts for one number.
 */
function rowOf({ companyIds, ...line }: Line, user: Employee, firm: Firm) {
  return { ...line, companyCount: companyIds.length, seatCount: seatsWith(line.id, user, firm).length };
}

/**
 * The platform reaches all numbers, others those assigned to their company. A number that exists
 * but belongs elsewhere is refused like an unknown one.
 */
function lineOf(id: string, user: Employee, firm: Firm): Line {
  const found = aiNumbers(firm).find((one) => one.id === id);
  if (!found || !(isPlatform(user) || found.companyIds.includes(user.companyId)))
    throw new Refusal(40040, 'AI小号不存在');
  return found;
}

export const aiNumberOperations: Operations = {
  lineList: ({ params, user, firm }) => {
    // Users outside the platform are held to their own company whatever they ask for; the platform
    // may leave the company out and then gets all numbers.
    const companyId = isPlatform(user) ? params.distributeCompanyId : user.companyId;
    // With a company chosen, a number counts as held only if a seat of that very company has it,
    // even when another company's seat does.
    const isHeld = (id: string) =>
      seatsWith(id, user, firm).some((one) => !companyId || one.distributeCompanyId === companyId);
    const isOwn = (id: string) =>
      seatsWith(id, user, firm).some(({ distributeEmployeeId }) => distributeEmployeeId === user.employeeId);
    const lines = aiNumbers(firm)
      .filter(({ companyIds }) => !companyId || companyIds.includes(companyId))
      .filter(({ id }) => fitsFlag(params.distributeFlag, isHeld(id)) && (!params.isPersonal || isOwn(id)));
    return page(
      lines.map((one) => rowOf(one, user, firm)),
      params,
    );
  },
  addLine: ({ params, user, firm }) => {
    platformOnly(user);
    if (aiNumbers(firm).some(({ linePhone }) => linePhone === params.linePhone))
      throw new Refusal(40010, '该AI小号已存在');
    const now = timeText();
    // The list of companies starts empty and stands after the params, so it can't be set from
    // them. Until `AssignLine` adds a company, `BindLine` refuses the number.
    aiNumbers(firm).unshift({ id: firm.newId(''), ...params, companyIds: [], createTime: now, updateTime: now });
  },
  AssignLine: ({ params: { companyId, lineIds }, user, firm }) => {
    platformOnly(user);
    // `map` looks up all numbers before the loop changes the first, so one unknown id leaves the
    // others untouched.
    for (const line of lineIds.map((id) => lineOf(id, user, firm))) {
      // Companies are added, not replaced, and the set keeps one that is assigned twice from being
      // counted twice.
      line.companyIds = [...new Set([...line.companyIds, companyId])];
      line.updateTime = timeText();
    }
  },
  LineDetail: ({ params, user, firm }) => {
    const line = lineOf(params.id, user, firm);
    const { linePhone, cityCode, createTime } = line;
    return {
      linePhone,
      cityCode,
      createTime,
      ...(isPlatform(user) && { companyIds: line.companyIds.map((companyId) => ({ companyId })) }),
      employeeIds: seatsWith(line.id, user, firm).map(({ seatNo, distributeEmployeeId, aiSeat }) => {
        const given = aiSeat?.lines.get(line.id);
        return {
          seatNo,
          distributeEmployeeId,
          operatorEmployee: given?.operatorEmployee,
          distributeEmployeeTime: given?.time,
        };
      }),
    };
  },
  BindLine: ({ params: { seatNo, waLines }, user, firm }) => {
    const seat = seatOf(seatNo, user, firm);
    // All phones are checked before any is bound. An unknown phone fails the same test as a number
    // of another company.
    const lines = waLines.map((phone) => {
      const line = aiNumbers(firm).find(({ linePhone }) => linePhone === phone);
      if (!line?.companyIds.includes(seat.distributeCompanyId ?? '')) throw new Refusal(40010, 'AI小号不属于该公司');
      return line;
    });
    const given = { operatorEmployee: user.employeeId, time: timeText() };
    // Binding a number again overwrites who bound it and when, as the map holds one entry for each
    // id.
    for (const { id } of lines) aiSeatOf(seat).lines.set(id, given);
    seat.updateTime = given.time;
  },
  // Here `seatId` is the id of the seat's `aiSeat`, while `BindLine` takes a `seatNo`. Removing a
  // number that isn't bound changes nothing but the update time.
  UnBindLine: ({ params: { seatId, lineId }, user, firm }) => {
    const seat = seatOfRobots(seatId, user, firm);
    seat.aiSeat?.lines.delete(lineId);
    seat.updateTime = timeText();
  },
  editAICount: ({ params: { id, maxCallCount }, user, firm }) => {
    // Checked before the seat is looked up, so a wrong count is reported even for an unknown seat.
    if (![1, 2, 3].includes(maxCallCount)) throw new Refusal(40010, 'AI并发数为1至3');
    const seat = seatOfRobots(id, user, firm);
    aiSeatOf(seat).maxCallCount = maxCallCount;
    seat.updateTime = timeText();
  },
  /** Nothing for employees without a seat, or with one from which no robot calls. */
  getAISeatInfo: ({ user, firm, origin }) => {
    const seat = seats(firm).find((one) => one.distributeEmployeeId === user.employeeId && one.aiSeat);
    if (!seat?.aiSeat) return {};
    const { agentName, agentPassword } = seat.aiSeat;
    return {
      serverIp: new URL(origin).hostname,
      sipName: seat.id,
      sipPwd: agentPassword,
      agentName,
      agentPwd: agentPassword,
    };
  },
};

/**
 * Finds a seat by the id of its `aiSeat`; seats without one never match, and seats the user may
 * not see are refused as if they didn't exist.
 */
function seatOfRobots(id: string, user: Employee, firm: Firm) {
  const found = seats(firm).find(({ aiSeat }) => aiSeat?.id === id);
  if (!found || !isSeenBy(user, found.distributeCompanyId)) throw new Refusal(40040, 'AI坐席不存在');
  return found;
}
