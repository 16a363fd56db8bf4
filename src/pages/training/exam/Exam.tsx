/*
 * Runs the exam of a section, one question at a time, and hands in the outcome. `Exam` only counts
 * attempts, while `Attempt` holds the questions, the current place and the answers. The questions
 * come from a kept paper if there is one, and otherwise from the backend. Each answer or step goes
 * through `goTo` into the kept paper. On the last question `goOn` calls `handIn`, which marks the
 * answers on the phone, sends pass or fail, and then opens the result.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { TrainQuestion } from '@/api/record/training/question';
import { examStates } from '@/api/record/training/train';
import { Toast } from '@/api/toast';
import { useSave } from '@/components/form/editor/useSave';
import { Empty } from '@/components/list/Empty';
import { NetError } from '@/components/list/NetError';
import { useRecord } from '@/components/record/useRecord';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { type Answers, ExamResultModal } from './ExamResultModal';
import { fewest } from './examSize';
import { QuestionCard } from './QuestionCard';
import { chosenAfter, isRight, optionsOf } from './questions';

/** The exam after a section; each attempt draws its own questions. */
export function Exam({ navigation, route: { params } }: ScreenProps<'Exam'>) {
  // Used as the `key` of `Attempt`: a new number makes React mount a fresh one, which drops the
  // old result and the drawn questions.
  const [attempt, setAttempt] = useState(1);
  return (
    <Page backgroundColor={colors.bg}>
      <Attempt
        key={attempt}
        videoNo={params.videoNo}
        again={() => setAttempt(attempt + 1)}
        goBack={navigation.goBack}
      />
    </Page>
  );
}

interface AttemptProps {
  videoNo: string;
  again(): void;
  goBack(): void;
}

/** An unfinished exam, as it is kept. The questions are kept too, since the backend draws others each time. */
interface Paper {
  questions: TrainQuestion[];
  /**
   * Position in `questions`, counted from 0; the header bar shows it plus 1.
   */
  index: number;
  answers: Answers;
}

/**
 * Its empty list of questions is also the sign that no paper was kept.
 */
const begun: Paper = { questions: [], index: 0, answers: {} };

function Attempt({ videoNo, again, goBack }: AttemptProps) {
  // Papers are kept by section, as `about` is the number of the video.
  const { values, change, save, saving } = useSave<Paper>({ name: 'Exam', about: videoNo, opened: begun, stays: true });
  // Fixed at the first render on purpose. The first `goTo` copies drawn questions into `values`,
  // so a value worked out anew would turn true in the middle of an attempt and change the source
  // of the questions and the request below.
  const [isRestored] = useState(values.questions.length > 0);
  const drawn = useRecord({ fetchName: isRestored ? undefined : 'startExam', params: { videoNo } });
  const { loading, error, refresh } = drawn;
  // Empty while loading and after a failure, so the code below has to cope with having no
  // question.
  const questions = isRestored ? values.questions : (drawn.data ?? []);
  const { index, answers } = values;
  const [result, setResult] = useState<TrainQuestion[]>();
  const question = questions[index];

  // Writes the questions along with each change, because newly drawn ones are not yet in `values`.
  // Without them a kept paper would have answers but no questions to match.
  const goTo = (place: Partial<Paper>) => change({ questions, ...place });
  const handIn = () => {
    // One wrong answer is enough to fail. `filter` keeps the same question objects, which the
    // review relies on to find their numbers.
    const wrong = questions.filter((one) => !isRight(one, answers[one.questionNo]));
    save({
      fetchName: 'watchProgress',
      params: { type: 2, videoNo, examResultFlag: wrong.length ? examStates.failed : examStates.passed },
      // The result is set only once the backend has accepted it. An empty list is set too, and
      // means that the exam was passed.
      success: () => setResult(wrong),
    });
  };
  const goOn = () => {
    if (!question) return;
    // A question without options can't be answered, so it doesn't hold the user up.
    if (optionsOf(question).length && !answers[question.questionNo]?.length) return Toast.show('请选择答案');
    // With 5 questions, index 3 moves on to 4, and index 4 hands the exam in.
    if (index < questions.length - 1) goTo({ index: index + 1 });
    else handIn();
  };

  return (
    <>
      <Header title={questions.length ? `考题（共${questions.length}题）` : '考题'} goBack={goBack} />
      <ExamProgressBar place={index + 1} count={questions.length} />
      {loading && (
        <View style={styles.loading}>
          <ActivityIndicator color={colors.c9} />
          <Txt color="c9">题目生成中...</Txt>
        </View>
      )}
      {error !== undefined && !loading && <NetError message={error} refresh={refresh} />}
      {error === undefined && !loading && !questions.length && <Empty tips="暂无试题信息~" />}
      {question && (
        <>
          <ScrollView style={styles.page} contentContainerStyle={styles.content}>
            <View pointerEvents={saving ? 'none' : 'auto'}>
              <QuestionCard
                card
                info={question}
                lookOf={(_, place) => (answers[question.questionNo]?.includes(place) ? 'lit' : 'plain')}
                choose={(place) => {
                  const { questionNo } = question;
                  // `chosenAfter` gets the earlier choice, or an empty list for a first tap. The
                  // spread below keeps the answers to the other questions.
                  const chosen = chosenAfter(question, answers[questionNo] ?? [], place);
                  goTo({ answers: { ...answers, [questionNo]: chosen } });
                }}
              />
            </View>
          </ScrollView>
          <BottomActions
            hiddenLeftText={index === 0}
            leftText="上一题"
            rightText={index === questions.length - 1 ? '交卷' : '下一题'}
            busy={saving}
            onLeft={() => !saving && goTo({ index: index - 1 })}
            onRight={goOn}
          />
        </>
      )}
      <ExamResultModal
        questions={questions}
        answers={answers}
        wrong={result}
        close={() => setResult(undefined)}
        leave={goBack}
        again={again}
      />
    </>
  );
}

/** Until the questions have loaded it shows the smallest number that an exam can have. */
const ExamProgressBar = ({ place, count }: { place: number; count: number }) => (
  <View style={styles.progress}>
    <View style={styles.track}>
      <View style={[styles.done, { width: `${count ? (place / count) * 100 : 0}%` }]} />
    </View>
    <Txt size={12} color="c6">
      {place}/{count || fewest}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: spacings.card },
  loading: { alignItems: 'center', gap: 12, paddingTop: 120 },
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: spacings.page,
    paddingVertical: 10,
    backgroundColor: colors.cf,
  },
  track: { flex: 1, height: 6, borderRadius: 3, backgroundColor: colors.bg4, overflow: 'hidden' },
  done: { height: 6, borderRadius: 3, backgroundColor: colors.primary },
});
