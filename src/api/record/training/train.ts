/** How far somebody is with a course; who hasn't begun has none of these. */
export const learningStates = { learning: 1, finished: 2 } as const;

export interface TrainCourse {
  courseNo: string;
  courseName?: string;
  /** Address of the cover. */
  homePage?: string;
  /** Number of sections. */
  videoNum?: number;
  /** Seconds. */
  courseTotalDuration?: number;
  /** Learners. */
  attendNum?: number;
  /** `finishFlag` is one of `learningStates`. */
  trainCourseUserBean?: { finishFlag?: number };
}

/** A section of a course. */
export interface TrainVideo {
  videoNo: string;
  courseNo: string;
  videoName?: string;
  homePage?: string;
  /** Seconds. */
  videoLength?: number;
  attendNum?: number;
  /** `watchProgress` in seconds. */
  trainVideoUserBean?: { watchProgress?: number; watchFinishFlag?: boolean | number };
}

/** Courses and sections that staff have linked to a place in the app. */
export interface LearnGuideAnswer {
  trainCourseBeanList?: TrainCourse[];
  trainVideoBeanList?: TrainVideo[];
}

export interface CourseQuery {
  orders?: { asc: boolean; column: string }[];
  size?: number;
}
