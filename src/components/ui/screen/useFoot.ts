import { createContext, use, useLayoutEffect } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

interface Foot {
  /** How much of it the system's bar covers. */
  room: number;
  /** For a bar that keeps clear of the system's bar itself; returns what undoes that. */
  take?(): () => void;
}

/** The lower end of the page, tab or sheet that holds a component; by default that of the screen. */
export const FootContext = createContext<Foot | undefined>(undefined);

/** For what stands on tabs or in a sheet, which themselves keep clear of the system's bar. */
export const clearFoot: Foot = { room: 0 };

/**
 * For a bar that reaches to the end of the screen: how much it leaves free below its buttons, since the system draws a
 * bar of its own there. Where nobody asks, the `Page` ends above it.
 */
export function useFoot(): number {
  const insets = use(SafeAreaInsetsContext);
  const foot = use(FootContext);
  const room = foot?.room ?? insets?.bottom ?? 0;
  const take = foot?.take;
  useLayoutEffect(() => (room ? take?.() : undefined), [room, take]);
  return room;
}
