/*
 * Keeps the question banks of the sections' exams and answers the requests to list, change and
 * draw from them. A question belongs to a section and the section to a course, so the right to add
 * or delete is settled by walking that path up to `refuseStranger`. Options are stored as JSON
 * text, with the right ones marked inside it.
 */
import { type QuestionOption, questionTypes, type TrainQuestion } from '@/api/record/training/question';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import type { Firm } from '../../firm';
import { refuseStranger } from './courseOperations';
import { begunCourse, exampleCourse, sectionNo } from './courses';
import { sectionOf } from './studies';

/** The right options begin with "*". */
const first: [question: string, ...options: string[]][] = [
  ['第一次通话最先确认什么？', '预算', '*是否方便接听', '付款方式'],
  ['客户说“再看看”时，可以做什么？', '*约定下次联系的时间', '马上挂断', '*问清还在比较什么'],
  ['通话结束后多久写跟进？', '*当天', '一周内', '不用写'],
  ['哪些信息应当记在客户资料里？', '*购房原因', '*看房时间', '客户的银行密码'],
  ['客户要求看未授权的房源时？', '直接带看', '*先联系业主确认'],
];

/**
 * Both courses get the same five questions with ids of their own: the third question of the second
 * course is 920000 + 100 + 2 = 920102.
 */
const questions = records(() =>
  [exampleCourse, begunCourse].flatMap((course, i) =>
    first.map(([questionContent, ...options], n): TrainQuestion => {
      // The star must be taken off the text and turned into `isTruth`, or learners would read the
      // answer in the option. Keys count from 1.
      const list = options.map(
        (text, at): QuestionOption => ({
          key: at + 1,
          text: text.replace('*', ''),
          isTruth: text.startsWith('*'),
        }),
      );
      const id = String(920_000 + i * 100 + n);
      // The type follows from the number of right options: the first question has one and is
      // single, the second has two and is multiple. It needs no upkeep when the stars move.
      return {
        id,
        questionNo: `TQ1700000000000${id}`,
        videoNo: sectionNo(course, 2),
        questionContent,
        questionType: list.filter(({ isTruth }) => isTruth).length > 1 ? questionTypes.multiple : questionTypes.single,
        questionOption: JSON.stringify(list),
      };
    }),
  ),
);

/**
 * Gives a new list, but of the stored questions themselves. A section without questions, or an
 * unknown one, gives an empty list.
 */
const bankOf = (videoNo: string, firm: Firm) => questions(firm).filter((one) => one.videoNo === videoNo);

function questionOf(questionNo: string, firm: Firm) {
  const found = questions(firm).find((one) => one.questionNo === questionNo);
  if (!found) throw new Refusal(40040, '题目不存在');
  return found;
}

export const questionOperations: Operations = {
  examList: ({ params, firm }) => page(bankOf(params.videoNo, firm), params),
  addExam({ params, user, firm }) {
    // `sectionOf` throws for an unknown section, so a question can't be added to one that doesn't
    // exist.
    refuseStranger(sectionOf(params.videoNo, firm).courseNo, user, firm);
    const questionNo = firm.newId('TQ');
    questions(firm).push({ ...params, id: questionNo.slice(2), questionNo });
  },
  editExam({ params, user, firm }) {
    refuseStranger(sectionOf(params.videoNo, firm).courseNo, user, firm);
    Object.assign(questionOf(params.questionNo, firm), params);
  },
  deleteExam({ params, user, firm }) {
    // The stored question tells its section, so the request needs only the question's number.
    const question = questionOf(params.questionNo, firm);
    refuseStranger(sectionOf(question.videoNo ?? '', firm).courseNo, user, firm);
    // `indexOf` finds the question because `questionOf` returns the stored object and not a copy.
    questions(firm).splice(questions(firm).indexOf(question), 1);
  },
  /** A draw of as many questions as the section's exam has. */
  startExam({ params, firm }) {
    // Each question gets one random place and is sorted by it, which shuffles evenly; a random
    // comparison inside the sort would not.
    const drawn = bankOf(params.videoNo, firm)
      .map((question) => ({ question, place: Math.random() }))
      .toSorted((a, b) => a.place - b.place);
    // With six questions in the bank and `questionNum` 5, one is left out at each draw. A smaller
    // bank is given whole, and so is any bank when the section has no `questionNum`.
    return drawn.slice(0, sectionOf(params.videoNo, firm).questionNum).map(({ question }) => question);
  },
};
