/*
 * Checks learning and the order of sections through the same calls that the app makes, with two
 * callers of one test firm. The first test follows one course from untouched to finished and
 * compares it with what the other caller and the tutorial see. The second swaps two sections after
 * a refused attempt to do so. Each test makes its own firm, so that neither builds on the changes
 * of the other.
 */
import { learningStates } from '@/api/record/training/train';
import { testFirm } from '../../testFirm';
import { exampleCourse, sectionNo } from './courses';

/**
 * The empty defaults only satisfy the types, as four numbers always fill the four names.
 */
const [first = '', second = '', third = '', fourth = ''] = [1, 2, 3, 4].map((number) =>
  sectionNo(exampleCourse, number),
);

test('what one learner has done shows to that one only, and counts as the place asks for exams', async () => {
  const { own, neighbour } = testFirm();
  // Finds the example course by a part of its name and gives its state, or undefined when it
  // wasn't begun.
  const state = async (call: typeof own) => {
    const { records } = await call('courseList', { fuzzySearch: '客户管理', courseUserFlag: true });
    return records[0]?.trainCourseUserBean?.finishFlag;
  };
  expect(await state(own)).toBeUndefined();
  for (const videoNo of [first, second, third, fourth])
    await own('watchProgress', { courseNo: exampleCourse, videoNo, watchProgress: 8, watchFinishFlag: 1 });
  // The report that is sent on leaving has no `watchFinishFlag`.
  await own('watchProgress', { courseNo: exampleCourse, videoNo: first, watchProgress: 8 });
  // Everything is watched, but the second section has an exam that isn't passed yet, so the course
  // is still being learned.
  expect(await state(own)).toBe(learningStates.learning);
  const tutorial = async () => (await own('learnGuide', { guideType: 'customerList' })).trainCourseBeanList?.[0];
  // The same studies count as finished here, because the guide's links carry `examFlag` false.
  expect((await tutorial())?.trainCourseUserBean).toEqual({ finishFlag: learningStates.finished });

  // A report with `type` brings only the exam's result; the last expectation shows that the
  // progress of 8 survived it.
  await own('watchProgress', { type: 2, videoNo: second, examResultFlag: 1 });
  expect(await state(own)).toBe(learningStates.finished);
  expect(await state(neighbour)).toBeUndefined();
  const { trainVideoBeanList } = await own('courseDetail', {
    courseNo: exampleCourse,
    videoFlag: true,
    videoUserFlag: true,
  });
  expect(trainVideoBeanList?.[1]?.trainVideoUserBean).toEqual({ watchProgress: 8, watchFinishFlag: 1, examStatus: 1 });
});

test('a new order of sections holds, and strangers change nothing', async () => {
  const { own, neighbour } = testFirm();
  const names = async () =>
    (await own('courseDetail', { courseNo: exampleCourse, videoFlag: true })).trainVideoBeanList ?? [];
  const [a, b] = await names();
  // Swaps the first two: the second section gets 1 and the first gets 2.
  const moved = [
    { courseNo: exampleCourse, id: b?.id ?? '', videoSort: 1 },
    { courseNo: exampleCourse, id: a?.id ?? '', videoSort: 2 },
  ];
  await expect(neighbour('editTrainVideoBatch', moved)).rejects.toThrow('只有课程创建人可以修改');
  await own('editTrainVideoBatch', moved);
  // The other sections keep 3 and 4, so comparing the first two is enough.
  expect((await names()).slice(0, 2).map(({ id }) => id)).toEqual([b?.id, a?.id]);
});
