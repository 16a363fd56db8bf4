/*
 * Loads the courses that match a query and shows them as cells in two columns. The query comes
 * from the parent, and useCourses does the loading and refreshes the answer on the 'courseDetail'
 * event. WhenLoaded gets the whole answer, while the list reads its records and takes an empty
 * array as long as there are none. A tap on a cell pushes the detail page with the number of that
 * course.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { CourseQuery, TrainCourse } from '@/api/record/training/train';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import type { Navigation } from '@/components/ui/screen/route';
import { FlashList } from '@/components/ui/scroll/FlashList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CourseCover } from '../course/CourseCover';
import { CourseTags } from '../course/CourseTags';
import { Facts, lengthFact } from '../course/Facts';
import { useCourses } from '../course/useCourses';

/** A page size that holds all courses. */
const all = 999;

export function CourseGrid({ query }: { query: CourseQuery }) {
  const navigation = useNavigation<Navigation>();
  // The size comes after the spread, so it wins over a size that the query may bring along.
  const answer = useCourses({ ...query, size: all });
  return (
    <WhenLoaded record={answer}>
      <FlashList
        data={answer.data?.records ?? []}
        numColumns={2}
        keyExtractor={({ courseNo }) => courseNo}
        renderItem={({ item }) => (
          <CourseCell course={item} onPress={() => navigation.push('CourseDetail', { id: item.courseNo })} />
        )}
        contentContainerStyle={styles.grid}
      />
    </WhenLoaded>
  );
}

/**
 * Gaps in the data stay visible: a course without a name reads '—', one without videoNum '共0节',
 * and a length of 0 or undefined '—'.
 */
const CourseCell = ({ course, onPress }: { course: TrainCourse; onPress(): void }) => (
  <Touch style={styles.cell} onPress={onPress}>
    <CourseCover course={course} style={styles.cover} />
    <Txt size={12} bold numberOfLines={2}>
      {course.courseName || '—'}
    </Txt>
    <CourseTags size={10} names={course.courseTagName} />
    <Facts facts={[{ text: `共${course.videoNum ?? 0}节` }, lengthFact(course.courseTotalDuration)]} />
  </Touch>
);

const styles = StyleSheet.create({
  grid: { paddingHorizontal: 5 },
  cell: { gap: 5, paddingHorizontal: 5, paddingBottom: 16 },
  cover: { height: 80 },
});
