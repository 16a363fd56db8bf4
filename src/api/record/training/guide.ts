import type { TrainCourse, TrainVideo } from './train';

/** Courses and sections that staff have linked to a place in the app. */
export interface LearnGuideAnswer {
  trainCourseBeanList?: TrainCourse[];
  trainVideoBeanList?: TrainVideo[];
}

export interface GuideLinks {
  /** A course with exams counts as finished only once these are passed. */
  examFlag: boolean;
  videoNo: string[];
  courseNo: string[];
}

interface GuideFacts {
  /** The place in the app. */
  guideType: string;
  /** 1 where single agents have links of their own. */
  personalFlag: number;
  /** JSON texts of `GuideLinks`. */
  guideInfo: string;
  personalGuideInfo: string;
}

/** What is linked to a place in the app: for companies, and for single agents. */
export interface TrainGuide extends Partial<GuideFacts>, LearnGuideAnswer {
  id?: string;
  personalTrainCourseBeanList?: TrainCourse[];
  personalTrainVideoBeanList?: TrainVideo[];
}

export type NewGuide = GuideFacts;
export type GuideEdit = GuideFacts & { id: string };
