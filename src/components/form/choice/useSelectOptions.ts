import { useEffect, useState } from 'react';
import type { OptionItem } from '@/api/record/option';
import { type CancelFlag, request } from '@/api/request';
import type { FetchName, ParamsOf } from '@/api/table/operations';
import { loadKvOptions, useKvOptions } from '@/components/filter/kvOptions';

type Row = Record<string, unknown>;

/** Where the options of a field come from: a dictionary, else a paged operation, else a list. */
export interface OptionSource {
  kvKey?: string;
  fetchName?: FetchName;
  fetchParams?: Row;
  /** The fields of a record that serve as id and name. */
  idKey?: string;
  nameKey?: string;
  formatResult?(records: Row[]): OptionItem[];
  options?: readonly OptionItem[];
}

const noOptions: readonly OptionItem[] = [];

/** The options, and what loads them once more where that has failed. */
export function useSelectOptions(source: OptionSource) {
  const [attempt, setAttempt] = useState(0);
  const options = useOptions(source, attempt);
  const reload = () => setAttempt(attempt + 1);
  return { options, reload };
}

function useOptions(source: OptionSource, attempt: number): readonly OptionItem[] {
  const { kvKey, fetchName, idKey = 'id', nameKey = 'name', formatResult, options = noOptions } = source;
  const entries = useKvOptions(kvKey);
  const [records, setRecords] = useState<Row[]>();
  const params = JSON.stringify({ current: 1, size: 999, ...source.fetchParams });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    if (kvKey) loadKvOptions(kvKey);
  }, [kvKey, attempt]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    if (kvKey || !fetchName) return;
    const cancelFlag: CancelFlag = {};
    request({
      fetchName,
      params: JSON.parse(params) as ParamsOf<FetchName>,
      cancelFlag,
      success: (page) => setRecords((page as { records?: Row[] | null }).records ?? []),
    });
    return () => cancelFlag.cancel?.();
  }, [kvKey, fetchName, params, attempt]);

  if (kvKey) return entries?.length ? entries : options;
  if (!fetchName || !records) return options;
  if (formatResult) return formatResult(records);
  return records.map((row) => ({ id: String(row[idKey]), name: String(row[nameKey] ?? '') }));
}
