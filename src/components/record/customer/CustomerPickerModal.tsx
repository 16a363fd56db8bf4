/*
 * Ties the general record picker to the customer list, so customers are picked from the same
 * filtered cards.
 */
import type { CustomerQuery, CustomerRecord } from '@/api/record/customer/customer';
import { RecordPickerModal, type RecordPickerProps } from '../RecordPickerModal';
import { CustomerList } from './list/CustomerList';

export const CustomerPickerModal = (props: RecordPickerProps<CustomerRecord, CustomerQuery>) => (
  <RecordPickerModal {...props} records={CustomerList} />
);
