import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface TouchProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  pressedOpacity?: number;
}

/** Whatever can be tapped without being drawn as a button. */
export function Touch({ style, pressedOpacity = 0.7, ...props }: TouchProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={({ pressed }) => [style, pressed && !props.disabled && { opacity: pressedOpacity }]}
    />
  );
}
