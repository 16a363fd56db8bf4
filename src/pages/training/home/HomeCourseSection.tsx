/*
 * Lists courses by a chosen order and any number of chosen tags. Both choices are state of this
 * section and feed one query, so changing either asks for another list. The records are drawn as
 * cards that open the course, or as a hint when there are none.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import type { Navigation } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { ChoiceTabs } from '../course/ChoiceTabs';
import { CourseCard } from '../course/CourseCard';
import { CourseTagChips } from '../course/CourseTagChips';
import { useCourses } from '../course/useCourses';

/** The orders to choose from, each by a column of the database, largest first. */
const sorts = [
  { label: '最新视频', column: 'course_latest_time' },
  { label: '热门分享', column: 'update_time' },
  { label: '热门视频', column: 'attend_num' },
] as const;

/** Courses with the chosen tags, in the chosen order. */
export function HomeCourseSection() {
  const navigation = useNavigation<Navigation>();
  const [sort, setSort] = useState<(typeof sorts)[number]>(sorts[0]);
  // No tag is chosen at first, which means no filter by tag.
  const [tags, setTags] = useState<readonly string[]>([]);
  // The column is wrapped in backticks within the text, and `asc: false` puts the largest first.
  // Tags are joined with a bar: 'a' and 'b' give 'a|b'. Without tags the spread adds nothing, so
  // `courseTag` is absent from the query rather than an empty text.
  const answer = useCourses({
    orders: [{ asc: false, column: `\`${sort.column}\`` }],
    courseUserFlag: true,
    ...(tags.length > 0 && { courseTag: tags.join('|') }),
  });
  // Stands in until there is an answer, since `map` and `length` below run before `WhenLoaded`
  // decides what to show.
  const courses = answer.data?.records ?? [];
  return (
    <View style={styles.section}>
      <View style={styles.sorts}>
        <ChoiceTabs tabs={sorts} active={sort} onChange={setSort} />
      </View>
      <CourseTagChips value={tags} setValue={setTags} />
      <View style={styles.courses}>
        <WhenLoaded record={answer}>
          {courses.map((course) => (
            <CourseCard
              key={course.courseNo}
              info={course}
              onPress={() => navigation.push('CourseDetail', { id: course.courseNo })}
            />
          ))}
          {!courses.length && <Empty tips="暂未找到课程，请去其他地方看看吧~" />}
        </WhenLoaded>
      </View>
    </View>
  );
}

/**
 * The minimum height keeps room for the list while it is short or still loading.
 */
const styles = StyleSheet.create({
  section: { marginTop: spacings.card, paddingVertical: 12, backgroundColor: colors.cf },
  sorts: { paddingHorizontal: spacings.page },
  courses: { minHeight: 400 },
});
