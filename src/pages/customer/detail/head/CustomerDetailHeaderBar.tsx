/*
 * Draws a transparent bar over the top of a customer's page, with the back button, the score and
 * the tutorials. The name is not the header's own title, which is hidden, but a separate text that
 * `GlidingTitle` moves according to `scrolled`. Its starting point has to match the gap that
 * `CustomerHeadCard` keeps free with a hidden `CustomerName`.
 */
import { useNavigation } from '@react-navigation/native';
import { type Animated, StyleSheet, View } from 'react-native';
import { GlidingTitle } from '@/components/record/detail/GlidingTitle';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Header } from '@/components/ui/screen/Header';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { CustomerName } from './CustomerName';

interface CustomerDetailHeaderBarProps {
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
  name?: string;
  /**
   * Shown as 0 while it is missing.
   */
  perfectPoint?: number;
}

/**
 * Without the status bar, whose height is added where it is needed. With a `barHeight` of 24 the
 * name starts at 24 + 44 = 68, just under the bar, and ends at 24 + 11 = 35. The 11 centres its
 * line of 22 in the 44.
 */
export const headerHeight = 44;

/** Over the top of the page. The name stands on the card below it and moves into the bar as the page scrolls. */
export function CustomerDetailHeaderBar({ scrolled, name, perfectPoint }: CustomerDetailHeaderBarProps) {
  const navigation = useNavigation<Navigation>();
  const barHeight = useAppInfo((info) => info.barHeight);
  const isSolo = useAppInfo((info) => info.isSolo);
  return (
    <View style={[styles.bar, { paddingTop: barHeight }]}>
      <GlidingTitle
        scrolled={scrolled}
        from={{ left: 66, top: barHeight + headerHeight }}
        to={{ left: 42, top: barHeight + 11 }}
      >
        <CustomerName name={name} />
      </GlidingTitle>
      <Header
        hiddenTitle
        backgroundColor="transparent"
        textColor={colors.c3}
        goBack={navigation.goBack}
        right={
          <View style={styles.right}>
            <Touch style={styles.score} hitSlop={8} onPress={() => navigation.push('CustomerScoreInfo')}>
              <Txt size={10} color="cf">
                完善分:{perfectPoint ?? 0}
              </Txt>
            </Touch>
            <LearnGuideButton
              type="customerDetail"
              size={18}
              color={colors.c3}
              paddingL={16}
              paddingR={0}
              impose={isSolo}
            />
          </View>
        }
      />
    </View>
  );
}

/**
 * The bar takes no room in the layout, so the page must leave space for it. `box-none` keeps its
 * empty parts from swallowing touches meant for the page below.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  right: { flexDirection: 'row', alignItems: 'center' },
  score: { paddingHorizontal: 6, paddingVertical: 3, borderRadius: 4, backgroundColor: colors.primary },
});
