/*
 * Draws one tutorial as a row: its cover with a tag for course or section, its name, how far the
 * user is, and a line of small facts. Courses and sections share the layout, and facts that one
 * kind lacks are left out. The cover is exported by itself and takes just the tutorial, so it can
 * stand outside a row.
 */
import { Image } from 'expo-image';
import type { LucideIcon } from 'lucide-react-native';
import Clock from 'lucide-react-native/icons/clock';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import { learningStates } from '@/api/record/training/train';
import { toUri } from '@/api/value/toUri';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors } from '@/components/ui/theme';
import { toCourseTime } from './toCourseTime';
import type { Tutorial } from './tutorial';

interface TutorialRowProps {
  tutorial: Tutorial;
  onPress(): void;
}

/**
 * Stands for state 0 and for any number without an entry below. As const keeps 'c9' a literal,
 * which the colour of Txt needs.
 */
const notBegun = { label: '未学习', color: 'c9' } as const;
/**
 * Undefined in the value type makes the compiler insist on a fallback when a state is looked up.
 */
const states: Record<number, { label: string; color: Color } | undefined> = {
  [learningStates.learning]: { label: '正在学习', color: 'warning' },
  [learningStates.finished]: { label: '已学完', color: 'success' },
};

export function TutorialRow({ tutorial, onPress }: TutorialRowProps) {
  // Sections have no count and courses no progress. Boolean hides a 0 as well, which React Native
  // would otherwise try to draw as bare text outside a Txt and fail. With a duration of 75 and a
  // progress of 5 the facts read 01:15 and 已学5秒; a missing duration reads 00:00.
  const { name, state, count, duration, progress, learners } = tutorial;
  const { label, color } = states[state] ?? notBegun;
  return (
    <Touch style={styles.row} onPress={onPress}>
      <TutorialCover tutorial={tutorial} />
      <View style={styles.text}>
        <Txt bold numberOfLines={1}>
          {name}
        </Txt>
        <Txt size={12} color={color}>
          {label}
        </Txt>
        <View style={styles.facts}>
          {Boolean(count) && <Fact text={`共${count}节`} />}
          <Fact icon={Clock} text={toCourseTime(duration)} />
          {Boolean(progress) && <Fact text={`已学${toCourseTime(progress, true)}`} />}
          <Fact icon={Users} text={`${learners}人`} />
        </View>
      </View>
    </Touch>
  );
}

/** The picture of a course or of a section, which says what of both it is. */
export const TutorialCover = ({ tutorial: { kind, homePage } }: Pick<TutorialRowProps, 'tutorial'>) => (
  <View style={styles.cover}>
    {homePage && <Image source={toUri(homePage)} style={StyleSheet.absoluteFill} />}
    <Txt size={10} color="cf" style={styles.kind}>
      {kind === 'course' ? '课程' : '小节'}
    </Txt>
  </View>
);

/**
 * Renamed to a capital because JSX takes a lower-case tag for a built-in element, not for a
 * variable.
 */
function Fact({ icon: Icon, text }: { icon?: LucideIcon; text: string }) {
  return (
    <View style={styles.fact}>
      {Icon && <Icon size={10} color={colors.c9} />}
      <Txt size={10} color="c9">
        {text}
      </Txt>
    </View>
  );
}

/**
 * The cover hides what overflows, so the picture and the tag follow its round corners. The text
 * column takes the remaining width, which lets a long name be cut to one line, and spreads its
 * lines over the height of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingVertical: 8 },
  cover: { width: 80, height: 64, borderRadius: 6, backgroundColor: colors.bg3, overflow: 'hidden' },
  kind: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    lineHeight: 16,
    borderBottomRightRadius: 6,
    backgroundColor: colors.primary,
  },
  text: { flex: 1, justifyContent: 'space-between' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
