import { type QuestionOption, questionTypes, type TrainQuestion } from '@/api/record/training/question';
import { readList } from '@/api/value/readJson';

export const optionsOf = ({ questionOption }: TrainQuestion) => readList<QuestionOption>(questionOption);

/** The letter of an option by its position: A, B, C. */
export const letterOf = (place: number) => String.fromCharCode('A'.charCodeAt(0) + place);

export const isMultiple = ({ questionType }: Pick<TrainQuestion, 'questionType'>) =>
  Number(questionType) === questionTypes.multiple;

export const typeName = (question: Pick<TrainQuestion, 'questionType'>) => (isMultiple(question) ? '多选题' : '单选题');

/** The positions of the chosen options after a tap on one of them. */
export function chosenAfter(question: TrainQuestion, chosen: readonly number[], place: number): number[] {
  if (!isMultiple(question)) return [place];
  return chosen.includes(place) ? chosen.filter((one) => one !== place) : [...chosen, place];
}

/** Every option must be chosen exactly when it is right. */
export const isRight = (question: TrainQuestion, chosen: readonly number[] = []) =>
  optionsOf(question).every(({ isTruth }, place) => Boolean(isTruth) === chosen.includes(place));

/** A question that is being written. */
export interface QuestionDraft {
  questionContent: string;
  questionType: number;
  options: QuestionOption[];
}

export const questionDraftOf = (question: TrainQuestion): QuestionDraft => ({
  questionContent: question.questionContent ?? '',
  questionType: Number(question.questionType) || questionTypes.single,
  options: optionsOf(question),
});

/** A single choice keeps the first of its right options. */
export function ofType(options: readonly QuestionOption[], questionType: number): QuestionOption[] {
  if (questionType === questionTypes.multiple) return [...options];
  const first = options.findIndex(({ isTruth }) => isTruth);
  return options.map((option, place) => ({ ...option, isTruth: place === first }));
}

/** The options after a tap on a letter, which marks the option as right. */
export const withTruth = (options: readonly QuestionOption[], questionType: number, key: number): QuestionOption[] =>
  options.map((option) => {
    if (option.key === key) return { ...option, isTruth: questionType !== questionTypes.multiple || !option.isTruth };
    return questionType === questionTypes.multiple ? option : { ...option, isTruth: false };
  });

/** What keeps a question from being saved. */
export function problemsOf({ questionContent, questionType, options = [] }: Partial<QuestionDraft>): string[] {
  const right = options.filter(({ isTruth }) => isTruth).length;
  const problems: [boolean, string][] = [
    [!questionContent, '题目名称不得为空'],
    [!options.length || options.some(({ text }) => !text?.trim()), '题目选项不得为空'],
    [!right, '未设置正确答案'],
    [questionType === questionTypes.multiple && options.length > 0 && right < 2, '多选题目正确答案至少2个'],
  ];
  return problems.flatMap(([isThere, text]) => (isThere ? [text] : []));
}
