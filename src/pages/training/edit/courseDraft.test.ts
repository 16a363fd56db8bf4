/*
 * Pins down which messages `problemsOf` gives for a draft, and how a course changes from its
 * stored form to a draft and back.
 */
import { type CourseDraft, draftOf, newCourse, problemsOf, sentCourse } from './courseDraft';

/**
 * Has just enough for a free course to be saved, so each case below differs from a valid draft
 * only in what it tests.
 */
const complete: CourseDraft = { homePage: 'a', courseName: '课', courseType: '1', courseTag: 'KV1', showFlag: '2' };
const paid: CourseDraft = { ...complete, payFlag: 2, payAmount: '12.50' };

// Messages are compared in order, so the table also fixes the order of the checks. `newCourse`
// lacks four things and not five, as its scope is preset.
test.each<[CourseDraft, string[]]>([
  [newCourse, ['请上传课程封面', '请输入课程名称', '请选择课程分类', '请选择课程标签']],
  [complete, []],
  [{ ...complete, courseName: ' ' }, []],
  [paid, []],
  [{ ...paid, payAmount: '', tempFreeFlag: 1 }, ['请输入收费金额', '请选择免费截止时间']],
  [{ ...paid, payAmount: '0' }, ['请输入合法的金额']],
  [{ ...paid, payAmount: '0.00' }, []],
  [{ ...paid, payAmount: '05' }, ['请输入合法的金额']],
  [{ ...paid, payAmount: '1.234' }, ['请输入合法的金额']],
  [{ ...paid, freeWatchDuration: '1.5' }, ['请输入合法的免费观看时间']],
  [{ ...paid, freeWatchDuration: '+60' }, []],
])('%j lacks %j', (draft, problems) => expect(problemsOf(draft)).toEqual(problems));

test('a free course keeps nothing of a paid one, and a period ends with its day', () => {
  const stored = {
    courseNo: 'TC1',
    ...paid,
    tempFreeFlag: 1,
    tempFreeEndTime: '2024-05-01 23:59:59',
    freeWatchDuration: 0,
  };
  const draft = draftOf(stored);
  // A stored 0 leaves the field empty, and the empty field is sent as 0 again.
  expect(draft.freeWatchDuration).toBeUndefined();
  expect(sentCourse(draft)).toMatchObject({ tempFreeEndTime: '2024-05-01 23:59:59', freeWatchDuration: 0 });
  expect(sentCourse({ ...draft, tempFreeFlag: 2 })).toMatchObject({ tempFreeFlag: 2, tempFreeEndTime: undefined });
  expect(sentCourse({ ...draft, payFlag: 1, freeWatchDuration: '60' })).toMatchObject({
    payFlag: 1,
    tempFreeFlag: 2,
    tempFreeEndTime: undefined,
    freeWatchDuration: 0,
  });
});
