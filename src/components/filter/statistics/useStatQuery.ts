import { useCallback, useState } from 'react';
import { useNewDay } from '@/components/ui/time/useNewDay';
import { justToday, rangeOf, type StatRange, type StatTime } from './datePresets';

interface Asked<Scope> {
  time: StatTime;
  query: Scope & StatRange;
}

const ask = <Scope>(time: StatTime, scope: Scope): Asked<Scope> => ({ time, query: { ...scope, ...rangeOf(time) } });

/**
 * What a statistics screen asks for: whose figures, and of which time; by default today's. Each change and each refresh
 * makes a new `query`, as does the next day.
 */
export function useStatQuery<Scope extends object>(scope: Scope, start = justToday) {
  const [{ time, query }, setAsked] = useState(() => ask(start, scope));
  const renew = () =>
    setAsked((before) => {
      const now = ask<Scope>(before.time, before.query);
      const isSame = now.query.startTime === before.query.startTime && now.query.endTime === before.query.endTime;
      return isSame ? before : now;
    });
  const refresh = useCallback(() => setAsked((before) => ask<Scope>(before.time, before.query)), []);
  useNewDay(renew);
  return {
    time,
    query,
    changeTime: (next: StatTime) => setAsked((before) => ask<Scope>(next, before.query)),
    changeScope: (next: Scope) => setAsked((before) => ask(before.time, next)),
    refresh,
  };
}
