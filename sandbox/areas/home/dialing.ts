/*
 * Looks for a dialed number among the customers of the caller's company, and creates a customer
 * with that number if none has it. Either way the answer names the customer, the contact and which
 * of the contact's phones it is.
 */
import { phoneTypes } from '@/api/record/customer/contact';
import { type Operations, Refusal } from '../../backend/operation';
import { addContact, contactsOf } from '../customer/contacts';
import { customers, usualStatus } from '../customer/customers';
import { newCustomer } from '../customer/newCustomer';

const unknown = { name: '未知客户', sex: '男' };

export const dialing: Operations = {
  dialingCall: ({ params: { phoneNo }, user, firm }) => {
    // Checked before anything else, so that a malformed number never leads to a new customer.
    if (!/^1\d{10}$/.test(phoneNo)) throw new Refusal(40001, '号码不合法');
    const own = customers(firm).filter(({ companyId }) => companyId === user.companyId);
    for (const customer of own)
      for (const { contactsId: contactNo, phone, standbyTelephone } of contactsOf(customer, firm)) {
        const { myCustomerNo } = customer;
        if (phone === phoneNo) return { myCustomerNo, contactNo, phoneType: phoneTypes.main };
        if (standbyTelephone === phoneNo) return { myCustomerNo, contactNo, phoneType: phoneTypes.spare };
      }

    const made = newCustomer(firm, user, {
      words: unknown.name,
      contactsBase: JSON.stringify(unknown),
      attributeId: 1,
      statusId: usualStatus,
    });
    // The answer reads the contact's id back through contactsOf, so the contact must be added
    // first.
    addContact(made, { ...unknown, phone: phoneNo }, firm);
    return {
      myCustomerNo: made.myCustomerNo,
      contactNo: contactsOf(made, firm)[0]?.contactsId ?? '',
      phoneType: phoneTypes.main,
    };
  },
};
