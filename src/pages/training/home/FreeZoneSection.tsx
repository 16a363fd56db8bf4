/*
 * Shows a short strip of courses for one of two zones, with tabs to switch between them. The
 * chosen zone is the only state: its `params` go into the query, and the answer's records become
 * cards. The link beside the tabs opens the full list with the same filter, and a card opens the
 * course by its number.
 */
import { useNavigation } from '@react-navigation/native';
import Users from 'lucide-react-native/icons/users';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { coursePrices, freePeriods, type TrainCourse } from '@/api/record/training/train';
import { Empty } from '@/components/list/Empty';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { ChoiceTabs } from '../course/ChoiceTabs';
import { CourseAuthor } from '../course/CourseAuthor';
import { CourseCover } from '../course/CourseCover';
import { CourseTags } from '../course/CourseTags';
import { newestFirst } from '../course/courseFacts';
import { useCourses } from '../course/useCourses';

/**
 * `params` serves both the query here and the course list behind the link, so the two can't drift
 * apart. Limited free courses are filtered as paid ones with a free period, which is why that zone
 * sets `payFlag` to paid as well.
 */
const zones = [
  { label: '免费区', params: { payFlag: coursePrices.free } },
  { label: '限时免费区', params: { tempFreeFlag: freePeriods.limited, payFlag: coursePrices.paid } },
] as const;

/** The newest courses that cost nothing, always or for a while. */
export function FreeZoneSection() {
  const navigation = useNavigation<Navigation>();
  // The state holds the whole zone, not its index, so label and filter change together. The type
  // is taken from `zones`, which allows no other value.
  const [zone, setZone] = useState<(typeof zones)[number]>(zones[0]);
  // A new zone changes the query's parameters. The size of 3 and the order belong to this strip
  // alone and aren't handed on to the full list.
  const answer = useCourses({ size: 3, orders: newestFirst, ...zone.params });
  // The children of `WhenLoaded` are built on each render, even before there is an answer, so
  // `courses` has to be an array by then.
  const courses = answer.data?.records ?? [];
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <ChoiceTabs tabs={zones} active={zone} onChange={setZone} />
        <MoreLink onPress={() => navigation.push('CourseList', { title: zone.label, params: zone.params })} />
      </View>
      <View style={styles.courses}>
        <WhenLoaded record={answer}>
          {courses.length ? (
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
              {courses.map((course) => (
                <ZoneCourseCard
                  key={course.courseNo}
                  course={course}
                  onPress={() => navigation.push('CourseDetail', { id: course.courseNo })}
                />
              ))}
            </ScrollView>
          ) : (
            <Empty tips="暂未找到课程，请去其他地方看看吧~" />
          )}
        </WhenLoaded>
      </View>
    </View>
  );
}

/**
 * A course without a number can't be opened, so its card is disabled. A missing name shows as a
 * dash, and a missing number of attendants as 0.
 */
const ZoneCourseCard = ({ course, onPress }: { course: TrainCourse; onPress(): void }) => (
  <Touch disabled={!course.courseNo} style={styles.card} onPress={onPress}>
    <CourseCover course={course} size="middle" style={styles.cover} />
    <View style={styles.line}>
      <Txt numberOfLines={1} style={styles.name}>
        {course.courseName || '—'}
      </Txt>
      <Users size={10} color={colors.c9} />
      <Txt size={10} color="c9">
        {course.attendNum ?? 0}人
      </Txt>
    </View>
    <CourseTags names={course.courseTagName} />
    <CourseAuthor course={course} />
  </Touch>
);

/**
 * The cover has the card's width of 144. In the line below it the name takes the room that is
 * left, so a long name is cut to one line and the icon and count stay visible.
 */
const styles = StyleSheet.create({
  section: { marginTop: spacings.card, paddingVertical: 12, backgroundColor: colors.cf },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacings.page,
  },
  // As high as with courses, so that nothing below moves while they load.
  courses: { minHeight: 206 },
  strip: { gap: 12, paddingHorizontal: spacings.page },
  card: { width: 144, gap: 6 },
  cover: { width: 144, height: 115 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  name: { flex: 1 },
});
