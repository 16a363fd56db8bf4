/*
 * Lists the exams of a course as cards with the user's result, taken from the same section records
 * as the lessons. A section appears if its exam flag is set and it has questions; its exam state
 * then picks label, colours and hint from a table. The finish flag of the lesson decides whether
 * the card opens the exam or names the lesson to finish first.
 */
import { useNavigation } from '@react-navigation/native';
import FilePen from 'lucide-react-native/icons/file-pen';
import Settings from 'lucide-react-native/icons/settings';
import { StyleSheet, View } from 'react-native';
import { examStates, type TrainVideo } from '@/api/record/training/train';
import { Empty } from '@/components/list/Empty';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import { examState, hasExam, isWatched } from './study';

interface StageExamListProps {
  sections: TrainVideo[];
  editable: boolean;
  openExam(section: TrainVideo): void;
}

/**
 * An empty `hint` means that the card has no hint line.
 */
interface ExamLook {
  label: string;
  bgColor: string;
  color: string;
  hint: string;
}

/**
 * Used for every state without an entry in the table below, including a missing `examStatus`,
 * which `examState` reads as 0.
 */
const notTaken: ExamLook = { label: '未开始', bgColor: colors.bg, color: colors.c9, hint: '' };
/**
 * The `undefined` in the type makes the compiler insist on a fallback at the lookup.
 */
const states: Record<number, ExamLook | undefined> = {
  [examStates.passed]: {
    label: '已通过',
    bgColor: colors.successBg,
    color: colors.success,
    hint: '恭喜你！已通过测试。',
  },
  [examStates.failed]: { label: '未通过', bgColor: colors.redBg, color: colors.red, hint: '请重新进行测试！' },
};

/** The exams of a course, and how the user did in them. */
export function StageExamList({ sections, editable, openExam }: StageExamListProps) {
  const navigation = useNavigation<Navigation>();
  // Filtering comes before numbering, so exams count by their place in this list: if only sections
  // 2 and 5 have one, the cards are numbered 1 and 2. The note about the lesson uses `videoSort`
  // instead. A `questionNum` of 0 or none leaves the section out.
  const exams = sections.filter((section) => hasExam(section) && Boolean(section.questionNum));
  if (!exams.length) return <Empty tips="暂无试题信息~" />;
  return exams.map((section, i) => {
    const { courseNo, videoNo, videoSort, questionNum } = section;
    const { label, bgColor, color, hint } = states[examState(section)] ?? notTaken;
    // Goes by the finish flag alone; a position at the end, which satisfies `isLearnt`, isn't
    // enough here.
    const watched = isWatched(section);
    return (
      <Card key={videoNo} apart style={styles.card}>
        <View style={styles.texts}>
          <View style={styles.title}>
            <Txt bold>考试{i + 1}</Txt>
            <TagChip bgColor={bgColor} color={color}>
              {label}
            </TagChip>
          </View>
          <Txt size={12} color="c9">
            共{questionNum}题
          </Txt>
          {!watched && (
            <Txt size={12} color="warning">
              请先学完第{videoSort}课
            </Txt>
          )}
          {Boolean(hint) && (
            <Txt size={12} color="c6">
              {hint}
            </Txt>
          )}
        </View>
        {editable && (
          <Touch
            style={styles.action}
            accessibilityLabel="试题设置"
            onPress={() => navigation.push('TestConfig', { courseNo, videoNo, initCount: questionNum })}
          >
            <Settings size={18} color={colors.c9} />
          </Touch>
        )}
        {watched && (
          <Touch style={styles.action} accessibilityLabel="开始考试" onPress={() => openExam(section)}>
            <FilePen size={18} color={colors.primary} />
          </Touch>
        )}
      </Card>
    );
  });
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  action: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
