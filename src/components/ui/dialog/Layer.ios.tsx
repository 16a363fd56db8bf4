import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type FocusEvent, type GestureResponderEvent, Keyboard, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { LayerProps } from './Layer';

/**
 * The layer may be written inside a row that can be tapped. It doesn't take the touch itself: nothing within a view that
 * does so scrolls.
 */
const keep = (event: GestureResponderEvent) => {
  event.stopPropagation();
  return false;
};

/** The scroll area around that row has nothing to do with the text boxes in the layer. */
const keepFocus = (event: FocusEvent) => event.stopPropagation();

/** iOS shows one modal at a time and drops for good what opens beside it; views over its window know no such limit. */
export function Layer({ visible, onClose, onDismiss, children }: LayerProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const wasVisible = useRef(false);

  // A modal ends what is typed below it, a view over the window would open behind the keyboard. Any later than here, and
  // the keyboard of a box in the layer that takes the focus at once would go too.
  useLayoutEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only `visible` opens and closes
  useEffect(() => {
    if (visible) Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver: true }).start();
    else opacity.setValue(0);
    if (wasVisible.current && !visible) onDismiss?.();
    wasVisible.current = visible;
  }, [visible]);

  if (!visible) return null;
  return (
    <FullWindowOverlay>
      <Animated.View
        onStartShouldSetResponder={keep}
        onFocus={keepFocus}
        style={[StyleSheet.absoluteFill, { opacity }]}
        onAccessibilityEscape={onClose}
      >
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
