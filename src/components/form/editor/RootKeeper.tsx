import { createContext, type ReactNode, useLayoutEffect, useRef } from 'react';

/** Whether the whole app has been taken off the screen. */
export const RootGoneContext = createContext<{ readonly current: boolean }>({ current: false });

/**
 * Stands around the whole app. A phone may take its screen and keep the process, for which React closes every editor,
 * though nobody has left one.
 */
export function RootKeeper({ children }: { children: ReactNode }) {
  const isGone = useRef(false);
  // In a layout effect, since these end before all the effects with which editors close.
  useLayoutEffect(
    () => () => {
      isGone.current = true;
    },
    [],
  );
  return <RootGoneContext value={isGone}>{children}</RootGoneContext>;
}
