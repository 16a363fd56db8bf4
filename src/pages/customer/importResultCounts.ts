import type { ImportCounts } from '@/api/record/customer/importTask';
import { readJson } from '@/api/value/readJson';

/** How many rows were imported, and how many failed: first of customers, then of follow-ups. */
export function importResultCounts(taskInfo: string | undefined) {
  const { success = 0, fail = 0, mcSuccess = 0, mcFail = 0 } = readJson<ImportCounts>(taskInfo);
  const lines = [
    success > 0 && `客户/跟进成功：${mcSuccess}/${success - mcSuccess}`,
    fail > 0 && `客户/跟进失败：${mcFail}/${fail - mcFail}`,
  ].filter((line) => line !== false);
  return { fail, lines: lines.length ? lines : ['数据处理中...'] };
}
