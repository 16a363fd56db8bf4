import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether the screen that holds the caller is the one on show; what stands outside of screens always is. */
export function useInFront(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = (tell: () => void) => {
    const leave = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
    return () => {
      for (const one of leave) one?.();
    };
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
