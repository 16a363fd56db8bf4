import { useSyncExternalStore } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { heldSpots, onHeldSpots, reach } from '@/store/taps';

const styleOf = ({ currentTarget }: Pick<GestureResponderEvent, 'currentTarget'>) =>
  (currentTarget as unknown as HTMLElement).style;

/** From its first moment on, a swipe belongs to what lies beneath. */
const stepAside = (event: Pick<GestureResponderEvent, 'currentTarget'>) => {
  styleOf(event).pointerEvents = 'none';
};

/** The browser would make a click of it, now that nothing lies above. */
const swallow = (event: GestureResponderEvent) => {
  event.preventDefault();
  styleOf(event).pointerEvents = '';
};

/** Lies over the spots that take no taps; on top of the root and of every layer. */
export function TapShield() {
  return useSyncExternalStore(onHeldSpots, heldSpots).map((spot, at) => (
    <View
      // biome-ignore lint/suspicious/noArrayIndexKey: two taps can hit the same point
      key={at}
      style={[styles.shield, { left: spot.x - reach, top: spot.y - reach }]}
      onTouchStart={stepAside}
      onTouchEnd={swallow}
    />
  ));
}

const styles = StyleSheet.create({
  // Nor does a browser mark the text next to it.
  shield: { position: 'absolute', zIndex: 1001, userSelect: 'none', width: 2 * reach, height: 2 * reach },
});
