/*
 * Answers which courses and videos belong to a place in the app, from two fixed tables. A place
 * names its videos by key, and the key leads to the full entry in `videos`, so one video can serve
 * several places. The progress shown is part of the table and is the same for every user.
 */
import type { TrainVideo } from '@/api/record/training/train';
import type { Operations } from '../../backend/operation';
import { coursesOf, customerCourse, platformCourse } from './courses';

/**
 * The two entries show both states of progress: one stopped at 75 of 312, the other watched to its
 * end and marked as finished.
 */
const videos: Record<string, TrainVideo> = {
  search: {
    videoNo: 'TV1700000000000000001',
    courseNo: customerCourse,
    videoName: '用筛选和排序快速找到该打的那一通电话',
    homePage: 'oss://house/course-3.webp',
    videoLength: 312,
    attendNum: 86,
    trainVideoUserBean: { watchProgress: 75 },
  },
  calls: {
    videoNo: 'TV1700000000000000002',
    courseNo: customerCourse,
    videoName: '第一次通话说什么',
    videoLength: 5,
    trainVideoUserBean: { watchProgress: 5, watchFinishFlag: true },
  },
};

/** What the platform's staff have linked to places in the app: numbers of courses, keys of the videos above. */
const guides: Record<string, { course: string[]; video: (keyof typeof videos)[] }> = {
  customerList: { course: [customerCourse], video: ['search', 'calls'] },
  customerDetail: { course: [], video: ['calls'] },
  companyList: { course: [platformCourse], video: [] },
};

export const learnGuide: Operations = {
  learnGuide: ({ params, firm }) => {
    // An unknown place falls back to an empty object, and its list of videos is then empty.
    const { course, video = [] } = guides[params.guideType] ?? {};
    return {
      trainCourseBeanList: coursesOf(firm, course),
      trainVideoBeanList: video.flatMap((key) => videos[key] ?? []),
    };
  },
};
