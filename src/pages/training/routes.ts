import type { CourseQuery, SectionFacts } from '@/api/record/training/train';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Training: { screen?: 'Home' | 'Course' | 'Statistics' } | undefined;
      /** The course to edit; missing for a new one. */
      AddCourse: { courseNo: string } | undefined;
      /** A new section of a course, or one to change. */
      AddClass: { courseNo: string } | { videoInfo: SectionFacts & { videoNo: string } };
      /** Opens at a section where `videoNo` names one. */
      CourseDetail: { id: string; videoNo?: string };
      /** `initCount` is the number of questions that an exam of the section has so far. */
      TestConfig: { videoNo: string; initCount?: number };
      Exam: { videoNo: string };
      /** `type` is the place in the app that courses are linked to. */
      LearningSetting: { type: string };
      CourseSort: { courseNo: string };
      CourseList: { title?: string; params?: CourseQuery } | undefined;
    }
  }
}

export const trainingRoutes: RouteEntry[] = [
  { path: 'Training', title: '培训主页', component: lazyScreen(() => import('./Training').then((m) => m.Training)) },
  {
    path: 'AddCourse',
    title: '新增课程',
    component: lazyScreen(() => import('./edit/AddCourse').then((m) => m.AddCourse)),
  },
  {
    path: 'AddClass',
    title: '新增小节',
    component: lazyScreen(() => import('./edit/AddClass').then((m) => m.AddClass)),
  },
  {
    path: 'CourseSort',
    title: '课程排序',
    component: lazyScreen(() => import('./edit/CourseSort').then((m) => m.CourseSort)),
  },
  {
    path: 'CourseDetail',
    title: '课程详情',
    component: lazyScreen(() => import('./detail/CourseDetail').then((m) => m.CourseDetail)),
  },
  {
    path: 'TestConfig',
    title: '考题设置',
    component: lazyScreen(() => import('./exam/TestConfig').then((m) => m.TestConfig)),
  },
  { path: 'Exam', title: '考试', component: lazyScreen(() => import('./exam/Exam').then((m) => m.Exam)) },
  {
    path: 'LearningSetting',
    title: '教程设置',
    component: lazyScreen(() => import('./guide/LearningSetting').then((m) => m.LearningSetting)),
  },
  {
    path: 'CourseList',
    title: '课程列表',
    component: lazyScreen(() => import('./catalogue/CourseList').then((m) => m.CourseList)),
  },
];
