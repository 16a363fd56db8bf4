import type { CourseQuery, SectionFacts } from '@/api/record/training/train';
import { type RouteEntry, screen } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Training: { screen?: 'Home' | 'Course' | 'Statistics' } | undefined;
      /** The course to edit; missing for a new one. */
      AddCourse: { courseNo: string } | undefined;
      /** The section of a course to change; missing for a new one. */
      AddClass: { courseNo: string; videoInfo?: SectionFacts & { videoNo: string } };
      /** Opens at a section where `videoNo` names one. */
      CourseDetail: { id: string; videoNo?: string };
      /** `initCount` is the number of questions that an exam of the section has so far. */
      TestConfig: { courseNo: string; videoNo: string; initCount?: number };
      Exam: { videoNo: string };
      /** `type` is the place in the app that courses are linked to. */
      LearningSetting: { type: string };
      CourseSort: { courseNo: string };
      CourseList: { title?: string; params?: CourseQuery } | undefined;
    }
  }
}

export const trainingRoutes: RouteEntry[] = [
  screen('Training', '培训主页', () => import('./Training')),
  screen('AddCourse', '新增课程', () => import('./edit/AddCourse')),
  screen('AddClass', '新增小节', () => import('./edit/AddClass')),
  screen('CourseSort', '课程排序', () => import('./edit/CourseSort')),
  screen('CourseDetail', '课程详情', () => import('./detail/CourseDetail')),
  screen('TestConfig', '考题设置', () => import('./exam/TestConfig')),
  screen('Exam', '考试', () => import('./exam/Exam')),
  screen('LearningSetting', '教程设置', () => import('./guide/LearningSetting')),
  screen('CourseList', '课程列表', () => import('./catalogue/CourseList')),
];
