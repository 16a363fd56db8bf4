/*
 * Turns a loaded guide into a draft that can be edited, and a draft into the form in which it is
 * sent. The linked items come from the lists of courses and sections, while the exam flags are
 * read from JSON texts. On the way back both go into one JSON text for each kind of user.
 */
import type { GuideLinks, NewGuide, TrainGuide } from '@/api/record/training/guide';
import { readJson } from '@/api/value/readJson';
import { type Tutorial, tutorialsOf } from '@/components/tutorial/tutorial';

/** The courses and sections that are linked to a place in the app, for each kind of user. */
export interface GuideDraft {
  /** Single agents have links of their own. */
  split: boolean;
  company: Tutorial[];
  personal: Tutorial[];
  /** Users must pass the exams too. */
  companyExam: boolean;
  personalExam: boolean;
}

export function draftOf(guide: TrainGuide): GuideDraft {
  const { guideInfo, personalGuideInfo, personalTrainCourseBeanList, personalTrainVideoBeanList } = guide;
  const needsExam = (links?: string) => Boolean(readJson<GuideLinks>(links).examFlag);
  // `Number` lets 1 and '1' both count as split; a missing flag becomes NaN, which gives false.
  return {
    split: Number(guide.personalFlag) === 1,
    company: tutorialsOf(guide),
    personal: tutorialsOf({
      trainCourseBeanList: personalTrainCourseBeanList,
      trainVideoBeanList: personalTrainVideoBeanList,
    }),
    companyExam: needsExam(guideInfo),
    personalExam: needsExam(personalGuideInfo),
  };
}

function linksOf(items: readonly Tutorial[], examFlag: boolean) {
  // Keeps the order of the items within each kind: course TC1, video TV1, course TC2 gives TC1,
  // TC2 for 'course'.
  const numbersOf = (wanted: Tutorial['kind']) => items.flatMap(({ kind, no }) => (kind === wanted ? [no] : []));
  return JSON.stringify({ examFlag, videoNo: numbersOf('video'), courseNo: numbersOf('course') } satisfies GuideLinks);
}

export const sentGuide = (guideType: string, guide: GuideDraft): NewGuide => ({
  guideType,
  personalFlag: guide.split ? 1 : 0,
  guideInfo: linksOf(guide.company, guide.companyExam),
  personalGuideInfo: linksOf(guide.personal, guide.personalExam),
});

export function summaryOf(items: readonly Tutorial[]): string {
  const courses = items.filter(({ kind }) => kind === 'course').length;
  const sections = items.length - courses;
  // A count of zero yields false and is filtered out, so the comma appears only between two real
  // parts: 2 courses and no section give one part, without a comma.
  const parts = [courses > 0 && `${courses}个大课程`, sections > 0 && `${sections}个小节`].filter(Boolean);
  return parts.length ? `已关联${parts.join('，')}` : '';
}
