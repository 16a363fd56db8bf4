import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { onBackPress } from '@/platform/backButton';

/** While its screen has the focus, the system's back button does nothing. */
export function BackPressBlocker() {
  const isFocused = useIsFocused();
  // From the moment the screen is drawn: whoever sees it may press the button.
  useLayoutEffect(() => (isFocused ? onBackPress(() => true) : undefined), [isFocused]);
  return null;
}
