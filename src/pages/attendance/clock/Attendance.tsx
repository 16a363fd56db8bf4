/*
 * Puts the banner, the clock-in card and the grid of entries into one scrolling column, with a
 * back button that stays in place above it. The card and the grid get no props: each finds its
 * data or navigation through hooks of its own.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { useAppInfo } from '@/store/useAppInfo';
import { AttendanceWorkbench } from './AttendanceWorkbench';
import { ClockInCard } from './ClockInCard';

/** Where employees clock in and out, with the way to everything else about attendance. */
export function Attendance({ navigation }: ScreenProps<'Attendance'>) {
  // Moves the back button down by the bar's height, since it is positioned absolutely. The button
  // follows the `ScrollView` below, so that it is drawn over the content and gets the taps.
  const barHeight = useAppInfo((info) => info.barHeight);
  return (
    <Page immersion backgroundColor="#FAFBFD">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Image source={require('@/asset/img/attendance/banner.svg')} style={styles.banner} contentFit="cover" />
        <ClockInCard />
        <AttendanceWorkbench />
      </ScrollView>
      <BackButton style={[styles.back, { top: barHeight }]} onPress={navigation.goBack} size={24} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  // A browser would drag the picture instead of scrolling.
  banner: { width: '100%', height: 186, pointerEvents: 'none' },
  back: { position: 'absolute', left: 0, width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
});
