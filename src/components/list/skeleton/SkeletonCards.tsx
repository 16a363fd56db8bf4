/*
 * Draws `count` equal placeholder cards and lays the same bars into each. The style from
 * `usePulse` is taken once and shared, so that all cards fade in step.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { colors } from '@/components/ui/theme';
import { usePulse } from './usePulse';

interface Bar {
  x: number;
  /**
   * Also the React key of the bar, so two bars of one card must not have the same `y`.
   */
  y: number;
  width: number;
  height: number;
}

interface SkeletonCardsProps {
  count: number;
  /**
   * Has to be given: the bars are positioned absolutely and lend the card no height.
   */
  height: number;
  bars: readonly Bar[];
}

/** White cards with softly pulsing bars where their texts will be. */
export function SkeletonCards({ count, height, bars }: SkeletonCardsProps) {
  const pulse = usePulse();
  return (
    <View accessibilityLabel="加载中" style={styles.cards}>
      {Array.from({ length: count }, (_, card) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards are all alike
        <Card apart key={card} style={[styles.card, { height }]}>
          <Animated.View style={pulse}>
            {bars.map((bar) => (
              <View
                key={bar.y}
                style={[styles.bar, { left: bar.x, top: bar.y, width: bar.width, height: bar.height }]}
              />
            ))}
          </Animated.View>
        </Card>
      ))}
    </View>
  );
}

/**
 * The card drops its padding so that `x` and `y` alone decide how far a bar stands from the edge.
 */
const styles = StyleSheet.create({
  // Not over what stands below the list.
  cards: { flexShrink: 1, overflow: 'hidden' },
  card: { padding: 0, overflow: 'hidden' },
  bar: { position: 'absolute', borderRadius: 4, backgroundColor: colors.ce },
});
