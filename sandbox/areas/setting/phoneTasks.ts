/*
 * Plays the checking of phone numbers as tasks that take a few seconds. No timer runs: a task
 * stores the moment of its end, and reading the list turns it to succeeded once that moment has
 * passed. Copying numbers goes by the stored status, so the list has to be read after the end
 * before any numbers are given out.
 */
import { type PhoneKind, type PhoneVerifyTask, phoneKinds, phoneTaskStates } from '@/api/record/setting/phoneTask';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { hour } from '../../durations';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';

/**
 * The stored form; phones and endsAt are taken out before a task is sent.
 */
interface Task extends PhoneVerifyTask {
  phones: string[];
  /** When it will be done. */
  endsAt?: number;
}

/** Milliseconds that a check takes. */
const duration = 3000;

/**
 * Consecutive numbers: numbers(2001, 320) runs from 13862102001 to 13862102320.
 */
const numbers = (from: number, count: number) => Array.from({ length: count }, (_, i) => `1386210${from + i}`);

/**
 * The sixteen last tasks start 50 apart and hold 35 numbers at most, so they share none.
 */
const tasks = records((firm): Task[] =>
  [
    { phones: numbers(2001, 320), taskStatus: phoneTaskStates.succeeded },
    { phones: numbers(3001, 48), taskStatus: phoneTaskStates.failed },
    { phones: numbers(4001, 1), taskStatus: phoneTaskStates.succeeded },
    // Runs for ever, since it has no end.
    { phones: numbers(5001, 500), taskStatus: phoneTaskStates.running },
    ...Array.from({ length: 16 }, (_, i) => ({
      phones: numbers(6001 + i * 50, 20 + i),
      taskStatus: phoneTaskStates.succeeded,
    })),
  ].map((task, i) => ({
    ...task,
    id: String(900_001 + i),
    taskNo: `PV1700000000000000${String(i + 1).padStart(3, '0')}`,
    createTime: timeText(firm.openedAt - (i + 1) * 7 * hour),
  })),
);

/**
 * Keyed by the number itself, so that the counts in the list and the numbers copied later agree.
 * Kind 1 fills four of the nine places.
 */
const kindOf = (phone: string): PhoneKind => pick([1, 1, 1, 1, 0, 2, 3, 4, 5], randomBy(`kind of ${phone}`));

/** Numbers are told only of a task that is done. */
const ofKind = ({ phones, taskStatus }: Task, status: PhoneKind) =>
  taskStatus === phoneTaskStates.succeeded ? phones.filter((phone) => kindOf(phone) === status) : [];

function told(task: Task): PhoneVerifyTask {
  // Has to come before the row is taken apart, or the old status would be sent. A task started at
  // 0 ms is still running at 2999 and done at 3000.
  if (task.endsAt && task.endsAt <= Date.now())
    Object.assign(task, { taskStatus: phoneTaskStates.succeeded, endsAt: undefined });
  const { phones, endsAt, ...row } = task;
  // Until a task has succeeded these counts are all zero, which is why statusInfo is left out
  // then.
  const counts = phoneKinds.map(({ status }) => ({ status, count: ofKind(task, status).length }));
  return {
    ...row,
    total: phones.length,
    statusInfo: row.taskStatus === phoneTaskStates.succeeded ? JSON.stringify(counts) : undefined,
  };
}

function taskOf(taskNo: string, firm: Firm) {
  const found = tasks(firm).find((one) => one.taskNo === taskNo);
  if (!found) throw new Refusal(40040, '任务不存在');
  return found;
}

export const phoneTaskOperations: Operations = {
  phoneTruthList: ({ params, firm }) => page(tasks(firm).map(told), params),
  addPhoneTruth({ params: { phoneNoList: phones }, firm }) {
    if (!phones.length) throw new Refusal(40001, '请输入手机号');
    const taskNo = firm.newId('PV');
    const running = { taskStatus: phoneTaskStates.running, endsAt: Date.now() + duration };
    // New tasks go to the front, and the number serves as the id too.
    tasks(firm).unshift({ id: taskNo, taskNo, createTime: timeText(), phones, ...running });
  },
  // Works from any state; a finished task hides its counts and numbers again until the new end.
  startPhoneTruth: ({ params, firm }) =>
    void Object.assign(taskOf(params.taskNo, firm), {
      taskStatus: phoneTaskStates.running,
      endsAt: Date.now() + duration,
    }),
  copyPhoneTruth: ({ params, firm }) => ofKind(taskOf(params.taskNo, firm), params.status),
};
