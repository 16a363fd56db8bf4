import type { FetchName, ParamsOf } from '@/api/table/operations';
import type { StatRange } from '@/components/filter/statistics/datePresets';
import { useAskedAgain } from '@/components/filter/statistics/useAskedAgain';
import { useRecord } from '@/components/record/useRecord';

/**
 * Loads figures of the report for a company and time, the `scope`; `more` are further parameters. A new `scope` object
 * loads them again, even if it is equal, and the old figures stay until then. Without a scope nothing is loaded.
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
