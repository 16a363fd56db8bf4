import { approvalStatuses, type TakeLookRecord } from '@/api/record/viewing/takeLook';

/** A viewing can't be edited while it is under review, or once it is approved. */
export const isEditable = ({ approvalStatus }: Partial<TakeLookRecord> = {}) =>
  approvalStatus === approvalStatuses.open || approvalStatus === approvalStatuses.rejected;
