import type { GestureResponderEvent } from 'react-native';
import { holdSecondTap } from '../dialog/TapShield';
import { Touch, type TouchProps } from '../Touch';

/** Takes one of several things away at once. The next one moves into its place, and a double tap must not take that too. */
export const RemoveTouch = ({ onPress, ...props }: TouchProps) => {
  const remove = (event: GestureResponderEvent) => {
    holdSecondTap();
    onPress?.(event);
  };
  return <Touch {...props} onPress={remove} />;
};
