export const questionTypes = { single: 1, multiple: 2 } as const;

export interface QuestionOption {
  /** Tells it from the other options of its question. */
  key: number;
  text?: string;
  /** Belongs to the answer. */
  isTruth?: boolean;
}

interface QuestionFacts {
  questionContent?: string;
  /** One of `questionTypes`. */
  questionType?: number;
  /** JSON text of a list of `QuestionOption`. */
  questionOption?: string;
}

/** A question about a section, of which an exam draws some. */
export interface TrainQuestion extends QuestionFacts {
  id: string;
  questionNo: string;
  videoNo?: string;
}

export type NewQuestion = QuestionFacts & { videoNo: string };
export type QuestionEdit = NewQuestion & { questionNo: string };
