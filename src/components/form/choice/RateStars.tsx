/*
 * Draws a rating as five stars and, given `handleChange`, lays a transparent slider over them. A
 * touch or an accessibility action ends in `choose`, which limits and rounds the rating before it
 * reports it. The component keeps no rating of its own: the stars move only when the caller passes
 * the new `value` back.
 */
import Star from 'lucide-react-native/icons/star';
import StarHalf from 'lucide-react-native/icons/star-half';
import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { adjustable } from '@/components/ui/adjustable';
import { colors } from '@/components/ui/theme';

interface RateStarsProps {
  /** From 0 to 5. */
  value?: number;
  size?: number;
  gutter?: number;
  /** Makes the stars an input, by halves. */
  handleChange?(value: number): void;
}

const most = 5;
const stars = [0, 1, 2, 3, 4];

/** A rating in stars. */
export function RateStars({ value = 0, size = 12, gutter = 5, handleChange }: RateStarsProps) {
  // Five stars and the four gaps between them: 5 * 12 + 4 * 5 = 80 by default. `rate` divides by
  // it, so it must match what is drawn.
  const width = most * size + (most - 1) * gutter;
  // Where the slider starts on the page, measured as a touch begins; a ref, since nothing drawn
  // depends on it.
  const left = useRef(0);

  const choose = (rating: number) => {
    // Rounds to the nearest half: x = 50 of 80 is 3.125, doubled 6.25, rounded 6, so 3. A finger
    // beyond either end gives 0 or 5.
    const halves = Math.round(Math.max(0, Math.min(most, rating)) * 2) / 2;
    // A drag sends many moves within the same half; only a change is reported.
    if (halves !== value) handleChange?.(halves);
  };
  const rate = (x: number) => choose((x / width) * most);
  const start = ({ nativeEvent }: GestureResponderEvent) => {
    left.current = nativeEvent.pageX - nativeEvent.locationX;
    rate(nativeEvent.locationX);
  };
  return (
    <View style={{ width }} accessibilityLabel={`${value}星`}>
      <View style={[styles.stars, { gap: gutter }]}>
        {stars.map((i) => {
          // At 3.5 the first three stars are full, and the fourth gets a half star over its grey
          // one.
          const color = value >= i + 1 ? colors.primary : colors.cd9;
          return (
            <View key={i}>
              <Star size={size} color={color} fill={color} />
              {value > i && value < i + 1 && (
                <View style={StyleSheet.absoluteFill}>
                  <StarHalf size={size} color={colors.primary} fill={colors.primary} />
                </View>
              )}
            </View>
          );
        })}
      </View>
      {handleChange && (
        <View
          {...adjustable((by) => choose(value + by / 2))}
          style={styles.slider}
          accessibilityLabel="评分"
          accessibilityValue={{ min: 0, max: most, now: value }}
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={start}
          onResponderMove={({ nativeEvent }) => rate(nativeEvent.pageX - left.current)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row' },
  /** Taller than the stars, to be easily hit. */
  slider: { position: 'absolute', left: 0, right: 0, top: -12, bottom: -12 },
});
