/*
 * Stacks the picture of a course and the mark for paid courses on a tinted box. Without a homePage
 * the box stays empty but keeps its size, so rows don't shift. The recyclingKey makes the image
 * drop the old picture when a recycled list cell gets another course.
 */
import { Image } from 'expo-image';
import Gem from 'lucide-react-native/icons/gem';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TrainCourse } from '@/api/record/training/train';
import { toUri } from '@/api/value/toUri';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { isPaid } from './courseFacts';

/**
 * The picture fills the box absolutely and lends it no height, so the size has to come from
 * `style`.
 */
interface CourseCoverProps {
  course: TrainCourse;
  /** Size of the stored picture to load. */
  size?: string;
  /** Width and height of the cover. */
  style: StyleProp<ViewStyle>;
}

/** The cover of a course, uncut, with a mark if the course costs something. */
export const CourseCover = ({ course, size, style }: CourseCoverProps) => (
  <View style={[styles.cover, style]}>
    {course.homePage && (
      <Image
        source={toUri(course.homePage, size)}
        recyclingKey={course.courseNo}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
    )}
    {isPaid(course) && (
      <View style={styles.paid}>
        <Gem size={10} color={colors.cf} />
        <Txt size={10} color="cf">
          付费
        </Txt>
      </View>
    )}
  </View>
);

/**
 * The box clips its content, which rounds the outer corner of the paid mark too; the mark itself
 * rounds only the corner that points inwards.
 */
const styles = StyleSheet.create({
  cover: { borderRadius: 6, backgroundColor: colors.bg3, overflow: 'hidden' },
  paid: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 18,
    paddingHorizontal: 5,
    borderBottomLeftRadius: 6,
    backgroundColor: '#FFB381',
  },
});
