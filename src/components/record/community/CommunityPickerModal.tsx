/*
 * Lets communities be chosen in the shared picker, which shows CommunityList and gets the caller's
 * props unchanged.
 */
import type { CommunityQuery, CommunityRecord } from '@/api/record/community/community';
import { RecordPickerModal, type RecordPickerProps } from '../RecordPickerModal';
import { CommunityList } from './CommunityList';

export const CommunityPickerModal = (props: RecordPickerProps<CommunityRecord, CommunityQuery>) => (
  <RecordPickerModal {...props} records={CommunityList} />
);
