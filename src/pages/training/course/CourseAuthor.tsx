/*
 * Draws one line with the photo and name of a course's creator and the day of its creation, with
 * '—' for a missing name or day.
 */
import { StyleSheet, View } from 'react-native';
import type { TrainCourse } from '@/api/record/training/train';
import { dayOf } from '@/api/value/format';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

/** Who made a course, and when. */
export const CourseAuthor = ({ course }: { course: TrainCourse }) => (
  <View style={styles.line}>
    <Avatar size={20} photo={course.createIdInfo?.photo} />
    <Txt size={10} color="c6" numberOfLines={1} style={styles.name}>
      {course.createIdInfo?.name || '—'}
    </Txt>
    <Txt size={10} color="c9" style={styles.time}>
      {dayOf(course.createTime) || '—'}
    </Txt>
  </View>
);

/**
 * In a narrow line the name gives way and is cut off, while the day keeps its full width.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  time: { flexShrink: 0 },
});
