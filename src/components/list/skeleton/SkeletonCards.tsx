import { Animated, StyleSheet, View } from 'react-native';
import { colors, radii, spacings } from '@/components/ui/theme';
import { usePulse } from './usePulse';

interface Bar {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface SkeletonCardsProps {
  count: number;
  height: number;
  bars: readonly Bar[];
}

/** White cards with softly pulsing bars where their texts will be. */
export function SkeletonCards({ count, height, bars }: SkeletonCardsProps) {
  const pulse = usePulse();
  return (
    <View accessibilityLabel="加载中">
      {Array.from({ length: count }, (_, card) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards are all alike
        <View key={card} style={[styles.card, { height }]}>
          <Animated.View style={pulse}>
            {bars.map((bar) => (
              <View
                key={bar.y}
                style={[styles.bar, { left: bar.x, top: bar.y, width: bar.width, height: bar.height }]}
              />
            ))}
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
  bar: { position: 'absolute', borderRadius: 4, backgroundColor: colors.ce },
});
