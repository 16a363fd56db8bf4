import type { LearnGuideAnswer } from '@/api/record/training/guide';
import { learningStates } from '@/api/record/training/train';

/** A course, or one section of a course, that explains a place in the app. */
export interface Tutorial {
  kind: 'course' | 'video';
  /** The number of the course or of the section. */
  no: string;
  courseNo: string;
  name?: string;
  homePage?: string;
  /** Sections of a course. */
  count?: number;
  /** Seconds. */
  duration?: number;
  learners: number;
  /** One of `learningStates`, or 0 when nobody has begun. */
  state: number;
  /** Seconds watched of a section. */
  progress?: number;
}

/** The courses first, then the sections. */
export const tutorialsOf = ({ trainCourseBeanList, trainVideoBeanList }: LearnGuideAnswer): Tutorial[] => [
  ...(trainCourseBeanList ?? []).map((course) => ({
    kind: 'course' as const,
    no: course.courseNo,
    courseNo: course.courseNo,
    name: course.courseName,
    homePage: course.homePage,
    count: course.videoNum,
    duration: course.courseTotalDuration,
    learners: course.attendNum ?? 0,
    state: Number(course.trainCourseUserBean?.finishFlag ?? 0),
  })),
  ...(trainVideoBeanList ?? []).map((video) => ({
    kind: 'video' as const,
    no: video.videoNo,
    courseNo: video.courseNo,
    name: video.videoName,
    homePage: video.homePage,
    duration: video.videoLength,
    learners: video.attendNum ?? 0,
    state: video.trainVideoUserBean?.watchFinishFlag ? learningStates.finished : 0,
    progress: video.trainVideoUserBean?.watchProgress,
  })),
];
