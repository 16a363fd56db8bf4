/*
 * Puts the sections of the training home under each other in one scroll view, with a header
 * floating above them. The sections take no props: each keeps its own choices and does its own
 * navigation, so this screen only sets their order. The header comes after the scroll view so that
 * it is drawn on top.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { StyleSheet, View } from 'react-native';
import { AnimatedHeaderScrollView } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { FreeZoneSection } from './FreeZoneSection';
import { HomeCourseSection } from './HomeCourseSection';
import { TrainingEntries } from './TrainingEntries';

/** The first tab: courses by kind, free ones, and the newest. */
export const TrainingHomeTab = () => (
  <View style={styles.tab}>
    <AnimatedHeaderScrollView extraHeight={50} backgroundColor={colors.bg}>
      <LinearGradient colors={['#E2F0FF', '#9FCEFF']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band} />
      <TrainingEntries />
      <FreeZoneSection />
      <HomeCourseSection />
    </AnimatedHeaderScrollView>
    <TrainingHomeHeader />
  </View>
);

/**
 * Holds the buttons to go back and to add a course. `AddCourse` is pushed without parameters,
 * which makes it a new course rather than an edit.
 */
function TrainingHomeHeader() {
  const navigation = useNavigation<Navigation>();
  // Moves the header down by the height of the bar, since it is placed absolutely. The selector
  // picks this one value, so other changes in the store don't redraw the header.
  const barHeight = useAppInfo((info) => info.barHeight);
  return (
    <View style={[styles.header, { top: barHeight }]}>
      <BackButton style={styles.action} onPress={navigation.goBack} />
      <Touch style={styles.action} accessibilityLabel="新增课程" onPress={() => navigation.push('AddCourse')}>
        <CirclePlus size={20} color={colors.c3} />
      </Touch>
    </View>
  );
}

/**
 * `box-none` lets touches between the two buttons reach the scroll view below, while the buttons
 * still take their own. Without it the header would block a strip across the whole width.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  band: { height: 130 },
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  action: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
});
