/*
 * Lets the user step through the wrongly answered questions of an exam. The parent owns the
 * selection: a tab calls `choose`, and the new `question` and `chosen` come back as props. From
 * these the sheet works out how each option looks and which letters to list below. The buttons at
 * its foot are exported, because the result uses them too.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { TrainQuestion } from '@/api/record/training/question';
import { Button } from '@/components/ui/button/Button';
import { FootBar } from '@/components/ui/screen/FootBar';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors, radii, spacings } from '@/components/ui/theme';
import type { OptionLook } from './OptionLetter';
import { QuestionCard } from './QuestionCard';
import { isMultiple, letterOf, optionsOf } from './questions';

/** What the user can do after an exam: go back to the course, or try again. */
export interface ExamWays {
  leave(): void;
  again(): void;
}

interface ExamReviewProps extends ExamWays {
  /**
   * All questions of the exam, needed only for the number on each tab.
   */
  questions: TrainQuestion[];
  /**
   * Must hold the same objects as `questions`: `indexOf` compares by identity and would give -1
   * for a copy, which makes the tab show 0.
   */
  wrong: TrainQuestion[];
  question: TrainQuestion;
  /**
   * Positions of the options that the user chose, in any order.
   */
  chosen: number[];
  choose(question: TrainQuestion): void;
}

/** The wrong answers of an exam beside the right ones. */
export function ExamReview({ questions, wrong, question, chosen, choose, leave, again }: ExamReviewProps) {
  // Follows the size of the window, so the limit below still fits after a rotation. A window 800
  // high allows a sheet of 640, and a longer question scrolls inside it.
  const { height } = useWindowDimensions();
  // Sorts a copy, since `sort` would reorder the stored answer itself. The comparison is by
  // number: as texts, 10 would come before 2.
  const lettersOf = (places: number[]) => [...places].sort((a, b) => a - b).map(letterOf);
  // Collects positions and not options, so that they can be compared with `chosen`. If the second
  // and fourth options are right, this gives [1, 3].
  const right = optionsOf(question).flatMap(({ isTruth }, place) => (isTruth ? [place] : []));

  // Red marks both a wrong choice and, with several right options, a right one that was missed.
  // With 0 and 2 right and 0 and 1 chosen, 0 is lit, 1 and 2 are red and 3 is plain. With a single
  // right option, that one is lit even if it wasn't chosen.
  const lookAt = (place: number): OptionLook => {
    const isTruth = right.includes(place);
    const isChosen = chosen.includes(place);
    if (isTruth && (isChosen || !isMultiple(question))) return 'lit';
    return isTruth || isChosen ? 'wrong' : 'plain';
  };
  return (
    <FootBar style={[styles.sheet, { maxHeight: height * 0.8 }]}>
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
          // Compares objects, so `question` has to be one of `wrong` for a tab to be marked.
          const active = one === question;
          return (
            <TabTouch
              key={one.questionNo}
              active={active}
              style={[styles.tag, active && styles.active]}
              onPress={() => choose(one)}
            >
              <Txt size={12} color={active ? 'cf' : 'c6'}>
                第{questions.indexOf(one) + 1}题
              </Txt>
            </TabTouch>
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
      <View style={styles.foot}>
        <FailedButtons label="再试一次" leave={leave} again={again} />
      </View>
    </FootBar>
  );
}

/**
 * The two buttons share the width equally, whatever the length of `label`.
 */
export const FailedButtons = ({ label, leave, again }: ExamWays & { label: string }) => (
  <View style={styles.buttons}>
    <Button kind="outline" label="结束答题" style={styles.button} onPress={leave} />
    <Button label={label} style={styles.button} onPress={again} />
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 10 },
  button: { flex: 1, paddingHorizontal: 8 },
  sheet: {
    width: '100%',
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    paddingBottom: 12,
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
