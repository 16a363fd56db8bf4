import { useEffect, useRef } from 'react';
import type { FetchName, ParamsOf } from '@/api/table/operations';
import type { StatRange } from '@/components/filter/statistics/datePresets';
import { useRecord } from '@/components/record/useRecord';

/**
 * What a report answers; an equal new scope asks again, and keeps the figures meanwhile. `more` narrows it. Nothing is
 * asked for as long as there is no scope.
 */
export function useFigures<Name extends FetchName, Scope extends StatRange & ParamsOf<Name>>(
  fetchName: Name,
  scope: Scope | undefined,
  more?: Partial<ParamsOf<Name>>,
  translateKeys?: readonly string[],
) {
  const record = useRecord({
    fetchName: scope && fetchName,
    params: scope && { ...scope, ...more },
    translateKeys,
  });
  const asked = useRef<StatRange | undefined>(scope);
  const { refresh } = record;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another scope counts
  useEffect(() => {
    const isAgain = asked.current !== scope && JSON.stringify(asked.current) === JSON.stringify(scope);
    asked.current = scope;
    if (isAgain) refresh();
  }, [scope]);
  return record;
}
