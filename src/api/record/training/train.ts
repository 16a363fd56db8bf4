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
  /** 1 learning, 2 finished. */
  trainCourseUserBean?: { finishFlag?: number } | null;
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
  trainVideoUserBean?: { watchProgress?: number; watchFinishFlag?: boolean | number } | null;
}

/** Courses and sections that staff have linked to a place in the app. */
export interface LearnGuideAnswer {
  trainCourseBeanList?: TrainCourse[] | null;
  trainVideoBeanList?: TrainVideo[] | null;
}

export interface CourseQuery {
  orders?: { asc: boolean; column: string }[];
  size?: number;
}
