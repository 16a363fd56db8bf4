import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { LayerProps } from './Layer';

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
        // Touches that nothing inside takes end here: the layer may be written inside a row that can be tapped.
        onStartShouldSetResponder={() => true}
        style={[StyleSheet.absoluteFill, { opacity }]}
        onAccessibilityEscape={onClose}
      >
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
