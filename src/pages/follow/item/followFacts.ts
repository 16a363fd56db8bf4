/*
 * Derives from the mode and type of a follow-up what its row displays and which steps it offers.
 * `followFacts` settles the kind first and asks `stepsWith` only for follow-ups that aren't
 * removals.
 */
import { type FollowUpRecord, followKinds, followModes } from '@/api/record/follow/followUp';

export type FollowStep = 'translate' | 'download' | 'reply' | 'edit';

/** What a row shows and offers, by the kind of the follow-up. */
export function followFacts(info: FollowUpRecord) {
  // The codes may be numbers or strings, such as 13 or "19", so both are converted before
  // comparing.
  const mode = Number(info.followUpMode);
  const isFile = Number(info.followUpType) === followKinds.file;
  const isDeletion = mode === followModes.deletion;
  const isWithdrawal = mode === followModes.withdrawal;
  const isVisit = mode === followModes.viewing;
  const isRemoval = isDeletion || isWithdrawal;
  return {
    isFile,
    isDeletion,
    isRemoval,
    isVisit,
    isTopped: Number(info.isTop) === 1,
    hasText: !isRemoval && !isVisit && !(isFile && !info.followUpInfo),
    actions: isRemoval ? [] : stepsWith(info, isFile),
  };
}

/**
 * Files can't be edited, and can be downloaded only with an `imgUrl`. Other follow-ups offer
 * "translate" first if they have `radioJson`.
 */
function stepsWith({ imgUrl, radioJson }: FollowUpRecord, isFile: boolean): FollowStep[] {
  if (isFile) return imgUrl ? ['download', 'reply'] : ['reply'];
  return radioJson ? ['translate', 'reply', 'edit'] : ['reply', 'edit'];
}
