import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { justToday, rangeOf, type StatRange, type StatTime } from './datePresets';

interface Asked<Scope> {
  time: StatTime;
  query: Scope & StatRange;
}

const ask = <Scope>(time: StatTime, scope: Scope): Asked<Scope> => ({ time, query: { ...scope, ...rangeOf(time) } });

/**
 * What a statistics screen asks for: whose figures, and of which time; by default today's. Each change and each refresh
 * makes a new `query`, as does coming back to the app or the screen on another day.
 */
export function useStatQuery<Scope extends object>(scope: Scope, start = justToday) {
  const [{ time, query }, setAsked] = useState(() => ask(start, scope));
  const renew = useCallback(
    () =>
      setAsked((before) => {
        const now = ask<Scope>(before.time, before.query);
        const isSame = now.query.startTime === before.query.startTime && now.query.endTime === before.query.endTime;
        return isSame ? before : now;
      }),
    [],
  );
  const refresh = useCallback(() => setAsked((before) => ask<Scope>(before.time, before.query)), []);
  useFocusEffect(renew);
  useAppActive(renew);
  return {
    time,
    query,
    changeTime: (next: StatTime) => setAsked((before) => ask<Scope>(next, before.query)),
    changeScope: (next: Scope) => setAsked((before) => ask(before.time, next)),
    refresh,
  };
}
