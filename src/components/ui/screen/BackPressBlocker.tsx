import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onBackPress } from '../../../platform/backButton';

/** While its screen has the focus, the system's back button does nothing. */
export function BackPressBlocker() {
  useFocusEffect(useCallback(() => onBackPress(() => true), []));
  return null;
}
