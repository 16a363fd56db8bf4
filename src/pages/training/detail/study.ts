import { examStates, type TrainVideo } from '@/api/record/training/train';

/** The order of study: a section opens once the one before it was watched to the end and its exam, if any, passed. */

export const isWatched = ({ trainVideoUserBean }: TrainVideo) => Number(trainVideoUserBean?.watchFinishFlag) === 1;

/** Whether the user may sit the section's exam: it is enough to have reached the end. */
export function isLearnt(section: TrainVideo): boolean {
  const { trainVideoUserBean, videoLength } = section;
  const position = trainVideoUserBean?.watchProgress;
  return isWatched(section) || (Boolean(position) && Number(position) >= Number(videoLength));
}

export const hasExam = ({ examFlag }: TrainVideo) => Number(examFlag) === 1;

export const examState = ({ trainVideoUserBean }: TrainVideo) => Number(trainVideoUserBean?.examStatus ?? 0);

export const leavesExam = (section: TrainVideo) => hasExam(section) && examState(section) !== examStates.passed;

export function isLocked(sections: readonly TrainVideo[], index: number): boolean {
  const before = sections[index - 1];
  return before !== undefined && (!isWatched(before) || leavesExam(before));
}

/** The section that was asked for, or the last open one where it is locked or not in the course. */
export function openingSection(sections: readonly TrainVideo[], videoNo?: string): TrainVideo | undefined {
  if (!videoNo) return sections[0];
  const open = sections.filter((_, index) => !isLocked(sections, index));
  return open.find((section) => section.videoNo === videoNo) ?? open.at(-1);
}

/** What keeps a section locked: the last open one above it. */
export const obstacleOf = (sections: readonly TrainVideo[], index: number): TrainVideo | undefined =>
  sections.slice(0, index).findLast((_, at) => !isLocked(sections, at));

/** Where a section goes on; a finished one that would end at once starts again. */
export function resumeAt(section: TrainVideo): number {
  const { trainVideoUserBean, videoLength = 0 } = section;
  const position = Math.round(trainVideoUserBean?.watchProgress ?? 0);
  const end = isWatched(section) ? videoLength - 1 : videoLength;
  return position < end ? position : 0;
}
