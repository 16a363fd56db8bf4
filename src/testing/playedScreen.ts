import type { NavigationContext } from '@react-navigation/native';
import type { ContextType } from 'react';

/** A screen over which another can open. */
export function playedScreen() {
  let isInFront = true;
  const listeners = new Set<{ event: string; tell(): void }>();
  const navigation = {
    isFocused: () => isInFront,
    addListener(event: string, tell: () => void) {
      const listener = { event, tell };
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  return {
    navigation,
    /** Brings it to the front, or opens another one above it. */
    show(now: boolean) {
      isInFront = now;
      for (const { event, tell } of [...listeners]) if (event === (now ? 'focus' : 'blur')) tell();
    },
  };
}
