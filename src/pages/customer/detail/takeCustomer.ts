/*
 * Copies a few fields of a loaded customer into the shape that the AddTake screen gets as a route
 * parameter. The name comes from the JSON text in contactsBase; if that holds none, customerNames
 * takes its place.
 */
import type { ContactBase } from '@/api/record/customer/customer';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { readJson } from '@/api/value/readJson';
import type { TakeCustomer } from '@/pages/viewing/routes';

/** What the editor of a new viewing is told about the customer. */
export function takeCustomer(customer: CustomerDetail): TakeCustomer {
  return {
    myCustomerNo: customer.myCustomerNo,
    name: readJson<ContactBase>(customer.contactsBase).name || customer.customerNames,
    customerAvatar: customer.customerAvatar,
    entrustDate: customer.entrustDate,
    followDate: customer.followDate,
    attributeId: customer.attributeId,
    statusIdName: customer.statusIdName,
    intentionKvName: customer.intentionKvName,
  };
}
