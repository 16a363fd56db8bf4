export const questionTypes = { single: 1, multiple: 2 } as const;

export interface QuestionOption {
  /** Tells it from the other options of its question. */
  key: number;
  text?: string;
  /** Part of the right answer. */
  isTruth?: boolean;
}

interface QuestionFacts {
  questionContent?: string;
  /** One of `questionTypes`. */
  questionType?: number;
  /** JSON text of a list of `QuestionOption`. */
  questionOption?: string;
}

/** A question about a section of a course. An exam has some of them, chosen at random. */
export interface TrainQuestion extends QuestionFacts {
  id: string;
  questionNo: string;
  videoNo?: string;
}

export type NewQuestion = QuestionFacts & { videoNo: string };
export type QuestionEdit = NewQuestion & { questionNo: string };
