import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';

/** Seconds after a visit until the visitor may be taken over. */
const wait = 600;

function secondsLeft(accessTime: string | undefined, now: number): number {
  const passed = Math.floor((now - dayjs(accessTime).valueOf()) / 1000);
  return accessTime && passed < wait ? wait - passed : 0;
}

/**
 * The seconds until the visitor may be taken over, 0 once that is so; `diff` is by how many milliseconds the phone's
 * clock is behind. Kept in no state: the list draws other visitors in the same place.
 */
export function useSecondsLeft(accessTime?: string, diff = 0): number {
  const left = () => secondsLeft(accessTime, dayjs().valueOf() + diff);
  const listen = (changed: () => void) => {
    if (!left()) return () => {};
    const timer = setInterval(() => {
      changed();
      if (!left()) clearInterval(timer);
    }, 100);
    return () => clearInterval(timer);
  };
  return useSyncExternalStore(listen, left);
}
