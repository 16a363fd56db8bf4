/*
 * Answers the requests that list, show and change courses and their sections for one firm. Reading
 * starts from the stored courses, adds figures worked out from the sections and, when a flag in
 * the request asks for them, the user's own progress. Changes to an existing course first pass
 * `refuseStranger`, which throws before anything is written, and then alter the stored objects in
 * place. Adding or editing a section also moves the times of its course.
 */
import { courseScopes, freePeriods } from '@/api/record/training/train';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { transcoded } from '../app/files';
import { type Course, courses, sections } from './courses';
import { learningOf, progressOf, sectionOf } from './studies';

function courseOf(courseNo: string, firm: Firm) {
  const found = courses(firm).find((one) => one.courseNo === courseNo);
  if (!found) throw new Refusal(40040, '课程不存在');
  return found;
}

/**
 * The order is worked out at each reading because `editTrainVideoBatch` changes only `videoSort`
 * and leaves the stored list as it is.
 */
const sectionsOf = (courseNo: string, firm: Firm) =>
  sections(firm)
    .filter((one) => one.courseNo === courseNo)
    .toSorted((a, b) => a.videoSort - b.videoSort);

/** A course with what follows from its sections. */
export function counted(course: Course, firm: Firm) {
  // Nothing of this is stored on the course, so a new section shows at once. The first example
  // course has sections of 12, 8, 12 and 8, which gives `videoNum` 4 and a duration of 40. A
  // section without a length counts as 0.
  const own = sectionsOf(course.courseNo, firm);
  const courseTotalDuration = own.reduce((total, { videoLength = 0 }) => total + videoLength, 0);
  return { ...course, videoNum: own.length, courseTotalDuration };
}

/** Only the employee who made a course may change it, and the administrator of the company for which it was made. */
export function refuseStranger(courseNo: string, user: Employee, firm: Firm) {
  // An unknown course number ends here with 40040, before any question of who is asking.
  const { createId, companyId } = courseOf(courseNo, firm);
  const isAdmin = user.loginName === 'admin' && user.companyId === companyId;
  if (user.employeeId !== createId && !isAdmin) throw new Refusal(40300, '只有课程创建人可以修改');
}

const touch = (course: Course, time = timeText()) =>
  Object.assign(course, { courseLatestTime: time, updateTime: time });

export const courseOperations: Operations = {
  courseList({ params, user, firm }) {
    // A user sees the courses shown on the whole platform and those of the own company, whatever
    // their `showFlag`.
    const seen = courses(firm).filter(
      ({ showFlag, companyId }) => showFlag === courseScopes.platform || companyId === user.companyId,
    );
    // A limited free period that has ended must not be offered, so it is dropped before paging and
    // the page is cut from what remains. The times are compared as text, and a course without an
    // end drops out too.
    const offered =
      Number(params.tempFreeFlag) === freePeriods.limited
        ? seen.filter(({ tempFreeEndTime = '' }) => tempFreeEndTime > timeText())
        : seen;
    const found = page(offered, params, {
      oneOf: ['courseType', 'courseTag', 'payFlag', 'tempFreeFlag', 'showFlag'],
      text: { fuzzySearch: ['courseName'] },
    });
    // Only the records of the found page are counted and given progress, not the whole list.
    const rows = found.records.map((one) => ({
      ...counted(one, firm),
      ...(params.courseUserFlag && { trainCourseUserBean: learningOf(user, one, firm) }),
    }));
    return { ...found, records: rows };
  },
  courseDetail({ params, user, firm }) {
    const course = courseOf(params.courseNo, firm);
    // The flags add a key only when set, since spreading a missing flag adds nothing. The list
    // itself reaches the answer only with `videoFlag`.
    const list = sectionsOf(params.courseNo, firm).map((one) => ({
      ...one,
      ...(params.videoUserFlag && { trainVideoUserBean: progressOf(user, one.videoNo, firm) }),
      ...(params.videoCompressionFlag && { videoCompressionBean: transcoded(one.videoUrl ?? '') }),
    }));
    return {
      ...counted(course, firm),
      ...(params.videoFlag && { trainVideoBeanList: list }),
      ...(params.courseUserFlag && { trainCourseUserBean: learningOf(user, course, firm) }),
    };
  },
  courseAdd({ params, user, firm }) {
    const time = timeText();
    const courseNo = firm.newId('TC');
    // What follows `params` wins over it, so a request can't choose the number, the maker, the
    // company or the times. The `id` is the course number without its first two characters.
    courses(firm).push({
      ...params,
      id: courseNo.slice(2),
      courseNo,
      attendNum: 0,
      createId: user.employeeId,
      companyId: user.companyId,
      createTime: time,
      updateTime: time,
      courseLatestTime: time,
    });
  },
  courseEdit({ params, user, firm }) {
    refuseStranger(params.courseNo, user, firm);
    // The order matters: `tempFreeEndTime` is cleared first, so an edit that leaves it out removes
    // the old end, while one that sends it puts it back. `updateTime` comes last so that the
    // request can't set it.
    Object.assign(courseOf(params.courseNo, firm), { tempFreeEndTime: undefined }, params, { updateTime: timeText() });
  },

  addTrainVideo({ params, user, firm }) {
    refuseStranger(params.courseNo, user, firm);
    const videoNo = firm.newId('TV');
    // One time serves both the section and its course, so that the two agree.
    const time = timeText();
    const by = { createId: user.employeeId, updateId: user.employeeId, createTime: time, videoLatestTime: time };
    // The new section goes to the end by count: a course with four sections gives the next one 5.
    const videoSort = sectionsOf(params.courseNo, firm).length + 1;
    sections(firm).push({ ...params, ...by, id: videoNo.slice(2), videoNo, videoSort, attendNum: 0 });
    touch(courseOf(params.courseNo, firm), time);
  },
  editTrainVideo({ params, user, firm }) {
    const section = sectionOf(params.videoNo, firm);
    refuseStranger(section.courseNo, user, firm);
    const time = timeText();
    Object.assign(section, params, { updateId: user.employeeId, videoLatestTime: time });
    touch(courseOf(section.courseNo, firm), time);
  },
  editTrainVideoBatch({ params, user, firm }) {
    // `params` is a list here, and each entry names its own course, so the right to change is
    // checked for each.
    for (const { courseNo, id, videoSort } of params) {
      refuseStranger(courseNo, user, firm);
      // The section must belong to the course that was just checked; an `id` from another course
      // finds nothing and is passed over.
      const section = sections(firm).find((one) => one.id === id && one.courseNo === courseNo);
      if (section) section.videoSort = videoSort;
    }
  },
};
