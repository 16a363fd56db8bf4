/*
 * Converts a course between its stored form and the form's draft, and checks the draft in between.
 * `draftOf` turns stored values into what the fields hold, `problemsOf` lists what is missing or
 * malformed, and `sentCourse` builds the values to send. `problemsOf` belongs before `sentCourse`,
 * which checks nothing itself.
 */
import {
  type CourseFacts,
  coursePrices,
  courseScopes,
  freePeriods,
  type TrainCourse,
} from '@/api/record/training/train';
import { dayOf } from '@/api/value/format';
import { checkTextInput } from '@/components/form/text/textChecks';
import { isPaid } from '../course/courseFacts';

/** A course as the form holds it: all values are texts, and the free period ends on a day. */
export type CourseDraft = CourseFacts;

/**
 * The scope is preset, so a new course passes that check without a choice by the user.
 */
export const newCourse: CourseDraft = { showFlag: courseScopes.platform };

/**
 * Keeps undefined apart, as `String` would turn it into the text "undefined". A 0 becomes "0".
 */
export const textOf = (value: CourseFacts[keyof CourseFacts]) => (value === undefined ? undefined : String(value));

/**
 * Picks the facts one by one, so other fields of the stored course don't get into the draft. The
 * `satisfies` clause makes the compiler ask for each key of `CourseFacts`, so a fact added there
 * must be added here too.
 */
export function draftOf(course: TrainCourse): CourseDraft {
  const { courseName, homePage, courseTag, cityCode, courseIntro, payFlag, tempFreeFlag } = course;
  return {
    courseName,
    homePage,
    courseTag,
    cityCode,
    courseIntro,
    payFlag,
    tempFreeFlag,
    tempFreeEndTime: dayOf(course.tempFreeEndTime),
    courseType: textOf(course.courseType),
    showFlag: textOf(course.showFlag),
    payAmount: textOf(course.payAmount),
    // 0 means that nothing was entered.
    freeWatchDuration: Number(course.freeWatchDuration) ? textOf(course.freeWatchDuration) : undefined,
  } satisfies Record<keyof CourseFacts, unknown>;
}

/**
 * `Number` lets the flag be a number or its text.
 */
export const isLimited = ({ tempFreeFlag }: CourseDraft) => Number(tempFreeFlag) === freePeriods.limited;

/** What keeps a course from being saved. */
export function problemsOf(draft: CourseDraft): string[] {
  const { payAmount, freeWatchDuration } = draft;
  const paid = isPaid(draft);
  // Each row pairs a condition with its message, and the order of the rows is the order of the
  // messages. An empty amount gives only the message that it is missing, since the format check
  // accepts an empty text. The rows about money and free viewing count only for a paid course.
  const problems: [boolean, string][] = [
    [!draft.homePage, '请上传课程封面'],
    [!draft.courseName, '请输入课程名称'],
    [!draft.courseType, '请选择课程分类'],
    [!draft.courseTag, '请选择课程标签'],
    [!draft.showFlag, '请选择公开权限'],
    [paid && !payAmount, '请输入收费金额'],
    [paid && Boolean(checkTextInput({ isDouble: true }, String(payAmount ?? ''))), '请输入合法的金额'],
    [paid && isLimited(draft) && !draft.tempFreeEndTime, '请选择免费截止时间'],
    [paid && Boolean(checkTextInput({ isInt: true }, String(freeWatchDuration ?? ''))), '请输入合法的免费观看时间'],
  ];
  return problems.flatMap(([isThere, text]) => (isThere ? [text] : []));
}

/** As the backend keeps it: what only a paid course has is reset in a free one. */
export function sentCourse(draft: CourseDraft): CourseFacts {
  if (!isPaid(draft))
    return {
      ...draft,
      payFlag: coursePrices.free,
      tempFreeFlag: freePeriods.none,
      tempFreeEndTime: undefined,
      freeWatchDuration: 0,
    };
  // Only a limited period keeps its end. The day 2024-05-01 is sent as "2024-05-01 23:59:59", so
  // that the whole last day is included. An empty viewing time is sent as 0.
  const limited = isLimited(draft);
  return {
    ...draft,
    payFlag: coursePrices.paid,
    tempFreeFlag: limited ? freePeriods.limited : freePeriods.none,
    tempFreeEndTime: limited ? `${draft.tempFreeEndTime} 23:59:59` : undefined,
    freeWatchDuration: draft.freeWatchDuration || 0,
  };
}
