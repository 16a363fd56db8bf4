import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { onBackPress } from '../../../platform/backButton';

/** While its screen has the focus, the system's back button does nothing, from the moment the screen shows. */
export function BackPressBlocker() {
  const inFront = useIsFocused();
  useLayoutEffect(() => (inFront ? onBackPress(() => true) : undefined), [inFront]);
  return null;
}
