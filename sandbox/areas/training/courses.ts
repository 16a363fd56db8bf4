import type { TrainCourse } from '@/api/record/training/train';
import type { Operations } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { timeText } from '../../timeText';

interface Course extends TrainCourse {
  /** When its newest section came. */
  courseLatestTime: string;
}

export const customerCourse = 'TC1700000000000000001';
export const platformCourse = 'TC1700000000000000002';

const courses = records((): Course[] => [
  {
    courseNo: customerCourse,
    courseName: '从录入到成交：客户管理全流程',
    homePage: 'oss://house/course-1.webp',
    videoNum: 6,
    courseTotalDuration: 3600,
    attendNum: 128,
    courseLatestTime: timeText(Date.now() - 2 * day),
    trainCourseUserBean: { finishFlag: 1 },
  },
  {
    courseNo: platformCourse,
    courseName: '公司入驻与开通',
    homePage: 'oss://house/course-2.webp',
    videoNum: 3,
    courseTotalDuration: 905,
    courseLatestTime: timeText(Date.now() - 40 * day),
    trainCourseUserBean: { finishFlag: 2 },
  },
]);

export const coursesOf = (firm: Firm, numbers: string[] = []) =>
  courses(firm).filter(({ courseNo }) => numbers.includes(courseNo));

export const courseOperations: Operations = {
  courseList: ({ params, firm }) => page(courses(firm), params),
};
