/*
 * Merges a task with the answer to its call and the record found under `myCustomerNo`. For the
 * task number the answer goes first, for the resource number the task does.
 */
import type { GroupCallAnswer, GroupCallTask } from '@/api/record/call/groupCall';
import type { Names } from '@/api/record/names';
import { readJson } from '@/api/value/readJson';
import type { DidCallInfo } from '@/store/section/commonInfo';

/** The call that a group-call task has begun, as its panel shows it. */
export function calledNow(
  { taskNo, resourceNo }: Pick<GroupCallTask, 'taskNo' | 'resourceNo'>,
  answer: GroupCallAnswer,
  names: Names,
): DidCallInfo {
  const { myCustomerNo = '', resourceRelateFlag } = answer;
  // `contactsBase` is JSON text, so it is taken out here and put back parsed, and only if it was
  // there. An unknown number gives an empty record.
  const { contactsBase, ...record } = names[myCustomerNo] ?? {};
  return {
    taskNo: answer.taskNo || taskNo,
    resourceNo: resourceNo || answer.resourceNo || '',
    isRelated: resourceRelateFlag,
    customer: {
      ...record,
      myCustomerNo: answer.myCustomerNo,
      ...(contactsBase !== undefined && { contactsBase: readJson(contactsBase) }),
    },
  };
}
