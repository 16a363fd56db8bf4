import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the app returns to the foreground. */
export function useAppActive(callback: () => void) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    let before = AppState.currentState;
    const subscription = AppState.addEventListener('change', (now) => {
      if (now === 'active' && before !== 'active') latest.current();
      before = now;
    });
    return () => subscription.remove();
  }, []);
}
