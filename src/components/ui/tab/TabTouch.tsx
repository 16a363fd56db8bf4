import { Keyboard } from 'react-native';
import { Touch, type TouchProps } from '../Touch';

/** One of several choices of which one is open, however they are drawn; the open one can't be pressed again. */
export const TabTouch = ({ active, disabled, onPress, ...props }: TouchProps & { active: boolean }) => (
  <Touch
    {...props}
    accessibilityRole="tab"
    aria-selected={active}
    disabled={active || disabled}
    onPress={(event) => {
      // iPhones go on typing in a text box that is hidden with its tab.
      Keyboard.dismiss();
      onPress?.(event);
    }}
  />
);
