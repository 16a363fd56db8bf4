import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { device } from '@/platform/device';
import { holdTap } from '@/store/taps';

export interface TouchProps extends Omit<PressableProps, 'style' | 'children'> {
  children?: ReactNode;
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

/** Tells the touch around that it holds others. A layer stands in none, wherever it is opened from. */
export const TouchAround = createContext<((holdsOthers: true) => void) | undefined>(undefined);

/** Whatever can be tapped without being drawn as a button. */
export function Touch({ style, pressedOpacity = 0.7, repeats, onPress, children, ...props }: TouchProps) {
  const tell = use(TouchAround);
  useLayoutEffect(() => tell?.(true), [tell]);
  const [holdsOthers, setHoldsOthers] = useState(false);
  const press = (event: GestureResponderEvent) => {
    if (!repeats) holdTap();
    onPress?.(event);
  };
  return (
    <Pressable
      accessibilityRole="button"
      // VoiceOver reads a button as a whole and finds none within; of what isn't one, each text can be pressed.
      accessible={!holdsOthers}
      hitSlop={slopOf(style)}
      {...props}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && !props.disabled && { opacity: pressedOpacity }]}
    >
      <TouchAround value={device.system === 'ios' ? setHoldsOthers : undefined}>{children}</TouchAround>
    </Pressable>
  );
}
