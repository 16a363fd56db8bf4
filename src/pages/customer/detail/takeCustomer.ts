import type { ContactBase } from '@/api/record/customer/customer';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { readJson } from '@/api/value/readJson';
import type { TakeCustomer } from '@/pages/viewing/routes';

/** The customer as a new viewing is told of them. */
export function takeCustomer(customer: CustomerDetail): TakeCustomer {
  const { customerAvatar, customerNames, entrustDate, followDate, myCustomerNo } = customer;
  const { attributeId, statusIdName, intentionKvName } = customer;
  return {
    ...{ customerAvatar, entrustDate, followDate, myCustomerNo, attributeId, statusIdName, intentionKvName },
    name: readJson<ContactBase>(customer.contactsBase).name || customerNames,
  };
}
