import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const minute = 60_000;
const listeners = new Set<() => void>();
let stop = () => {};

const tell = () => {
  for (const listener of listeners) listener();
};

/**
 * Starts one clock for all. It also checks the time when the app returns from the background, where phones halt timers.
 */
function start() {
  const timer = setInterval(tell, minute);
  const subscription = AppState.addEventListener('change', tell);
  return () => {
    clearInterval(timer);
    subscription.remove();
  };
}

function listen(listener: () => void) {
  if (!listeners.size) stop = start();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (!listeners.size) stop();
  };
}

/** A text that depends on the time of day, right to the minute however long the screen stays open. */
export const useTimed = (read: () => string): string => useSyncExternalStore(listen, read);
