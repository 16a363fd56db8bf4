import type { Amount } from '../amount';
import type { VideoVersions } from '../app/video';
import type { EmployeeRecord } from '../organization/employee';

/** How far somebody is with a course; who hasn't begun has none of these. */
export const learningStates = { learning: 1, finished: 2 } as const;

/** What a course costs. */
export const coursePrices = { free: 1, paid: 2 } as const;

/** Whether a paid course costs nothing for a while. */
export const freePeriods = { limited: 1, none: 2 } as const;

/** Who sees a course: the company of who made it, or everybody. */
export const courseScopes = { company: '1', platform: '2' } as const;

/** The dictionary of what a course can be tagged with. */
export const courseTags = 'KV1691273581012828160';

/** What somebody enters of a course. */
export interface CourseFacts {
  courseName?: string;
  /** Address of the cover. */
  homePage?: string;
  /** One of `courseTypes`. */
  courseType?: Amount;
  /** Entries of `courseTags`, joined by "|". */
  courseTag?: string;
  showFlag?: Amount;
  /** Joined by "|"; none means the whole country. */
  cityCode?: string;
  payFlag?: Amount;
  /** Yuan. */
  payAmount?: Amount;
  tempFreeFlag?: Amount;
  /** The last second of a day. */
  tempFreeEndTime?: string;
  /** Seconds that may be watched before one pays. */
  freeWatchDuration?: Amount;
  /** HTML. */
  courseIntro?: string;
}

export interface TrainCourse extends CourseFacts {
  id?: string;
  courseNo: string;
  /** Number of sections. */
  videoNum?: number;
  /** Seconds. */
  courseTotalDuration?: number;
  /** Learners. */
  attendNum?: number;
  createId?: string;
  createTime?: string;
  /** The company of the employee who made the course. */
  companyId?: string;
  /** In the order in which they are studied. */
  trainVideoBeanList?: TrainVideo[];
  /** `finishFlag` is one of `learningStates`. */
  trainCourseUserBean?: { finishFlag?: number };
  /** Joined by "、", like that of the cities. */
  courseTagName?: string;
  cityCodeName?: string;
  createIdInfo?: Partial<EmployeeRecord>;
}

/** How somebody did in the newest exam of a section. */
export const examStates = { passed: 1, failed: 2 } as const;

/** What the signed-in user has done of a section. */
export interface SectionProgress {
  /** Seconds. */
  watchProgress?: number;
  /** Set once it was watched to the end. */
  watchFinishFlag?: number;
  /** One of `examStates`. */
  examStatus?: number;
}

/** What somebody enters of a section. */
export interface SectionFacts {
  videoName?: string;
  homePage?: string;
  videoUrl?: string;
  /** Seconds, as the phone's picker told them. */
  videoLength?: number;
  /** 2 is free, unlike with courses. */
  payFlag?: Amount;
}

/** A section of a course. */
export interface TrainVideo extends SectionFacts {
  id?: string;
  videoNo: string;
  courseNo: string;
  /** From 1, without gaps. */
  videoSort?: number;
  /** 1 where an exam follows, of so many questions. */
  examFlag?: number;
  questionNum?: number;
  attendNum?: number;
  createId?: string;
  updateId?: string;
  createTime?: string;
  videoLatestTime?: string;
  trainVideoUserBean?: SectionProgress;
  videoCompressionBean?: VideoVersions;
}

export interface CourseQuery {
  orders?: { asc: boolean; column: string }[];
  size?: number;
  courseType?: string;
  /** Joined by "|". */
  courseTag?: string;
  payFlag?: number;
  tempFreeFlag?: number;
  showFlag?: number;
  fuzzySearch?: string;
  /** Adds `trainCourseUserBean` to the records. */
  courseUserFlag?: true;
}

/** Each flag adds the field that it names: sections, and what belongs to the user or to each section. */
export interface CourseDetailQuery {
  courseNo: string;
  videoFlag?: true;
  courseUserFlag?: true;
  videoUserFlag?: true;
  videoCompressionFlag?: true;
}

export type CourseEdit = CourseFacts & { courseNo: string };

export type NewSection = SectionFacts & { courseNo: string };
/** The facts of a section, or its exam; what isn't sent stays. */
export type SectionEdit = { videoNo: string } & (SectionFacts | { examFlag: 0 | 1; questionNum?: number });

export interface SectionPlace {
  courseNo: string;
  id: string;
  videoSort: number;
}

/** Where somebody is in a video. */
export interface WatchReport {
  courseNo: string;
  videoNo: string;
  watchProgress: number;
  watchFinishFlag?: 1;
}

export interface ExamResult {
  type: 2;
  videoNo: string;
  /** One of `examStates`. */
  examResultFlag: 1 | 2;
}
