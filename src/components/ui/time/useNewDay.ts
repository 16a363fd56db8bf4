import { useEffect, useEffectEvent, useRef } from 'react';
import { useToday } from './useToday';

/** Calls back when another day has begun, or on the return to the app after that. */
export function useNewDay(callback: () => void) {
  const today = useToday();
  const known = useRef(today);
  const onNewDay = useEffectEvent(callback);
  useEffect(() => {
    if (known.current === today) return;
    known.current = today;
    onNewDay();
  }, [today]);
}
