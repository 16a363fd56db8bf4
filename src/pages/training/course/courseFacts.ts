import { coursePrices, freePeriods, learningStates, type TrainCourse } from '@/api/record/training/train';
import { dayOf } from '@/api/value/format';
import { toCourseTime } from '@/components/tutorial/toCourseTime';

export const isPaid = ({ payFlag }: Pick<TrainCourse, 'payFlag'>) => Number(payFlag) === coursePrices.paid;

export const lengthText = (seconds?: number) => (seconds ? toCourseTime(seconds) : '—');

export function learningText({ trainCourseUserBean }: TrainCourse): string {
  const state = Number(trainCourseUserBean?.finishFlag ?? 0);
  if (!state) return '未学习';
  return state === learningStates.finished ? '已学完' : '正在学';
}

/** The last day on which a paid course costs nothing, as long as that isn't over at the time of `now`. */
export function freeUntil(course: TrainCourse, now: string): string | undefined {
  const { tempFreeFlag, tempFreeEndTime = '' } = course;
  const isLimited = isPaid(course) && Number(tempFreeFlag) === freePeriods.limited;
  return isLimited && tempFreeEndTime > now ? dayOf(tempFreeEndTime) : undefined;
}

/** The order of courses by their newest section. */
export const newestFirst = [{ asc: false, column: 'course_latest_time' }];
