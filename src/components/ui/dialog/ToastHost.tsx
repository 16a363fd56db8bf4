import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Toast, type ToastOptions } from '@/api/toast';
import { whenActive } from '@/platform/whenActive';
import { isDeaf, isHeld, noteTouch } from '@/store/taps';
import { Txt } from '../Txt';
import { announce } from './announce';
import { ForemostOutlet } from './Foremost';

const shownFor = 2000;

/**
 * For the root view of the app and of each layer: every touch removes the toasts that are `passing`, and presses
 * nothing on a spot where taps are held (see `holdSpot`), or anywhere when something has just opened by itself. The view
 * never takes the touch itself, since nothing within it could be scrolled then.
 */
export const hearsTouches = {
  onStartShouldSetResponderCapture(event: GestureResponderEvent) {
    Toast.passOn();
    if (isHeld(event)) event.stopPropagation();
    else noteTouch(event);
    if (isDeaf()) event.stopPropagation();
    return false;
  },
};

interface Said {
  message: string;
  options: ToastOptions;
  /** When its time is over. */
  until: number;
}

/**
 * Shows toasts over everything below it; a modal has a host of its own, since it covers the root's. A toast replaces
 * only one at the same position: the total of a list that reloads doesn't hide the message of the success before it.
 */
export function ToastHost() {
  const [shown, setShown] = useState<readonly Said[]>([]);
  // The newest state, also between two renders.
  const latest = useRef(shown);
  const keep = (next: readonly Said[]) => {
    latest.current = next;
    setShown(next);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: one host for as long as it is on screen
  useEffect(() => {
    const show = (message: string, options: ToastOptions) => {
      const others = latest.current.filter((one) => one.options.position !== options.position);
      keep([...others, { message, options, until: Date.now() + (options.duration ?? shownFor) }]);
      announce(message);
    };
    const leave = Toast.host(show, (isGone) => {
      const lasting = latest.current.filter((one) => !isGone(one.options));
      if (lasting.length < latest.current.length) keep(lasting);
    });
    return () => {
      leave();
      // What was said while its modal closed is still to be read.
      for (const { message, options, until } of latest.current) {
        const duration = until - Date.now();
        if (duration > 0) Toast.show(message, { ...options, duration });
      }
    };
  }, []);

  return (
    <>
      <ForemostOutlet />
      {shown.map((one) => (
        <Message
          key={one.options.position}
          said={one}
          onGone={() => keep(latest.current.filter((other) => other !== one))}
        />
      ))}
    </>
  );
}

function Message({ said, onGone }: { said: Said; onGone(): void }) {
  const { position, duration = shownFor } = said.options;
  const [opacity] = useState(() => new Animated.Value(0));
  const { height } = useWindowDimensions();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each message has its own time
  useEffect(() => {
    const fading = Animated.sequence([
      Animated.timing(opacity, { toValue: 1, duration: 150, useNativeDriver: false }),
      Animated.delay(duration),
      Animated.timing(opacity, { toValue: 0, duration: 200, useNativeDriver: false }),
    ]);
    let isLeft = false;
    // iPhones that report their position go on in the background, where nobody would read it.
    whenActive(() => {
      if (!isLeft) fading.start(({ finished }) => finished && onGone());
    });
    return () => {
      isLeft = true;
      fading.stop();
    };
  }, [said]);

  return (
    <View style={[styles.layer, { top: typeof position === 'number' ? position : height / 2 - 20 }]}>
      <Animated.View accessibilityLiveRegion="polite" style={[styles.toast, { opacity }]}>
        <Txt color="cf" style={styles.text}>
          {said.message}
        </Txt>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 32, right: 32, alignItems: 'center', zIndex: 1000, pointerEvents: 'none' },
  toast: { paddingHorizontal: 16, paddingVertical: 10, borderRadius: 8, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  text: { lineHeight: 20, textAlign: 'center' },
});
