import { platformCompanyId } from '@/api/appConfig';
import type { NameRecord } from '@/api/record/names';
import { Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { newHouses } from '../newHouse/newHouses';
import { suzhou, wuxi } from '../organization/companies';
import { employeeId } from '../organization/employees';

/** What a seat needs for robots to call from it. */
interface AiSeat {
  id: string;
  agentName: string;
  agentPassword: string;
  maxCallCount: number;
  /** AI numbers by id, with who gave each to the seat, and when. */
  lines: Map<string, { operatorEmployee: string; time: string }>;
}

export interface Seat {
  id: string;
  seatNo: string;
  aliNo: string;
  distributeCompanyId?: string;
  distributeCompanyTime?: string;
  operatorCompanyEmployee?: string;
  distributeEmployeeId?: string;
  distributeEmployeeTime?: string;
  operatorEmployee?: string;
  /** Extension numbers of projects, each in use (1) or paused (2). */
  extensions: Map<string, 1 | 2>;
  aiSeat?: AiSeat;
  updateTime: string;
}

const platformAdmin = employeeId(16);
const firstNumber = 80_001;

/** Who has the first seats, by employee number (0 for nobody), and the AI numbers of those from which robots call. */
const start: [companyId: string | undefined, holder: number, aiNumbers?: number[]][] = [
  [suzhou, 1, [1, 2]],
  [suzhou, 2, [1]],
  [suzhou, 3, [3]],
  [suzhou, 6],
  [suzhou, 7, [2]],
  [suzhou, 8],
  [suzhou, 0, [3]],
  [suzhou, 0],
  ...Array.from({ length: 12 }, (_, i): [string, number] => [suzhou, 20 + i]),
  [wuxi, 15, [4]],
  [wuxi, 0],
  [platformCompanyId, 16],
  [undefined, 0],
  [undefined, 0],
];

/** How many projects each of the first seats has: the first more than a page shows, one of them nobody else's. */
const projects = [13, 3, 12];

export const aiNumberId = (number: number) => String(9000 + number);

export const seats = records((firm): Seat[] => {
  const extensions = newHouses(firm).flatMap(({ extNo }) => extNo ?? []);
  return start.map(([distributeCompanyId, holder, aiNumbers], i) => {
    const seat = newSeat(firstNumber + i, firm.openedAt - (200 - i) * day);
    if (distributeCompanyId) giveToCompany(seat, distributeCompanyId, platformAdmin, firm.openedAt - (150 - i) * day);
    if (holder) giveToEmployee(seat, employeeId(holder), employeeId(1), firm.openedAt - (90 - i) * day);
    for (const number of aiNumbers ?? []) {
      const time = timeText(firm.openedAt - (30 - i) * day);
      aiSeatOf(seat).lines.set(aiNumberId(number), { operatorEmployee: employeeId(1), time });
    }
    for (const [at, extNo] of extensions.slice(0, projects[i] ?? 0).entries())
      seat.extensions.set(extNo, at % 5 === 2 ? 2 : 1);
    return seat;
  });
});

function newSeat(number: number, time = Date.now()): Seat {
  return {
    id: String(number),
    seatNo: `ZX${number}`,
    aliNo: `ali${number}`,
    extensions: new Map(),
    updateTime: timeText(time),
  };
}

/** A seat that no firm has; if there is none, a new one is made. */
export function freeSeat(firm: Firm): Seat {
  const free = seats(firm).find((one) => !one.distributeCompanyId);
  if (free) return free;
  const made = newSeat(firstNumber + seats(firm).length);
  seats(firm).push(made);
  return made;
}

export function giveToCompany(seat: Seat, companyId: string, operator: string, time = Date.now()) {
  const now = timeText(time);
  Object.assign(seat, {
    distributeCompanyId: companyId,
    distributeCompanyTime: now,
    operatorCompanyEmployee: operator,
    updateTime: now,
  });
}

export function giveToEmployee(seat: Seat, employee: string | undefined, operator: string, time = Date.now()) {
  const now = timeText(time);
  Object.assign(seat, {
    distributeEmployeeId: employee,
    distributeEmployeeTime: employee && now,
    operatorEmployee: employee && operator,
    updateTime: now,
  });
}

export function aiSeatOf(seat: Seat): AiSeat {
  const random = randomBy(seat.seatNo);
  seat.aiSeat ??= {
    id: `WA${seat.id}`,
    agentName: `agent${seat.id}`,
    agentPassword: String(Math.floor(random() * 1e8)).padStart(8, '0'),
    maxCallCount: 1,
    lines: new Map(),
  };
  return seat.aiSeat;
}

export const isPlatform = ({ companyId }: Employee) => companyId === platformCompanyId;

export function platformOnly(user: Employee) {
  if (!isPlatform(user)) throw new Refusal(40300, '只有平台可以进行此操作');
}

/** A firm sees only what belongs to it; the platform sees everything. */
export const isSeenBy = (user: Employee, companyId: string | undefined) =>
  isPlatform(user) || companyId === user.companyId;

export function seatOf(seatNo: string, user: Employee, firm: Firm): Seat {
  const found = seats(firm).find((one) => one.seatNo === seatNo);
  if (!found || !isSeenBy(user, found.distributeCompanyId)) throw new Refusal(40040, '坐席不存在');
  return found;
}

/** In queries 1 asks for those who have one, 2 for those who have none. */
export const fitsFlag = (flag: unknown, value: unknown) => !flag || (Number(flag) === 1) === Boolean(value);

/** A seat's entry in the `Names` that go with every response. */
export function seatName(id: string, firm: Firm): NameRecord | undefined {
  if (!id.startsWith('ZX')) return undefined;
  const found = seats(firm).find(({ seatNo }) => seatNo === id);
  return found && { seatNo: id, distributeEmployeeId: found.distributeEmployeeId };
}
