import type { FollowUpRecord } from '@/api/record/follow/followUp';

const isOneOf = (value: unknown, ...wanted: number[]) => wanted.includes(Number(value));

export type FollowStep = 'translate' | 'download' | 'reply' | 'edit';

/** What kind of follow-up it is, and so what its row shows and offers. */
export function followFacts(info: FollowUpRecord) {
  const { followUpMode, followUpType, followUpInfo, imgUrl, radioJson } = info;
  const isFile = isOneOf(followUpType, 5);
  const isDeletion = isOneOf(followUpMode, 19);
  const isWithdrawal = isOneOf(followUpMode, 20);
  const isVisit = isOneOf(followUpMode, 13);
  const offered: (FollowStep | false)[] = isFile
    ? [Boolean(imgUrl) && 'download', 'reply']
    : [Boolean(radioJson) && 'translate', 'reply', 'edit'];
  return {
    isFile,
    isDeletion,
    isWithdrawal,
    isVisit,
    isTopped: isOneOf(info.isTop, 1),
    hasText: !isDeletion && !isWithdrawal && !isVisit && !(isFile && !followUpInfo),
    actions: isDeletion || isWithdrawal ? [] : offered.filter((action) => action !== false),
  };
}
