/*
 * Opens the shared record picker on listings; `records` comes after the spread, so the caller's
 * props can't replace it.
 */
import type { SecondHouseQuery, SecondHouseRecord } from '@/api/record/secondHouse/secondHouse';
import { RecordPickerModal, type RecordPickerProps } from '../RecordPickerModal';
import { SecondHouseList } from './SecondHouseList';

export const SecondHousePickerModal = (props: RecordPickerProps<SecondHouseRecord, SecondHouseQuery>) => (
  <RecordPickerModal {...props} records={SecondHouseList} />
);
