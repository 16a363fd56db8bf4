/*
 * Keeps how far each employee is with each section and works out from it how far they are with a
 * course. `watchProgress` is the one request that writes to these studies; `progressOf` and
 * `learningOf` only read. A course's state is never stored, so it follows from the sections as
 * they are now. The counts of learners on sections and courses, however, are stored and rise when
 * somebody begins.
 */
import { examStates, learningStates, type SectionProgress } from '@/api/record/training/train';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { begunCourse, type Course, courses, platformCourse, sectionNo, sections } from './courses';

/** How far each employee is with each section, by `keyOf`. */
const studies = records((firm) => {
  const known = new Map<string, SectionProgress>();
  const watched = { watchProgress: 8, watchFinishFlag: 1 };
  // The first three employees start with the platform's course finished and the begun course under
  // way, since its exam is failed and its third section untouched.
  for (const { employeeId } of firm.employees.slice(0, 3)) {
    for (const one of sections(firm))
      if (one.courseNo === platformCourse) known.set(keyOf(employeeId, one.videoNo), { ...watched });
    known.set(keyOf(employeeId, sectionNo(begunCourse, 1)), { ...watched, watchProgress: 12 });
    known.set(keyOf(employeeId, sectionNo(begunCourse, 2)), { ...watched, examStatus: examStates.failed });
  }
  return known;
});

/**
 * Reading and writing must build the key in the same way, or progress would be stored where nobody
 * finds it.
 */
const keyOf = (employeeId: string, videoNo: string) => `${employeeId} ${videoNo}`;

export const progressOf = ({ employeeId }: Employee, videoNo: string, firm: Firm) =>
  studies(firm).get(keyOf(employeeId, videoNo));

/** How far somebody is with a course; nothing for one that wasn't begun. */
export function learningOf(user: Employee, { courseNo }: Course, firm: Firm, needsExams = true) {
  const all = sections(firm).filter((one) => one.courseNo === courseNo);
  // A section is done when it was watched to the end and its exam, if it has one and exams are
  // needed, is passed. Without any progress it is not done.
  const done = all.map(({ videoNo, examFlag }) => {
    const { watchFinishFlag, examStatus } = progressOf(user, videoNo, firm) ?? {};
    return watchFinishFlag && (!needsExams || !examFlag || examStatus === examStates.passed);
  });
  // Also covers a course without sections: `every` is true for an empty list, so without this line
  // such a course would count as finished.
  if (!all.some(({ videoNo }) => progressOf(user, videoNo, firm))) return undefined;
  return { finishFlag: done.every(Boolean) ? learningStates.finished : learningStates.learning };
}

export function sectionOf(videoNo: string, firm: Firm) {
  const found = sections(firm).find((one) => one.videoNo === videoNo);
  if (!found) throw new Refusal(40040, '小节不存在');
  return found;
}

export const studyOperations: Operations = {
  watchProgress({ params, user, firm }) {
    const section = sectionOf(params.videoNo, firm);
    // Read before anything is stored, because both counts below depend on whether the user had
    // begun.
    const before = progressOf(user, params.videoNo, firm);
    if (!before) section.attendNum += 1;
    const course = courses(firm).find(({ courseNo }) => courseNo === section.courseNo);
    // Must run before `set`: once the section is stored, `learningOf` finds the course begun and
    // its count would never rise.
    if (course && !learningOf(user, course, firm)) course.attendNum += 1;
    // Two kinds of report arrive here. One with `type` brings an exam result and keeps what was
    // watched; one without brings the watching and keeps the exam's result. A missing
    // `watchFinishFlag` falls back to the earlier one, so a finished section stays finished when a
    // later report leaves it out.
    const { watchProgress, watchFinishFlag = before?.watchFinishFlag } = 'type' in params ? { ...before } : params;
    const examStatus = 'type' in params ? params.examResultFlag : before?.examStatus;
    studies(firm).set(keyOf(user.employeeId, params.videoNo), { watchProgress, watchFinishFlag, examStatus });
  },
  /** Counted for figures that the app doesn't show. */
  dailyWatchProgress({ params, user, firm }) {
    const { employeeId } = user;
    // The durations add up: reports of 30 and 45 make 75.
    studyTimes(firm).set(employeeId, (studyTimes(firm).get(employeeId) ?? 0) + params.watchDuration);
  },
};

/** Seconds, by employee. */
const studyTimes = records(() => new Map<string, number>());
