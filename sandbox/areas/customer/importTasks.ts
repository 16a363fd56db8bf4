/*
 * Runs the import of customers as a task in the background and lets a client follow it by polling.
 * An upload puts a task in front of the list and returns at once; `work` then moves it through the
 * states and fills in the counts and the rows with their outcome. Asking for the result sheet
 * starts `write` in the same way, which stores the file and only then sets `outputUrl`. All steps
 * share the task object kept in `tasks`, so whatever they assign shows in the next answer.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { ImportTask } from '@/api/record/customer/importTask';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { randomBy } from '../../pictures/randomBy';
import { sheetRows } from '../../sheetRows';
import { importColumns, sheetFile, storedFiles } from '../../storage';
import { timeText } from '../../timeText';
import { importCustomers } from './importCustomers';
import { person, phoneNumber } from './people';

interface CompanyTask extends ImportTask {
  companyId: string;
  /** The rows with what became of them. */
  result: string[][];
}

/** Milliseconds that each step takes, so that the client shows the states of a task. */
const stepTime = 1500;

/**
 * Every company starts with a few finished tasks, so that its list is not empty. A state of 3
 * stands for an import that ran through, 4 for one that failed.
 */
const tasks = records((firm): CompanyTask[] =>
  firm.companies.flatMap(({ companyId }) => [
    task(firm, companyId, '展会客户.xlsx', 2, 4, { success: 0, fail: 12, mcSuccess: 0, mcFail: 12 }),
    task(firm, companyId, '老客户资料（园区一店三月整理，含离职同事名下的全部客户与跟进）.xlsx', 9, 3, {
      success: 96,
      fail: 4,
      mcSuccess: 60,
      mcFail: 2,
    }),
    task(firm, companyId, '客户导入.xlsx', 30, 3, { success: 25, fail: 0, mcSuccess: 25, mcFail: 0 }),
  ]),
);

function task(
  firm: Firm,
  companyId: string,
  taskName: string,
  daysAgo = 0,
  taskStatus = 1,
  counts?: { fail: number; [count: string]: number },
): CompanyTask {
  // Without counts, as for a fresh upload, `taskInfo` stays undefined and `result` empty until
  // `work` fills them. With counts, there is one refused row for each failure: `fail: 4` gives
  // four rows, the same ones on each start because the seed is made of the name and the index.
  return {
    id: firm.newId('IT'),
    taskNo: firm.newId('TK'),
    companyId,
    taskName,
    taskStatus,
    taskType: 1,
    taskInfo: counts && JSON.stringify(counts),
    createTime: timeText(Date.now() - daysAgo * day),
    result: Array.from({ length: counts?.fail ?? 0 }, (_, i) => refusedRow(randomBy(`${taskName} ${i}`))),
  };
}

function refusedRow(random: () => number): string[] {
  const { name, sex } = person(random);
  return [name, sex, phoneNumber(random), '', '', '', '', '失败：号码已存在'];
}

async function work(made: CompanyTask, file: File, user: Employee, firm: Firm) {
  // With `ref: false` a waiting timer does not keep the process alive.
  await wait(stepTime, undefined, { ref: false });
  made.taskStatus = 2;
  await wait(stepTime, undefined, { ref: false });
  try {
    // The first row holds the headings and is skipped.
    const [, ...rows] = sheetRows(Buffer.from(await file.arrayBuffer()));
    const { counts, result } = importCustomers(rows, user, firm);
    // The state, the counts and the rows change in one go, so no answer shows a finished task
    // without its counts.
    Object.assign(made, { taskStatus: 3, taskInfo: JSON.stringify(counts), result });
  } catch {
    made.taskStatus = 4;
  }
}

async function write({ taskNo }: { taskNo: string }, firm: Firm) {
  await wait(stepTime, undefined, { ref: false });
  const found = tasks(firm).find((one) => one.taskNo === taskNo);
  if (!found) return;
  const name = `import/${taskNo}.xlsx`;
  storedFiles(firm).set(name, sheetFile(name, [[...importColumns, '导入结果'], ...found.result]));
  found.outputUrl = `oss://${name}`;
}

export const importTasks: Operations = {
  uploadData: ({ params, user, firm }) => {
    const { file, fileName, taskType } = params;
    if (!(file instanceof File) || Number(taskType) !== 1) throw new Refusal(40010, '请上传客户表格');
    const made = task(firm, user.companyId, String(fileName || file.name));
    tasks(firm).unshift(made);
    // Not awaited, so the answer leaves while the task is still in state 1.
    void work(made, file, user, firm);
  },
  getUploadResult: ({ params, user, firm }) => {
    const own = tasks(firm).filter(({ companyId }) => companyId === user.companyId);
    const { records: rows, ...rest } = page(own, params, { oneOf: ['taskType'] });
    // The rows with their outcome stay on the server; they reach the client only through the sheet
    // that `write` makes.
    return { ...rest, records: rows.map(({ result, ...row }) => row) };
  },
  downloadUploadFile: ({ params, user, firm }) => {
    // Checked before the work starts, because the caller no longer hears of anything that happens
    // inside `write`.
    if (!tasks(firm).some((one) => one.taskNo === params.taskNo && one.companyId === user.companyId))
      throw new Refusal(40040, '导入任务不存在');
    void write(params, firm);
  },
};
