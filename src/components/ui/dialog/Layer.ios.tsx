import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type FocusEvent, type GestureResponderEvent, Keyboard, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { LayerProps } from './Layer';

/**
 * The layer may be rendered inside a row that can be tapped. It doesn't take the touch itself: nothing would scroll
 * within it.
 */
const keep = (event: GestureResponderEvent) => {
  event.stopPropagation();
  return false;
};

/** The scroll area around that row has nothing to do with the text boxes in the layer. */
const keepFocus = (event: FocusEvent) => event.stopPropagation();

/** iOS shows one modal at a time and never one that opens beside it; views over its window know no such limit. */
export function Layer({ visible, onClose, onDismiss, children }: LayerProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const wasVisible = useRef(false);

  // A modal closes the keyboard of the screen below, while a view over the window would open behind it. This has to
  // come first: later it would also close the keyboard of a text box in the layer that takes the focus at once.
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
