import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Toast, type ToastOptions } from '../../../api/toast';
import { Txt } from '../Txt';
import { announce } from './announce';

const shownFor = 2000;

/** Shows toasts over everything below it; a modal brings its own, since it covers the root's. */
export function ToastHost() {
  const [shown, setShown] = useState<{ message: string; options: ToastOptions } | null>(null);
  const [opacity] = useState(() => new Animated.Value(0));
  const { height } = useWindowDimensions();

  useEffect(() => {
    let fading: Animated.CompositeAnimation | undefined;
    let pending: [string, ToastOptions] | undefined;
    const leave = Toast.host((message, options) => {
      fading?.stop();
      pending = [message, options];
      setShown({ message, options });
      announce(message);
      fading = Animated.sequence([
        Animated.timing(opacity, { toValue: 1, duration: 150, useNativeDriver: false }),
        Animated.delay(options.duration ?? shownFor),
        Animated.timing(opacity, { toValue: 0, duration: 200, useNativeDriver: false }),
      ]);
      fading.start(({ finished }) => {
        if (!finished) return;
        pending = undefined;
        setShown(null);
      });
    });
    return () => {
      leave();
      fading?.stop();
      // What was said while its modal closed is still to be read.
      if (pending) Toast.show(...pending);
    };
  }, [opacity]);

  if (!shown) return null;
  const { position } = shown.options;
  return (
    <View style={[styles.layer, { top: typeof position === 'number' ? position : height / 2 - 20 }]}>
      <Animated.View accessibilityLiveRegion="polite" style={[styles.toast, { opacity }]}>
        <Txt color="cf" style={styles.text}>
          {shown.message}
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
