import type { FetchName, ParamsOf } from '@/api/table/operations';
import type { StatRange } from '@/components/filter/statistics/datePresets';
import { useAskedAgain } from '@/components/filter/statistics/useAskedAgain';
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
  useAskedAgain(scope, record.refresh);
  return record;
}
