import { useSyncExternalStore } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { heldSpots, onHeldSpots, reach } from '@/store/taps';

const styleOf = ({ currentTarget }: Pick<GestureResponderEvent, 'currentTarget'>) =>
  (currentTarget as unknown as HTMLElement).style;

/** Lets a swipe through to what lies beneath, from its first moment on. */
const stepAside = (event: Pick<GestureResponderEvent, 'currentTarget'>) => {
  styleOf(event).pointerEvents = 'none';
};

/** Keeps the browser from making the touch a click on what lies beneath. */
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
  // A browser would also mark the text beneath.
  shield: { position: 'absolute', zIndex: 1001, userSelect: 'none', width: 2 * reach, height: 2 * reach },
});
