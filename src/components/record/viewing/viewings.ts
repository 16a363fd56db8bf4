/*
 * Completes viewing records with the photos and names of companions and approver, looked up by
 * employee id. `toViewings` copies a record and lets `nameColleagues` fill in the copy.
 */
import type { Names } from '@/api/record/names';
import type { ApprovalInfo, TakeLookRecord } from '@/api/record/viewing/takeLook';
import { readJson } from '@/api/value/readJson';

/** The fields whose names lists of viewings need (`translateKeys`). */
export const viewingKeys = ['employeeId', 'approvalStatus', 'lookStatus'];

/** Adds the colleagues who had to do with it. */
export function nameColleagues(record: TakeLookRecord, names: Names) {
  // "EP1|EP2" gives two ids. The filter drops the empty piece that splitting an empty text leaves.
  const companions = (record.keepEmployeeId ?? '').split('|').filter(Boolean);
  const { approver } = readJson<ApprovalInfo>(record.approvalInfo);
  // Changes the record it is given. A `keepName` already there wins over the first companion name
  // that is known, and an approver without a known name is called 未知.
  Object.assign(record, {
    keepPhotos: companions.map((id) => names[id]?.photo),
    keepName: record.keepName || companions.map((id) => names[id]?.name).find(Boolean),
    approver: approver && { name: names[approver]?.name || '未知', photo: names[approver]?.photo },
  });
}

export const toViewings = (records: readonly TakeLookRecord[] | undefined, names: Names): TakeLookRecord[] =>
  (records ?? []).map((record) => {
    // The copy keeps the caller's records unchanged, as `nameColleagues` writes into its argument.
    const viewing = { ...record };
    nameColleagues(viewing, names);
    return viewing;
  });
