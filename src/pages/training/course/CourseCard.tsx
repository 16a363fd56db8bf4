/*
 * Draws a course as a row: an optional selection mark, the cover, then the name, tags, facts and
 * author below each other. The card keeps no state; the parent passes in whether it is chosen and
 * handles the tap. Its placing is also up to the parent, with defaults for a card that stands free
 * with a margin.
 */
import { StyleSheet, View } from 'react-native';
import type { TrainCourse } from '@/api/record/training/train';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors } from '@/components/ui/theme';
import { CourseAuthor } from './CourseAuthor';
import { CourseCover } from './CourseCover';
import { CourseTags } from './CourseTags';
import { learningText } from './courseFacts';
import { Facts, learnersFact, lengthFact } from './Facts';

interface CourseCardProps {
  info: TrainCourse;
  /**
   * Can't be tapped for a course without a courseNo, as the card is disabled then.
   */
  onPress?(): void;
  /** Shows on its left whether the course is chosen. */
  selectedable?: boolean;
  /**
   * Has an effect only together with `selectedable`, since the mark isn't drawn otherwise.
   */
  active?: boolean;
  backgroundColor?: string;
  marginHorizontal?: number;
  marginTop?: number;
  paddingHorizontal?: number;
  paddingVertical?: number;
}

/** One course in a list. */
export function CourseCard({ info, onPress, selectedable, active, ...place }: CourseCardProps) {
  // Without any of these props the card keeps 16 at its sides and above, and no padding.
  // CourseList sets the side margin to 0 and the side padding to 16 instead, so that its
  // background reaches the edges.
  const { marginHorizontal = 16, marginTop = 16, paddingHorizontal = 0, paddingVertical = 0, backgroundColor } = place;
  return (
    <Touch
      disabled={!info.courseNo}
      onPress={onPress}
      style={[styles.card, { backgroundColor, marginHorizontal, marginTop, paddingHorizontal, paddingVertical }]}
    >
      {selectedable && <SelectMark size={22} color={colors.bg1} isActive={active} />}
      <CourseCover course={info} style={styles.cover} />
      <View style={styles.texts}>
        <Txt bold numberOfLines={2}>
          {info.courseName || '—'}
        </Txt>
        <CourseTags size={10} names={info.courseTagName} />
        <Facts
          facts={[
            { text: `共${info.videoNum ?? 0}节` },
            { text: learningText(info) },
            lengthFact(info.courseTotalDuration),
            learnersFact(info.attendNum),
          ]}
        />
        <CourseAuthor course={info} />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  cover: { width: 100, height: 80 },
  texts: { flex: 1, gap: 4 },
});
