import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet } from 'react-native';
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

/** iOS shows one modal at a time and drops for good what opens beside it; views over its window know no such limit. */
export function Layer({ visible, onClose, onDismiss, children }: LayerProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const wasVisible = useRef(false);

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
        style={[StyleSheet.absoluteFill, { opacity }]}
        onAccessibilityEscape={onClose}
      >
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
