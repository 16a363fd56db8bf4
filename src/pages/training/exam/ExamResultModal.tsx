/*
 * Shows how an exam ended, and lets the user look through the wrong answers after a failure.
 * `wrong` decides whether the overlay is open, and `reviewed` switches it from the result in the
 * centre to the review at the bottom. Each way out passes through `finish`, so the overlay is
 * reset and closed before the parent acts.
 */
import CircleCheckBig from 'lucide-react-native/icons/circle-check-big';
import CircleX from 'lucide-react-native/icons/circle-x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TrainQuestion } from '@/api/record/training/question';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { ExamReview, type ExamWays, FailedButtons } from './ExamReview';

/** The positions of the chosen options, by the number of the question. */
export type Answers = Record<string, number[]>;

interface ExamResultModalProps {
  questions: TrainQuestion[];
  /**
   * May lack an entry for a question that had nothing to choose; the review then gets an empty
   * list.
   */
  answers: Answers;
  /** The questions that were answered wrongly: missing until the exam is handed in, empty if it was passed. */
  wrong?: TrainQuestion[];
  /**
   * Must clear `wrong` in the parent, as the overlay stays visible for as long as it is there.
   */
  close(): void;
  /** Back to the course. */
  leave(): void;
  /**
   * Starts a new attempt.
   */
  again(): void;
}

/** The result of an exam, with the wrong answers. */
export function ExamResultModal({ questions, answers, wrong, close, leave, again }: ExamResultModalProps) {
  // The question under review, or undefined while the result itself is shown.
  const [reviewed, setReviewed] = useState<TrainQuestion>();
  // Wraps a way out in the steps that they share. `reviewed` is cleared first, so that a later
  // result doesn't open on a question of the earlier one.
  const finish = (then: () => void) => () => {
    setReviewed(undefined);
    close();
    then();
  };
  // Closes the overlay and does nothing more: the user remains in the exam with the questions and
  // answers as they were.
  const stay = finish(() => {});
  const ways = { leave: finish(leave), again: finish(again) };
  return (
    <Overlay visible={Boolean(wrong)} modal at={reviewed ? 'bottom' : 'center'} onClose={stay}>
      {wrong && !reviewed && <Result {...ways} passed={!wrong.length} review={() => setReviewed(wrong[0])} />}
      {wrong && reviewed && (
        <ExamReview
          {...ways}
          questions={questions}
          wrong={wrong}
          question={reviewed}
          chosen={answers[reviewed.questionNo] ?? []}
          choose={setReviewed}
        />
      )}
    </Overlay>
  );
}

/**
 * A pass offers only the way back to the course. A failure offers the review, which starts at the
 * first wrong question, and the two buttons that the review has as well.
 */
const Result = ({ passed, review, leave, again }: ExamWays & { passed: boolean; review(): void }) => (
  <View style={styles.card}>
    {passed ? <CircleCheckBig size={72} color={colors.success} /> : <CircleX size={72} color={colors.red} />}
    <Txt size={18} bold>
      {passed ? '恭喜你，考试通过！' : '很遗憾，考试未通过'}
    </Txt>
    {passed ? (
      <Button label="继续学习" style={styles.wide} onPress={leave} />
    ) : (
      <>
        <Touch hitSlop={10} onPress={review}>
          <Txt color="primary" style={styles.link}>
            查看错题
          </Txt>
        </Touch>
        <FailedButtons label="再试一次吧~" leave={leave} again={again} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: 300,
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
  wide: { alignSelf: 'stretch' },
  link: { textDecorationLine: 'underline' },
});
