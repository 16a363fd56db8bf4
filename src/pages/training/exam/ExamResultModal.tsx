import CircleCheckBig from 'lucide-react-native/icons/circle-check-big';
import CircleX from 'lucide-react-native/icons/circle-x';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TrainQuestion } from '@/api/record/training/question';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import type { OptionLook } from './OptionLetter';
import { QuestionCard } from './QuestionCard';
import { isMultiple, letterOf, optionsOf } from './questions';

/** Places of the chosen options, by the number of their question. */
export type Answers = Record<string, number[]>;

interface ExamResultModalProps {
  questions: TrainQuestion[];
  answers: Answers;
  /** Missing until the exam is handed in; none means that it was passed. */
  wrong?: TrainQuestion[];
  close(): void;
  /** Back to the course. */
  leave(): void;
  again(): void;
}

/** How an exam went, and what was wrong in it. */
export function ExamResultModal({ questions, answers, wrong, close, leave, again }: ExamResultModalProps) {
  const [reviewed, setReviewed] = useState<TrainQuestion>();
  const finish = (then: () => void) => () => {
    setReviewed(undefined);
    close();
    then();
  };
  const stay = finish(() => {});
  const ways = { leave: finish(leave), again: finish(again) };
  return (
    <Overlay visible={Boolean(wrong)} modal at={reviewed ? 'bottom' : 'center'} onClose={stay}>
      {wrong && !reviewed && <Result {...ways} passed={!wrong.length} review={() => setReviewed(wrong[0])} />}
      {wrong && reviewed && (
        <Review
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

interface Ways {
  leave(): void;
  again(): void;
}

const Result = ({ passed, review, leave, again }: Ways & { passed: boolean; review(): void }) => (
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
        <View style={styles.buttons}>
          <Button kind="outline" label="结束答题" style={styles.button} onPress={leave} />
          <Button label="再试一次吧~" style={styles.button} onPress={again} />
        </View>
      </>
    )}
  </View>
);

interface ReviewProps extends Ways {
  questions: TrainQuestion[];
  wrong: TrainQuestion[];
  question: TrainQuestion;
  chosen: number[];
  choose(question: TrainQuestion): void;
}

function Review({ questions, wrong, question, chosen, choose, leave, again }: ReviewProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const lettersOf = (places: number[]) => [...places].sort((a, b) => a - b).map(letterOf);
  const right = optionsOf(question).flatMap(({ isTruth }, place) => (isTruth ? [place] : []));

  const lookAt = (place: number): OptionLook => {
    const isTruth = right.includes(place);
    const isChosen = chosen.includes(place);
    if (isTruth && (isChosen || !isMultiple(question))) return 'lit';
    return isTruth || isChosen ? 'wrong' : 'plain';
  };
  return (
    <View style={[styles.sheet, { maxHeight: height * 0.8, paddingBottom: Math.max(12, bottom) }]}>
      <Txt size={16} bold style={styles.heading}>
        错题查看
      </Txt>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.tags}
      >
        {wrong.map((one) => {
          const active = one === question;
          return (
            <Touch
              key={one.questionNo}
              accessibilityRole="tab"
              aria-selected={active}
              disabled={active}
              style={[styles.tag, active && styles.active]}
              onPress={() => choose(one)}
            >
              <Txt size={12} color={active ? 'cf' : 'c6'}>
                第{questions.indexOf(one) + 1}题
              </Txt>
            </Touch>
          );
        })}
      </ScrollView>
      <ScrollView style={styles.question}>
        <QuestionCard info={question} lookOf={(_, place) => lookAt(place)} />
        <Txt size={12} style={styles.answers}>
          正确答案：{lettersOf(right).join('、')}
          {'\u00A0'.repeat(4)}您选择的答案：
          <Txt size={12} color="red">
            {lettersOf(chosen).join('、')}
          </Txt>
        </Txt>
      </ScrollView>
      <View style={[styles.buttons, styles.foot]}>
        <Button kind="outline" label="结束答题" style={styles.button} onPress={leave} />
        <Button label="再试一次" style={styles.button} onPress={again} />
      </View>
    </View>
  );
}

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
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 10 },
  button: { flex: 1, paddingHorizontal: 8 },
  sheet: {
    width: '100%',
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
  heading: { paddingVertical: 16, textAlign: 'center' },
  strip: { flexGrow: 0 },
  tags: { gap: 8, paddingHorizontal: spacings.page },
  tag: { height: 28, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 14, backgroundColor: colors.bg },
  active: { backgroundColor: colors.primary },
  question: { flexShrink: 1 },
  answers: { paddingHorizontal: spacings.page, paddingBottom: 12 },
  foot: { paddingHorizontal: spacings.page, paddingTop: 12 },
});
