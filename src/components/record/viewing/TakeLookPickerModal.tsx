/*
 * Offers the viewings of `TakeLookList` in the shared picker dialog; `records` comes last, so the
 * props can't replace the list.
 */
import type { TakeLookQuery, TakeLookRecord } from '@/api/record/viewing/takeLook';
import { RecordPickerModal, type RecordPickerProps } from '../RecordPickerModal';
import { TakeLookList } from './TakeLookList';

export const TakeLookPickerModal = (props: RecordPickerProps<TakeLookRecord, TakeLookQuery>) => (
  <RecordPickerModal {...props} records={TakeLookList} />
);
