/*
 * Draws a section of the workstation with one course as a picture card, which leads to the course,
 * and a link to all training. `useLatestCourse` asks for a single course, and its answer has three
 * states that decide what stands below the title. `Cover` paints the picture, over which the card
 * lays a light shade with the play mark and a dark gradient for the name.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import Play from 'lucide-react-native/icons/play';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TrainCourse } from '@/api/record/training/train';
import { type CancelFlag, request } from '@/api/request';
import { toUri } from '@/api/value/toUri';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

/** The course with the newest lesson; a change of `refreshed` loads it again. */
export function LatestCourseCard({ refreshed }: { refreshed: number }) {
  const navigation = useNavigation<Navigation>();
  const course = useLatestCourse(refreshed);
  // While the course is undefined an empty card of the same height holds the place, so the content
  // below doesn't jump when it arrives. With null neither branch draws, and just the title row
  // remains.
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Txt size={16} bold>
          Tesmora学堂
        </Txt>
        <MoreLink onPress={() => navigation.push('Training')} />
      </View>
      {course === undefined && <View style={styles.card} />}
      {course && (
        <Touch style={styles.card} onPress={() => navigation.push('CourseDetail', { id: course.courseNo })}>
          <Cover url={course.homePage} />
          <View style={styles.shade}>
            <View style={styles.play}>
              <Play size={22} color={colors.cf} fill={colors.cf} />
            </View>
          </View>
          <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)']} style={styles.foot}>
            <Txt color="cf" numberOfLines={1}>
              {course.courseName}
            </Txt>
          </LinearGradient>
        </Touch>
      )}
    </View>
  );
}

/** Shows the whole picture, on a blurred copy that fills the rest of the card. */
function Cover({ url }: { url?: string }) {
  // Without a picture the card's own background shows behind the play mark.
  if (!url) return null;
  const source = toUri(url, 'middle');
  return (
    <>
      <Image source={source} blurRadius={10} contentFit="cover" style={StyleSheet.absoluteFill} />
      <Image source={source} contentFit="contain" style={StyleSheet.absoluteFill} />
    </>
  );
}

/** The course; undefined while loading, null if there is none. */
function useLatestCourse(refreshed: number) {
  // Starts as undefined, not null, because the card tells loading from having no course by this
  // difference.
  const [course, setCourse] = useState<TrainCourse | null>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the number only tells to ask again
  useEffect(() => {
    const cancelFlag: CancelFlag = {};
    request({
      fetchName: 'courseList',
      params: { orders: [{ asc: false, column: '`course_latest_time`' }], size: 1 },
      cancelFlag,
      // An answer without records keeps the course that is already known, so a reload doesn't
      // blank the card.
      success: ({ records }) => setCourse((known) => records?.[0] ?? known),
      // Turns undefined into null when the request has ended without a course, which removes the
      // placeholder. It has to work on `known`: the `course` of this closure is still the one from
      // before the request, and on the first load using it would replace the new course with null.
      final: () => setCourse((known) => known ?? null),
    });
    // Runs before the next request and when the card goes away, so that an older answer doesn't
    // arrive after a newer one. The flag starts empty, hence the optional call.
    return () => cancelFlag.cancel?.();
  }, [refreshed]);
  return course;
}

/**
 * `overflow` clips the absolute layers to the round corners of the card. The `paddingLeft` of
 * `play` moves the triangle right by half its value, from 24 to 25.5 as the centre of the 48 wide
 * circle, since a triangle looks off balance when centred exactly.
 */
const styles = StyleSheet.create({
  section: { marginTop: 16, marginHorizontal: spacings.page, gap: 10 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  card: { height: 160, borderRadius: radii.card, backgroundColor: colors.bg4, overflow: 'hidden' },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  play: {
    width: 48,
    height: 48,
    paddingLeft: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 24,
    paddingBottom: 10,
    paddingHorizontal: 12,
  },
});
