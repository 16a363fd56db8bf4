/*
 * Checks that `useKeyboardHeight` is right from its first render, though the keyboard opened
 * before it listened. Emitted device events stand in for a real keyboard.
 */
import { renderHook } from '@testing-library/react-native';
import { type ReactNode, useLayoutEffect } from 'react';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { useKeyboardHeight } from './useKeyboardHeight';

const show = () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } });
const hide = () => DeviceEventEmitter.emit('keyboardDidHide');

// React Native follows the keyboard from the first use of this object on.
beforeAll(() => void Keyboard.metrics());

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test.each([
  ['stays open', undefined, 300],
  ['closes', hide, 0],
])('a keyboard that %s while a screen is first rendered', (_what, meanwhile, height) => {
  show();
  const { result } = renderHook(
    () => {
      // Layout effects run before `useSyncExternalStore` subscribes, so the hook misses this event
      // and has to notice the change by reading the height again on subscribing.
      useLayoutEffect(() => meanwhile?.(), []);
      return useKeyboardHeight();
    },
    { wrapper },
  );
  expect(result.current).toBe(height);
});
