import type { GuideLinks, NewGuide, TrainGuide } from '@/api/record/training/guide';
import { mergedList } from '@/api/value/mergedList';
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

function linksOf({ items, examFlag }: EditionDraft) {
  const numbersOf = (wanted: Tutorial['kind']) => items.flatMap(({ kind, no }) => (kind === wanted ? [no] : []));
  return { examFlag, videoNo: numbersOf('video'), courseNo: numbersOf('course') } satisfies GuideLinks;
}

/** What is sent of an edit: the links as they are `now`, with what it has changed of them since they were `opened`. */
export function editedGuide(guideType: string, now: GuideDraft, opened: GuideDraft, edited: GuideDraft): NewGuide {
  const linksFor = (edition: Edition) => {
    const [stored, before, after] = [linksOf(now[edition]), linksOf(opened[edition]), linksOf(edited[edition])];
    return JSON.stringify({
      examFlag: after.examFlag === before.examFlag ? stored.examFlag : after.examFlag,
      videoNo: mergedList(stored.videoNo, before.videoNo, after.videoNo),
      courseNo: mergedList(stored.courseNo, before.courseNo, after.courseNo),
    });
  };
  return {
    guideType,
    personalFlag: (edited.split === opened.split ? now : edited).split ? 1 : 0,
    guideInfo: linksFor('company'),
    personalGuideInfo: linksFor('personal'),
  };
}

export function summaryOf(items: readonly Tutorial[]): string {
  const courses = items.filter(({ kind }) => kind === 'course').length;
  const sections = items.length - courses;
  const parts = [courses > 0 && `${courses}个大课程`, sections > 0 && `${sections}个小节`].filter(Boolean);
  return parts.length ? `已关联${parts.join('，')}` : '';
}
