import type { PageOf } from '../record/page';
import type { CourseQuery, LearnGuideAnswer, TrainCourse } from '../record/training/train';
import { post } from './endpoint';

/** Training courses, videos, progress, tutorials and exams. */
export const trainingApi = {
  courseList: post<CourseQuery, PageOf<TrainCourse>>('/api/train/trainCourse/pageList'),
  courseAdd: post('/api/train/trainCourse/insert'),
  courseDetail: post('/api/train/trainCourse/detail'),
  courseEdit: post('/api/train/trainCourse/update'),
  courseDelete: post('/api/train/trainCourse/delete'),
  addTrainVideo: post('/api/train/trainVideo/insert'),
  editTrainVideo: post('/api/train/trainVideo/update'),
  editTrainVideoBatch: post('/api/train/trainVideo/updateBatch'),
  deleteTrainVideo: post('/api/train/trainVideo/delete'),
  watchProgress: post('/api/train/trainVideoUser/watchProgress'),
  dailyWatchProgress: post('/api/train/trainDailyStat/addWatch'),
  addGuide: post('/api/train/trainGuide/insert'),
  editGuide: post('/api/train/trainGuide/update'),
  deleteGuide: post('/api/train/trainGuide/delete'),
  guideList: post('/api/train/trainGuide/pageList'),
  guideDetail: post('/api/train/trainGuide/detail'),
  learnGuide: post<{ guideType: string }, LearnGuideAnswer>('/api/train/trainGuide/getForGuide'),
  addExam: post('/api/train/trainQuestion/insert'),
  examList: post('/api/train/trainQuestion/pageList'),
  editExam: post('/api/train/trainQuestion/update'),
  deleteExam: post('/api/train/trainQuestion/delete'),
  examDetail: post('/api/train/trainQuestion/detail'),
  startExam: post('/api/train/trainQuestion/listRandomQuestion'),
};
