import { type Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GlidingTitle } from '@/components/record/detail/GlidingTitle';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Header } from '@/components/ui/screen/Header';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

interface EmployeeTopBarProps {
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
  name?: string;
  /** Where the name stands below the bar while the page is at its top, and how wide it can be there. */
  from: { left: number; top: number };
  width: number;
  goBack(): void;
}

export const barRow = 44;
export const nameHeight = 24;
const back = 46;
const guide = 80;

/** Over the top of the page; the name moves into it from the card below. */
export function EmployeeTopBar({ scrolled, name, from, width, goBack }: EmployeeTopBarProps) {
  const barHeight = useAppInfo((info) => info.barHeight);
  const window = useWindowDimensions();
  const maxWidth = Math.min(width, window.width - back - guide);
  return (
    <View style={[styles.bar, { paddingTop: barHeight }]}>
      <GlidingTitle
        scrolled={scrolled}
        from={{ left: from.left, top: barHeight + barRow + from.top }}
        to={{ left: back, top: barHeight + (barRow - nameHeight) / 2 }}
      >
        <Txt size={18} bold numberOfLines={1} accessibilityRole="header" style={[styles.name, { maxWidth }]}>
          {name || '—'}
        </Txt>
      </GlidingTitle>
      <Header
        hiddenTitle
        backgroundColor="transparent"
        textColor={colors.c3}
        goBack={goBack}
        right={<LearnGuideButton type="employeeDetail" text="教程" paddingR={0} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  name: { lineHeight: nameHeight },
});
