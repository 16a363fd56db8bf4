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
  /**
   * Pressed many times in a row, like the keys of a number pad; otherwise the second tap of a double tap is ignored.
   */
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

interface Around {
  /** Called by a `Touch` inside it that can be pressed. */
  join(): void;
  /** What a tap on it does. */
  press?: PressableProps['onPress'];
}

/** The `Touch` around a component. What a layer holds is in none, wherever the layer is opened from. */
export const TouchAround = createContext<Around | undefined>(undefined);

/** Whatever can be tapped without being drawn as a button. */
export function Touch({ style, pressedOpacity = 0.7, repeats, onPress, onLongPress, children, ...props }: TouchProps) {
  const join = use(TouchAround)?.join;
  const { disabled } = props;
  useLayoutEffect(() => {
    if (!disabled) join?.();
  }, [join, disabled]);
  const [isAccessible, setAccessible] = useState(true);
  const holding = (act: PressableProps['onPress']) =>
    act &&
    ((event: GestureResponderEvent) => {
      if (!repeats) holdTap();
      act(event);
    });
  const press = holding(onPress);
  const around = { join: () => setAccessible(device.system !== 'ios'), press: disabled ? undefined : press };
  return (
    <Pressable
      accessibilityRole="button"
      // VoiceOver takes an accessible view as one button and finds none inside. If there are others, each text in it
      // can be pressed instead.
      accessible={isAccessible}
      hitSlop={slopOf(style)}
      {...props}
      onPress={press}
      onLongPress={holding(onLongPress)}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: pressedOpacity }]}
    >
      <TouchAround value={around}>{children}</TouchAround>
    </Pressable>
  );
}
