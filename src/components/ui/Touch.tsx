import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { holdTap } from '@/store/taps';

export interface TouchProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  pressedOpacity?: number;
  /** Pressed many times in a row, like the keys of a number pad; anything else ignores the second tap of a double tap. */
  repeats?: boolean;
}

/** The size that a finger hits without aiming. */
const leastSize = 32;

/** What is drawn smaller than that can be tapped a little beside it. */
function slopOf(style: StyleProp<ViewStyle>) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const missing = (size: unknown) => (typeof size === 'number' ? Math.max(0, (leastSize - size) / 2) : 0);
  const [aside, above] = [missing(width), missing(height)];
  return { left: aside, right: aside, top: above, bottom: above };
}

/** Whatever can be tapped without being drawn as a button. */
export function Touch({ style, pressedOpacity = 0.7, repeats, onPress, ...props }: TouchProps) {
  const press = (event: GestureResponderEvent) => {
    if (!repeats) holdTap();
    onPress?.(event);
  };
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={slopOf(style)}
      {...props}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && !props.disabled && { opacity: pressedOpacity }]}
    />
  );
}
