import { approvalStatuses, type TakeLookRecord } from '@/api/record/viewing/takeLook';

/** What is being approved, or has been, stays as it is. */
export const isEditable = ({ approvalStatus }: Partial<TakeLookRecord> = {}) =>
  approvalStatus === approvalStatuses.open || approvalStatus === approvalStatuses.rejected;
