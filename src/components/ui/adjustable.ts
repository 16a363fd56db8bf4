import type { ViewProps } from 'react-native';

/** Lets screen readers change in steps, up or down, what others slide a finger along. */
export const adjustable = (change: (by: 1 | -1) => void): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => change(nativeEvent.actionName === 'increment' ? 1 : -1),
});
