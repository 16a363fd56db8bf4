/*
 * Offers NewHouseList inside the shared record picker; `records` follows the spread, so the
 * caller's props can't replace it.
 */
import type { NewHouseQuery, NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { RecordPickerModal, type RecordPickerProps } from '../RecordPickerModal';
import { NewHouseList } from './NewHouseList';

export const NewHousePickerModal = (props: RecordPickerProps<NewHouseRecord, NewHouseQuery>) => (
  <RecordPickerModal {...props} records={NewHouseList} />
);
