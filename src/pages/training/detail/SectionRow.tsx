/*
 * Draws one section of a course as a card with its title, facts, the people behind it and, where
 * there is an exam or the user may edit, a row of tools. The card keeps no state: lock, selection
 * and editing rights come from the parent, while progress and exam are read from the section
 * through the helpers in `study`. Choosing a section and sitting its exam go back to the parent
 * through callbacks, whereas the editing tools push their screens themselves.
 */
import { useNavigation } from '@react-navigation/native';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Settings from 'lucide-react-native/icons/settings';
import { StyleSheet, View } from 'react-native';
import type { NameRecord, Names } from '@/api/record/names';
import type { TrainVideo } from '@/api/record/training/train';
import { Toast } from '@/api/toast';
import { dayOf } from '@/api/value/format';
import { toCourseTime } from '@/components/tutorial/toCourseTime';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';
import { Facts, learnersFact, lengthFact } from '../course/Facts';
import { hasExam, isLearnt } from './study';

interface SectionRowProps {
  section: TrainVideo;
  /** Number of the section in the course, from 1. */
  place: number;
  /**
   * Greys the title and disables the exam button, but leaves the card itself pressable.
   */
  locked: boolean;
  /** This section is in the player. */
  current: boolean;
  names: Names;
  editable: boolean;
  /**
   * Called only for an unlocked section that counts as learnt; before that a press on the exam
   * just shows a toast.
   */
  openExam(): void;
  /**
   * Also called for a locked section, so the parent has to check the lock before it plays
   * anything. The current section doesn't call it.
   */
  onPress(): void;
}

/** A section of a course with what belongs to it. */
export function SectionRow({ section, place, locked, current, names, editable, ...props }: SectionRowProps) {
  // The empty defaults give the lookup in `names` a string key when an id is missing; a person who
  // isn't found is shown as a dash.
  const { videoName, videoLength, attendNum, questionNum, createId = '', updateId = '' } = section;
  // Applies only while the section isn't current, since the current one takes the primary colour
  // even if it is locked.
  const nameColor = locked ? 'c9' : 'c3';
  return (
    <Touch
      aria-selected={current}
      pressedOpacity={current ? 1 : undefined}
      style={[styles.card, current && styles.current]}
      onPress={current ? undefined : props.onPress}
    >
      <Txt bold color={current ? 'primary' : nameColor}>
        {String(place).padStart(2, '0')}
        {videoName}
      </Txt>
      <Facts
        facts={[
          lengthFact(videoLength),
          learnersFact(attendNum),
          { text: progressText(section) },
          ...(hasExam(section) && questionNum ? [{ text: `需考试(${questionNum}题)`, color: 'warning' as const }] : []),
        ]}
      />
      <View style={styles.people}>
        <Deed label="上传" person={names[createId]} time={section.createTime} />
        <Deed label="更新" person={names[updateId]} time={section.videoLatestTime} />
      </View>
      {(hasExam(section) || editable) && (
        <SectionTools section={section} locked={locked} editable={editable} openExam={props.openExam} />
      )}
    </Touch>
  );
}

/**
 * Without a progress record the section counts as not started. Otherwise `isLearnt` decides, which
 * accepts the finish flag or a position at the end: of 600 seconds, 600 reads as finished even
 * without the flag, while 125 is shown as the time learnt so far.
 */
function progressText(section: TrainVideo) {
  const { trainVideoUserBean } = section;
  if (!trainVideoUserBean) return '未开始';
  return isLearnt(section) ? '已学完' : `已学${toCourseTime(trainVideoUserBean.watchProgress, true)}`;
}

/**
 * Uses `||` for the dashes, so an empty name or date is replaced as well as a missing one.
 */
const Deed = ({ label, person, time }: { label: string; person?: NameRecord; time?: string }) => (
  <View style={styles.deed}>
    <Avatar size={18} photo={person?.photo} sex={person?.gender} />
    <Txt size={10} color="c6" numberOfLines={1} style={styles.name}>
      {person?.name || '—'}
    </Txt>
    <Txt size={10} color="c9" style={styles.time}>
      {label}：{dayOf(time) || '—'}
    </Txt>
  </View>
);

/**
 * Picked from the row's props, so the two can't drift apart in type.
 */
type SectionToolsProps = Pick<SectionRowProps, 'section' | 'locked' | 'editable' | 'openExam'>;

/** Leads to the section's exam. Those who may change the course also get to its questions and its video. */
function SectionTools({ section, locked, editable, openExam }: SectionToolsProps) {
  // SectionRow renders these tools only for an exam or an editor. The branch without an exam can
  // therefore offer the exam settings without asking for `editable` again.
  const navigation = useNavigation<Navigation>();
  const { courseNo, videoNo, questionNum, homePage, videoUrl, videoLength, videoName, payFlag } = section;
  // Serves both the gear beside an existing exam and the link where there is none. The count goes
  // along only while the exam flag is set, so a `questionNum` left on a section without an exam
  // isn't taken as its initial count.
  const setExam = () =>
    navigation.push('TestConfig', { courseNo, videoNo, initCount: hasExam(section) ? questionNum : undefined });
  // The `videoNo` inside `videoInfo` is what makes AddClass change this section; without it the
  // form would add a new one.
  const edit = () =>
    navigation.push('AddClass', {
      courseNo,
      videoInfo: { homePage, videoUrl, videoLength, videoName, payFlag, videoNo },
    });
  return (
    <View style={styles.tools}>
      {hasExam(section) ? (
        <View style={[styles.exam, locked && styles.locked]}>
          <Touch
            disabled={locked}
            style={styles.sitting}
            onPress={() => (isLearnt(section) ? openExam() : Toast.show('请先学习课程'))}
          >
            <ClipboardList size={14} color={locked ? colors.c9 : colors.primary} />
            <Txt size={12} color={locked ? 'c9' : 'primary'}>
              考试
            </Txt>
            <Txt size={12} color="c9">
              共{questionNum ?? 0}题
            </Txt>
          </Touch>
          {editable && (
            <Touch style={styles.settings} accessibilityLabel="试题设置" onPress={setExam}>
              <Settings size={16} color={colors.c9} />
            </Touch>
          )}
        </View>
      ) : (
        <ToolLink label="试题设置" onPress={setExam} />
      )}
      {editable && <ToolLink label="修改" onPress={edit} />}
    </View>
  );
}

/**
 * The slop of 6 above and below brings the link from a height of 32 to a touch height of 44.
 */
const ToolLink = ({ label, onPress }: { label: string; onPress(): void }) => (
  <Touch hitSlop={6} style={styles.link} onPress={onPress}>
    <Txt size={12} color="primary">
      {label}
    </Txt>
  </Touch>
);

/**
 * In a deed the name may shrink and the time may not, so a long name is cut before the date is.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    padding: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  current: { backgroundColor: colors.bg3 },
  people: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 6 },
  deed: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  time: { flexShrink: 0 },
  tools: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  exam: { flex: 1, flexDirection: 'row', borderRadius: 16, backgroundColor: colors.bg4 },
  locked: { backgroundColor: colors.bg },
  sitting: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, height: 32, paddingLeft: 12 },
  settings: { width: 40, height: 32, alignItems: 'center', justifyContent: 'center' },
  link: { height: 32, justifyContent: 'center' },
});
