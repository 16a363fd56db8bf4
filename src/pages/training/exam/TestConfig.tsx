/*
 * Manages the question bank of one section and the number of questions its exam has. The course
 * detail supplies the stored exam size and the exam list supplies the questions; the size shown is
 * derived from both, with the last saved value bridging the time until the course is loaded again.
 * One sheet adds and edits questions, another sets the size. Deleting reads the bank again first,
 * because removing the last question also has to switch the exam off.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TrainQuestion } from '@/api/record/training/question';
import type { TrainCourse } from '@/api/record/training/train';
import { Toast } from '@/api/toast';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Button } from '@/components/ui/button/Button';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { NumberStepper } from '@/components/ui/NumberStepper';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { hasExam } from '../detail/study';
import { fewest, shownSize } from './examSize';
import { QuestionCard, QuestionTools } from './QuestionCard';
import { QuestionEditor } from './QuestionEditor';

/** The questions about a section, and how many of them an exam has. */
export function TestConfig({ navigation, route: { params } }: ScreenProps<'TestConfig'>) {
  // initCount is the size to show as long as the section has not been found in the loaded course.
  const { courseNo, videoNo, initCount } = params;
  const course = useRecord({ fetchName: 'courseDetail', params: { courseNo, videoFlag: true } });
  useRefreshListener('courseDetail', course.refresh);
  const section = course.data?.trainVideoBeanList?.find((one) => one.videoNo === videoNo);
  // Shared by the list on screen and the read before a deletion, so both ask for the same
  // questions. At most 99 are requested.
  const bankQuery = { videoNo, size: 99 };
  const bank = useRecord({ fetchName: 'examList', params: bankQuery });
  useRefreshListener('exam', bank.refresh);
  const questions = bank.data?.records ?? [];
  /** What was saved last, until the course is loaded again. */
  const [saved, setSaved] = useState<{ questionNum?: number; before?: TrainCourse }>();
  // Gives initCount without a section, false for a section without an exam, and otherwise the
  // section's own number.
  const stored = section ? hasExam(section) && section.questionNum : initCount;
  // The saved size counts only while course.data is the very object it was saved over. If 8 is
  // saved over a course that says 5, 8 is shown until a reload puts another object in place; from
  // then on the loaded number counts again.
  const current = saved && saved.before === course.data ? saved.questionNum : stored;
  // False and 0 both become undefined, meaning no size. Until the bank is loaded its count is
  // passed as undefined rather than 0, which keeps the size from being lowered against an empty
  // list. With 8 stored, 6 questions show 6 and 4 questions show none.
  const size = shownSize(current || undefined, bank.data && questions.length);
  const editor = useSheet<TrainQuestion>();
  const sizeEditor = useSheet();
  const { write, writing } = useWrite();
  // Cards get no remove action during a write or while the bank loads, so deletions started here
  // do not overlap.
  const isSettled = !writing && !bank.loading;

  const take = (questionNo: string) => write({ fetchName: 'deleteExam', params: { questionNo } });
  // Without a loaded bank a tap loads it again instead of opening the sheet. Below 5 questions the
  // stepper would have a minimum above its maximum, hence the message.
  const chooseSize = () => {
    if (!bank.data) return bank.refresh();
    if (questions.length < fewest) Toast.show('题库数量不足，请先添加题目');
    else sizeEditor.open();
  };
  // Has two paths, chosen by what the bank holds at that moment. If other questions remain, the
  // callback deletes this one itself and returns no params. If none remain, it returns an empty
  // object, the section is written with examFlag 0, and the deletion follows from success.
  const remove = ({ questionNo }: TrainQuestion) =>
    write({
      ask: { message: '确认删除该题目？', okText: '删除' },
      fetchName: 'editTrainVideo',
      params: { videoNo, examFlag: 0 },
      readFirst: readFirst('examList', bankQuery, ({ records = [] }) => {
        // Also true for an empty list, as every is on no elements. With TQ1 and TQ2 stored,
        // removing TQ1 fails this test and goes on to take.
        if (records.every((one) => one.questionNo === questionNo)) return {};
        take(questionNo);
      }),
      // The question goes only after the exam was switched off, so a failed write does not leave
      // an exam without questions.
      success: () => take(questionNo),
    });

  // The question editor serves both cases: opened with a question it edits, opened without one it
  // adds. The size sheet starts at the size shown, or at 5 if there is none, and its stepper runs
  // from 5 to the number of questions in the bank.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="题目设置" goBack={navigation.goBack} />
      <ExamCountBar size={size} count={questions.length} onPress={chooseSize} />
      <View style={styles.page}>
        <WhenLoaded record={bank}>
          <ScrollView contentContainerStyle={styles.list}>
            {questions.map((question) => (
              <QuestionCard
                key={question.questionNo}
                card
                info={question}
                right={
                  <QuestionTools
                    edit={() => editor.open(question)}
                    remove={isSettled ? () => remove(question) : undefined}
                  />
                }
              />
            ))}
            {!questions.length && <Empty tips="暂未设置考题~" />}
          </ScrollView>
        </WhenLoaded>
      </View>
      <AddQuestionBar onPress={() => editor.open()} />
      <QuestionEditor {...editor.state} videoNo={videoNo} question={editor.about} />
      <EditorSheet
        {...sizeEditor.state}
        title="考试数量设置"
        about={videoNo}
        opened={{ questionNum: size ?? fewest }}
        save={({ questionNum }, send) =>
          send({
            fetchName: 'editTrainVideo',
            params: { videoNo, examFlag: 1, questionNum },
            success() {
              // Keeps the course object along with the number, so that the comparison above can
              // tell when newer data has arrived.
              setSaved({ questionNum, before: course.data });
              Toast.show('操作成功');
            },
          })
        }
      >
        {({ questionNum }, change) => (
          <View style={styles.size}>
            <Txt>考题数：</Txt>
            <NumberStepper
              value={questionNum}
              minValue={fewest}
              maxValue={questions.length}
              onChange={(chosen) => change({ questionNum: chosen })}
            />
          </View>
        )}
      </EditorSheet>
    </Page>
  );
}

/**
 * Shows the exam size over the size of the bank, such as 8/20. A dash stands for a missing size,
 * which is the case without an exam or with too few questions.
 */
const ExamCountBar = ({ size, count, onPress }: { size?: number; count: number; onPress(): void }) => (
  <ShadowBox distance={4} style={styles.bar}>
    <Touch style={styles.counts} accessibilityLabel="考试数量设置" onPress={onPress}>
      <View style={styles.line}>
        <Txt size={18} bold>
          {size ?? '—'}
        </Txt>
        <Txt color="c9">/{count}</Txt>
        <Pencil size={12} color={colors.primary} />
      </View>
      <Txt size={12}>
        <Txt size={12} color="red">
          *
        </Txt>
        考试题目数/
        <Txt size={12} color="c9">
          已有题库数
        </Txt>
      </Txt>
    </Touch>
  </ShadowBox>
);

/**
 * The screen passes a wrapper that calls open without arguments, so nothing handed over by the
 * button can end up as the question to edit.
 */
function AddQuestionBar({ onPress }: { onPress(): void }) {
  return (
    <FootBar style={styles.add}>
      <Button kind="outline" label="添加题目" onPress={onPress} />
    </FootBar>
  );
}

/**
 * The bar's zIndex lifts it above the list that follows it, so that its shadow is not covered.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { zIndex: 1, backgroundColor: colors.cf },
  counts: { height: 60, alignItems: 'center', justifyContent: 'center', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  list: { paddingVertical: spacings.card },
  size: { flexDirection: 'row', alignItems: 'center', padding: spacings.page },
  add: { paddingHorizontal: spacings.page, paddingVertical: 12 },
});
