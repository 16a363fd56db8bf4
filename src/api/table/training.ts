import type { PageOf } from '../record/page';
import type { GuideEdit, LearnGuideAnswer, NewGuide, TrainGuide } from '../record/training/guide';
import type { NewQuestion, QuestionEdit, TrainQuestion } from '../record/training/question';
import type {
  CourseDetailQuery,
  CourseEdit,
  CourseFacts,
  CourseQuery,
  ExamResult,
  NewSection,
  SectionEdit,
  SectionPlace,
  TrainCourse,
  WatchReport,
} from '../record/training/train';
import { post, postList, postOnce, postRecord } from './endpoint';

/** Training courses, videos, progress, tutorials and exams. */
export const trainingApi = {
  courseList: post<CourseQuery, PageOf<TrainCourse>>('/api/train/trainCourse/pageList'),
  courseAdd: postOnce<CourseFacts>('/api/train/trainCourse/insert'),
  courseDetail: postRecord<CourseDetailQuery, TrainCourse>('/api/train/trainCourse/detail'),
  courseEdit: post<CourseEdit>('/api/train/trainCourse/update'),
  courseDelete: post('/api/train/trainCourse/delete'),
  addTrainVideo: postOnce<NewSection>('/api/train/trainVideo/insert'),
  editTrainVideo: post<SectionEdit>('/api/train/trainVideo/update'),
  editTrainVideoBatch: post<SectionPlace[]>('/api/train/trainVideo/updateBatch'),
  deleteTrainVideo: post('/api/train/trainVideo/delete'),
  watchProgress: post<WatchReport | ExamResult>('/api/train/trainVideoUser/watchProgress'),
  /** Seconds that were studied since the last time. */
  dailyWatchProgress: post<{ watchDuration: number }>('/api/train/trainDailyStat/addWatch'),
  addGuide: post<NewGuide>('/api/train/trainGuide/insert'),
  editGuide: post<GuideEdit>('/api/train/trainGuide/update'),
  deleteGuide: post('/api/train/trainGuide/delete'),
  guideList: post('/api/train/trainGuide/pageList'),
  guideDetail: post<{ guideType: string }, TrainGuide | undefined>('/api/train/trainGuide/detail'),
  learnGuide: post<{ guideType: string }, LearnGuideAnswer>('/api/train/trainGuide/getForGuide'),
  addExam: postOnce<NewQuestion>('/api/train/trainQuestion/insert'),
  examList: post<{ videoNo: string; size: number }, PageOf<TrainQuestion>>('/api/train/trainQuestion/pageList'),
  editExam: post<QuestionEdit>('/api/train/trainQuestion/update'),
  deleteExam: post<{ questionNo: string }>('/api/train/trainQuestion/delete'),
  examDetail: post('/api/train/trainQuestion/detail'),
  /** The questions of one exam, drawn anew each time. */
  startExam: postList<{ videoNo: string }, TrainQuestion>('/api/train/trainQuestion/listRandomQuestion'),
};
