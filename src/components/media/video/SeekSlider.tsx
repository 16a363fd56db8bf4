/*
 * Draws a track with a thumb and turns a drag along it into a new position. While a finger holds
 * it, the local `held` replaces `value`, so playback can't pull the thumb away. The parent hears
 * of a drag's start and end through `onDrag`, but gets a position only on release or from a screen
 * reader's step.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { adjustable } from '@/components/ui/adjustable';
import { colors } from '@/components/ui/theme';

interface SeekSliderProps {
  value: number;
  max: number;
  /** Drawn sideways: a finger moves it down the screen. */
  turned: boolean;
  /** It only shows where the video is. */
  disabled?: boolean;
  /**
   * Each `true` is followed by a `false`, on release as well as when the touch is taken away.
   */
  onDrag(dragging: boolean): void;
  onSeek(value: number): void;
}

/** Follows the video; while it is dragged, only the finger. */
export function SeekSlider({ value, max, turned, disabled, onDrag, onSeek }: SeekSliderProps) {
  // Starts at 1, not 0, because a move divides by it and the layout may not have been measured
  // yet.
  const [width, setWidth] = useState(1);
  // `null` means that no finger is down. 0 is a real position, hence `??` and not `||` where this
  // is read.
  const [held, setHeld] = useState<number | null>(null);
  const start = useRef({ at: 0, value: 0 });
  // Page coordinates stay comparable during the whole drag, whichever child the finger is over.
  const along = ({ nativeEvent }: GestureResponderEvent) => (turned ? nativeEvent.pageY : nativeEvent.pageX);
  // With a `max` of 0 the share is 0 / 1, so 0%, instead of a division by zero.
  const share = `${(Math.min(held ?? value, max) / (max || 1)) * 100}%` as const;

  const between = (to: number) => Math.max(0, Math.min(max, to));
  // Without a seek of its own: a drag that is taken away leaves the video where it was.
  const drop = () => {
    setHeld(null);
    onDrag(false);
  };

  return (
    <View
      {...(disabled ? watched : adjustable((by) => onSeek(between(value + by * step))))}
      accessibilityLabel="播放进度"
      accessibilityValue={{ min: 0, max: Math.round(max), now: Math.round(held ?? value) }}
      style={styles.touch}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        start.current = { at: along(event), value };
        setHeld(value);
        onDrag(true);
      }}
      onResponderMove={(event) => {
        // On a track 300 wide with a `max` of 120, a move of 75 is a quarter, so 30. It is added
        // to the value at the touch's start, so the thumb doesn't jump to the finger.
        const moved = ((along(event) - start.current.at) / width) * max;
        setHeld(between(start.current.value + moved));
      }}
      onResponderRelease={() => {
        // `held` still has its value after this, since `setHeld` only shows in the next render.
        drop();
        onSeek(held ?? value);
      }}
      onResponderTerminate={drop}
    >
      <View style={styles.track}>
        <View style={[styles.past, { width: share }]} />
      </View>
      {!disabled && <View style={[styles.thumb, { left: share }]} />}
    </View>
  );
}

const watched = { accessible: true, accessibilityRole: 'progressbar' } as const;
/** Seconds that a screen reader moves it by. */
const step = 10;

const styles = StyleSheet.create({
  touch: { flex: 1, height: 32, justifyContent: 'center' },
  track: { height: 3, borderRadius: 2, backgroundColor: 'rgba(255, 255, 255, 0.4)', overflow: 'hidden' },
  past: { height: 3, backgroundColor: colors.primary },
  thumb: { position: 'absolute', width: 14, height: 14, marginLeft: -7, borderRadius: 7, backgroundColor: colors.cf },
});
