import type { GuideLinks, NewGuide, TrainGuide } from '@/api/record/training/guide';
import { readJson } from '@/api/value/readJson';
import { type Tutorial, tutorialsOf } from '@/components/tutorial/tutorial';

/** What is linked to a place for one kind of user. */
export interface EditionDraft {
  items: Tutorial[];
  /** Exams count as well. */
  examFlag: boolean;
}

export type Edition = 'company' | 'personal';

export interface GuideDraft extends Record<Edition, EditionDraft> {
  /** Single agents have links of their own. */
  split: boolean;
}

export function draftOf(guide: TrainGuide): GuideDraft {
  const { guideInfo, personalGuideInfo, personalTrainCourseBeanList, personalTrainVideoBeanList } = guide;
  const needsExam = (links?: string) => Boolean(readJson<GuideLinks>(links).examFlag);
  const personal = {
    trainCourseBeanList: personalTrainCourseBeanList,
    trainVideoBeanList: personalTrainVideoBeanList,
  };
  return {
    split: Number(guide.personalFlag) === 1,
    company: { items: tutorialsOf(guide), examFlag: needsExam(guideInfo) },
    personal: { items: tutorialsOf(personal), examFlag: needsExam(personalGuideInfo) },
  };
}

function linksOf({ items, examFlag }: EditionDraft): string {
  const numbersOf = (wanted: Tutorial['kind']) => items.flatMap(({ kind, no }) => (kind === wanted ? [no] : []));
  const links: GuideLinks = { examFlag, videoNo: numbersOf('video'), courseNo: numbersOf('course') };
  return JSON.stringify(links);
}

export const sentGuide = (guideType: string, { split, company, personal }: GuideDraft): NewGuide => ({
  guideType,
  personalFlag: split ? 1 : 0,
  guideInfo: linksOf(company),
  personalGuideInfo: linksOf(personal),
});

export function summaryOf(items: readonly Tutorial[]): string {
  const courses = items.filter(({ kind }) => kind === 'course').length;
  const sections = items.length - courses;
  const parts = [courses > 0 && `${courses}个大课程`, sections > 0 && `${sections}个小节`].filter(Boolean);
  return parts.length ? `已关联${parts.join('，')}` : '';
}
