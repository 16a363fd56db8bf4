import { useRefreshListener } from '@/store/useRefreshListener';
import { type LoadedRecord, useRecord } from '../../useRecord';
import type { CommunityBuildings } from './roomNames';

/**
 * The buildings of a community with the layouts of their homes, anew whenever a building, a layout or the layout of a
 * home has changed. A screen loads them once and hands them to all that names or picks homes: what is chosen among old
 * ones would give a home another layout than it has.
 */
export function useCommunityBuildings(residentialQuarterNo?: string): LoadedRecord<CommunityBuildings> {
  const record = useRecord({
    fetchName: residentialQuarterNo ? 'getBuilds' : undefined,
    params: { residentialQuarterNo: residentialQuarterNo ?? '', size: 999 },
    translateKeys: ['saleStatus', 'manager'],
  });
  useRefreshListener('building', record.refresh);
  useRefreshListener('build', record.refresh);
  useRefreshListener('roomlayout', record.refresh);
  const { data, names } = record;
  return { ...record, data: data && { buildings: data.records ?? [], layouts: names } };
}
