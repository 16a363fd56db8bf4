import { AccessibilityInfo } from 'react-native';
import { device } from '@/platform/device';

/** For what appears by itself: iOS reads no live regions aloud, the others do. */
export function announce(text: string) {
  if (device.system === 'ios') AccessibilityInfo.announceForAccessibility(text);
}
