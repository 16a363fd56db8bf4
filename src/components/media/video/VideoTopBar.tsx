/*
 * Lays a back button, a title of one line and an optional element at the end over the top of a
 * video, on a dark gradient. The whole bar slides with the level it is given.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type Animated, StyleSheet } from 'react-native';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { SlidingBar } from './SlidingBar';

interface VideoTopBarProps {
  title?: string;
  /**
   * `useBars` moves it between 100, in sight, and 0, gone.
   */
  level: Animated.Value;
  goBack(): void;
  right?: ReactNode;
}

export function VideoTopBar({ title, level, goBack, right }: VideoTopBarProps) {
  // The offset is the height of `styles.bar` with a minus sign, so the two change together.
  return (
    <SlidingBar top={0} offsetY={-50} level={level}>
      <LinearGradient colors={['rgba(0, 0, 0, 0.6)', 'transparent']} style={styles.bar}>
        <BackButton onPress={goBack} style={styles.back} color={colors.cf} />
        <Txt color="cf" numberOfLines={1} style={styles.title}>
          {title}
        </Txt>
        {right}
      </LinearGradient>
    </SlidingBar>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 50, paddingRight: 16 },
  back: { width: 46, height: 50, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
