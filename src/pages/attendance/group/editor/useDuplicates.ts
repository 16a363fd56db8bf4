import { useRef } from 'react';
import { request } from '@/api/request';
import type { GroupMember } from '../groupDraft';

interface Question {
  ids: string;
  answer: Promise<string[] | undefined>;
}

const ask = (employeeIds: string[]) =>
  new Promise<string[] | undefined>((resolve) =>
    request({
      fetchName: 'kqEpList',
      params: { employeeIds },
      isRead: true,
      success: resolve,
      final: () => resolve(undefined),
    }),
  );

/**
 * Finds out which new members belong to another group already; undefined when that can't be loaded. An answer is kept
 * for the same members until `forget`.
 */
export function useDuplicates() {
  const last = useRef<Question>(undefined);
  const find = async (joined: readonly GroupMember[]): Promise<GroupMember[] | undefined> => {
    const added = joined.map(({ employeeId }) => employeeId);
    if (!added.length) return [];
    const ids = added.join();
    if (last.current?.ids !== ids) last.current = { ids, answer: ask(added) };
    const question = last.current;
    const taken = await question.answer;
    if (!taken && last.current === question) last.current = undefined;
    const members = new Map(joined.map((one) => [one.employeeId, one]));
    return taken && [...new Set(taken)].flatMap((id) => members.get(id) ?? []);
  };
  const forget = () => {
    last.current = undefined;
  };
  return { find, forget };
}
