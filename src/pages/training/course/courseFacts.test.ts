/*
 * Checks until which day a paid course is free, and how the state of learning reads.
 */
import type { TrainCourse } from '@/api/record/training/train';
import { freeUntil, learningText } from './courseFacts';

const courseNo = 'TC1';

// The clock stands at noon on 2024-05-01. A period that ends at 23:59:59 that day still counts,
// one that ended the evening before doesn't. The second row has its flags as strings, which have
// to work like numbers.
test.each<[Partial<TrainCourse>, string | undefined]>([
  [{ payFlag: 2, tempFreeFlag: 1, tempFreeEndTime: '2024-05-02 23:59:59' }, '2024-05-02'],
  [{ payFlag: '2', tempFreeFlag: '1', tempFreeEndTime: '2024-05-01 23:59:59' }, '2024-05-01'],
  [{ payFlag: 2, tempFreeFlag: 1, tempFreeEndTime: '2024-04-30 23:59:59' }, undefined],
  [{ payFlag: 2, tempFreeFlag: 2, tempFreeEndTime: '2024-05-02 23:59:59' }, undefined],
  [{ payFlag: 1, tempFreeFlag: 1, tempFreeEndTime: '2024-05-02 23:59:59' }, undefined],
  [{ payFlag: 2, tempFreeFlag: 1 }, undefined],
])('%j is free until %s', (course, day) => {
  expect(freeUntil({ courseNo, ...course }, '2024-05-01 12:00:00')).toBe(day);
});

// A missing record, a missing flag and 0 all read the same.
test.each([
  [undefined, '未学习'],
  [{}, '未学习'],
  [{ finishFlag: 0 }, '未学习'],
  [{ finishFlag: 1 }, '正在学'],
  [{ finishFlag: 2 }, '已学完'],
])('%j reads %s', (trainCourseUserBean, text) => expect(learningText({ courseNo, trainCourseUserBean })).toBe(text));
