/*
 * Keeps which courses and sections are linked to a place in the app, and answers with them and the
 * user's progress. A guide holds its links as JSON text in two sets, one general and one personal,
 * and `linked` turns such a text into full courses and sections at each request. Since only
 * numbers are stored, changes to a course show in its guides without further work. Reading is open
 * to any user, while adding and editing first pass `refuseOthers`.
 */
import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import type { GuideLinks, LearnGuideAnswer, NewGuide, TrainGuide } from '@/api/record/training/guide';
import { readJson } from '@/api/value/readJson';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { counted } from './courseOperations';
import { begunCourse, courses, exampleCourse, platformCourse, sectionNo, sections } from './courses';
import { learningOf, progressOf } from './studies';

type Guide = NewGuide & { id: string };

/**
 * `examFlag` false means that a linked course counts as finished once its sections are watched,
 * even with an exam not passed.
 */
const links = (courseNo: string[], videoNo: string[] = []) => JSON.stringify({ examFlag: false, videoNo, courseNo });
/**
 * Sections 1 to 3 of the begun course. The starting studies cover the first two, so the third
 * shows without progress.
 */
const begun = [1, 2, 3].map((number) => sectionNo(begunCourse, number));

/** What the platform's staff have linked to places in the app. */
const guides = records((): Guide[] => [
  {
    id: '930001',
    guideType: 'customerList',
    personalFlag: 0,
    guideInfo: links([exampleCourse], begun),
    personalGuideInfo: links([]),
  },
  {
    id: '930002',
    guideType: 'companyList',
    personalFlag: 1,
    guideInfo: links([platformCourse]),
    personalGuideInfo: links([exampleCourse]),
  },
]);

/** The linked courses and sections, with the user's progress. */
function linked(info: string, user: Employee, firm: Firm): Required<LearnGuideAnswer> {
  // Lists missing from the text count as empty. A missing `examFlag` stays undefined, and then the
  // default of `learningOf` applies and exams are needed.
  const { courseNo = [], videoNo = [], examFlag } = readJson<GuideLinks>(info);
  const isLinked = (numbers: string[], number: string) => numbers.includes(number);
  // The answer follows the order of the stored courses and sections, not that of the links. A
  // number that matches nothing is left out without an error.
  return {
    trainCourseBeanList: courses(firm)
      .filter((one) => isLinked(courseNo, one.courseNo))
      .map((one) => ({ ...counted(one, firm), trainCourseUserBean: learningOf(user, one, firm, examFlag) })),
    trainVideoBeanList: sections(firm)
      .filter((one) => isLinked(videoNo, one.videoNo))
      .map((one) => ({ ...one, trainVideoUserBean: progressOf(user, one.videoNo, firm) })),
  };
}

/**
 * Takes the first match, which is enough because `addGuide` refuses a second guide for the same
 * place.
 */
const guideOf = (guideType: string, firm: Firm) => guides(firm).find((one) => one.guideType === guideType);

function refuseOthers({ companyId }: Employee) {
  if (companyId !== platformCompanyId) throw new Refusal(40300, '只有平台人员可以设置教程');
}

export const guideOperations: Operations = {
  learnGuide({ params, user, firm }) {
    const guide = guideOf(params.guideType, firm);
    // A place without a guide is an ordinary case and gets an empty answer, not a refusal.
    if (!guide) return {};
    // Both conditions are needed: the guide must have its personal set switched on, and the user
    // must belong to the company for solo users.
    const isPersonal = guide.personalFlag === 1 && user.companyId === soloCompanyId;
    return linked(isPersonal ? guide.personalGuideInfo : guide.guideInfo, user, firm);
  },
  guideDetail({ params, user, firm }): TrainGuide | undefined {
    const guide = guideOf(params.guideType, firm);
    if (!guide) return undefined;
    // Whoever sets up a guide needs both sets at once, so the personal lists are given names of
    // their own beside the general ones.
    const personal = linked(guide.personalGuideInfo, user, firm);
    return {
      ...guide,
      ...linked(guide.guideInfo, user, firm),
      personalTrainCourseBeanList: personal.trainCourseBeanList,
      personalTrainVideoBeanList: personal.trainVideoBeanList,
    };
  },
  addGuide({ params, user, firm }) {
    refuseOthers(user);
    if (guideOf(params.guideType, firm)) throw new Refusal(40041, '该位置已有教程设置');
    guides(firm).push({ ...params, id: firm.newId('') });
  },
  editGuide({ params, user, firm }) {
    refuseOthers(user);
    // Found by `id` and not by place, and changed in place, so fields missing from the request
    // keep their values.
    const guide = guides(firm).find(({ id }) => id === params.id);
    if (!guide) throw new Refusal(40040, '教程设置不存在');
    Object.assign(guide, params);
  },
};
