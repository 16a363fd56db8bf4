import type { Names } from '@/api/record/names';
import type { Approver, TakeLookRecord } from '@/api/record/viewing/takeLook';
import { readJson } from '@/api/value/readJson';

/** A viewing with the colleagues who had to do with it. */
export interface Viewing extends TakeLookRecord {
  keepPhotos: (string | undefined)[];
  /** Missing when nobody has to approve it. */
  approver?: Approver;
}

/** What lists of viewings must be asked for with. */
export const viewingKeys = ['employeeId', 'approvalStatus', 'lookStatus'];

export const toViewings = (records: readonly TakeLookRecord[] | undefined, names: Names): Viewing[] =>
  (records ?? []).map((record) => {
    const companions = (record.keepEmployeeId ?? '').split('|').filter(Boolean);
    const { approver } = readJson<{ approver: string }>(record.approvalInfo);
    return {
      ...record,
      keepPhotos: companions.map((id) => names[id]?.photo),
      keepName: record.keepName || companions.map((id) => names[id]?.name).find(Boolean),
      ...(approver && { approver: { name: names[approver]?.name || '未知', photo: names[approver]?.photo } }),
    };
  });
