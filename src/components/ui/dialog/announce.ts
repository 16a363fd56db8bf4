import { AccessibilityInfo } from 'react-native';
import { device } from '@/platform/device';

/** Reads out what appears without a tap. Only iOS needs it: the other systems read live regions by themselves. */
export function announce(text: string) {
  if (device.system === 'ios') AccessibilityInfo.announceForAccessibility(text);
}
