/*
 * Creates customers and their contacts and changes them from what the client's forms send. Wishes
 * pass through `readAmounts` before they reach a record, and phone numbers through `refuseKnown`
 * before a contact is written. Ownership is checked by `ownCustomer`, which also fills in the
 * details first, so that they can't overwrite an edit later. The main contact's name is kept a
 * second time on the customer, which `nameAfter` keeps in step.
 */
import type { CustomerContact } from '@/api/record/customer/contact';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { columnsOf } from '../../backend/columns';
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { newHouses } from '../newHouse/newHouses';
import { addContact, contactsOf, knownContact } from './contacts';
import { ownCustomer } from './customerDetails';
import { customerOf, withoutNumbers } from './customerOperations';
import type { Customer } from './customers';
import { knownNumbers } from './importCustomers';
import { addIntentions } from './intentions';
import { newCustomer } from './newCustomer';
import { masked } from './people';

/** Login names of employees who can't take on another private customer. */
const atCustomerLimit = ['100209'];
/**
 * Matches whole keys such as `budgetMin` or `rentMax`, but not `budget` or `roomNum`.
 */
const amounts = /^(budget|rent|size)(Min|Max)$/;
/** Forms send a filled range as `budgetMin` and `budgetMax`, but an empty one as `budget`, which no record has. */
const unsplit = ['budget', 'rent', 'size', 'room'];

/**
 * Missing numbers are skipped, so a contact without a second number passes. `except` names the
 * contact being edited, whose own stored numbers must not count as taken.
 */
function refuseKnown(numbers: (string | undefined)[], user: Employee, firm: Firm, except?: string) {
  const known = knownNumbers(user, firm, except);
  if (numbers.some((number) => number && known.has(number))) throw new Refusal(40042, '该号码已存在于其他客户');
}

/** Copies the name of the main contact into the customer's record, where lists and their search read it. */
function nameAfter(customer: Customer, { name = '', sex }: Partial<CustomerContact>) {
  // Takes the old name out of the search words, first occurrence only, and puts the new one in
  // front, so that the names of wanted houses stay searchable. `contactsBase` is rebuilt from name
  // and sex alone.
  const { name: before = '' } = JSON.parse(customer.contactsBase ?? '{}');
  customer.contactsBase = JSON.stringify({ name, sex });
  customer.words = `${name} ${customer.words.replace(before, '')}`;
}

/** The client sends a number back masked unless somebody typed another one. */
export const whole = (sent: string | undefined, stored: string | undefined) =>
  sent && sent === masked(stored ?? '') ? stored : sent;

export const customerEdits: Operations = {
  addCustomer: ({ params, user, firm }) => {
    const { mcContactsSave, intentionHouseNo, topEmployeeId, ...wishes } = params;
    // Comes before `newCustomer`, so a refused form creates nothing.
    refuseKnown([mcContactsSave.phone, mcContactsSave.standbyTelephone], user, firm);
    const houseNos = intentionHouseNo.split('|').filter(Boolean);
    // The first wanted house decides where the customer is looking. Without a house, or with an
    // unknown one, the three codes stay undefined.
    const { cityCode, areaCode, businessCode } = newHouses(firm).find((one) => one.newHouseNo === houseNos[0]) ?? {};
    const customer = newCustomer(firm, user, {
      ...readAmounts(wishes),
      cityCode,
      areaCode,
      businessCode,
      topEmployeeId,
      ascriptionManJson: JSON.stringify([{ employeeId: topEmployeeId, index: 0 }]),
    });
    nameAfter(customer, mcContactsSave);
    addContact(customer, mcContactsSave, firm);
    addIntentions(customer, houseNos, firm);
    return customer.myCustomerNo;
  },

  customerEdit: ({ params: { myCustomerNo, ...change }, user, firm }) =>
    void Object.assign(ownCustomer(myCustomerNo, user, firm), readAmounts(change), {
      updateTime: timeText(),
      updateId: user.employeeId,
    }),

  customerDetailColumns: ({ params: { myCustomerNo, columns }, user, firm }) => {
    const customer: CustomerDetail = customerOf(myCustomerNo, user, firm);
    return columnsOf(customer, columns);
  },

  // Replaces the whole list of employees to whom the customer belongs. Everything is checked
  // before the first assignment, so a refusal leaves the old list intact.
  editCustomerBelonger: ({ params: { myCustomerNo, updateVO }, user, firm }) => {
    const customer = ownCustomer(myCustomerNo, user, firm);
    const before = customer.ascriptionManJson ?? '';
    // Only newcomers are held to the limit: an employee whose id already occurs in the stored JSON
    // text may stay, even at the limit.
    const full = firm.employees.filter(
      ({ employeeId, loginName }) =>
        atCustomerLimit.includes(loginName) &&
        !before.includes(employeeId) &&
        updateVO.some((one) => one.employeeId === employeeId),
    );
    if (full.length) {
      // The refusal carries the employees at their limit as JSON, keyed by employee id.
      const named = full.map(({ employeeId, name, gender, photo }) => ({ employeeId, name, gender, photo }));
      const data = JSON.stringify(Object.fromEntries(named.map((one) => [one.employeeId, one])));
      throw new Refusal(102000, '私客数量已达上限', data);
    }
    customer.ascriptionManJson = JSON.stringify(updateVO.map(({ employeeId, index }) => ({ employeeId, index })));
    // The entry with index 0 is the main employee. `seenBy` and the list filters go by
    // `topEmployeeId`, so it has to change together with the JSON list.
    customer.topEmployeeId = updateVO.find(({ index }) => index === 0)?.employeeId;
    customer.updateTime = timeText();
    customer.updateId = user.employeeId;
  },

  customerContactDetail: ({ params, firm }) => withoutNumbers(contactWith(params.contactsId, firm)),

  addCustomerContact: ({ params: { type, ...about }, user, firm }) => {
    const customer = ownCustomer(about.number ?? '', user, firm);
    refuseKnown([about.phone, about.standbyTelephone], user, firm);
    contactsOf(customer, firm);
    addContact(customer, about, firm);
  },

  editCustomerContact: ({ params: { type, ...about }, user, firm }) => {
    // The customer is found through the stored contact's `number`, not through one that the form
    // sends, so ownership is checked for the real owner.
    const contact = contactWith(about.contactsId, firm);
    const customer = ownCustomer(contact.number, user, firm);
    // An unchanged mask is turned back into the stored digits before the check and the assignment;
    // otherwise the mask itself would be saved. An emptied field stays empty and clears the stored
    // number.
    const phone = whole(about.phone, contact.phone);
    const standbyTelephone = whole(about.standbyTelephone, contact.standbyTelephone);
    refuseKnown([phone, standbyTelephone], user, firm, contact.contactsId);
    // Later sources win, so the restored numbers replace the masked ones in `about`, and `number`
    // keeps the contact with its customer whatever was sent.
    Object.assign(contact, about, { phone, standbyTelephone, number: contact.number });
    if (contactsOf(customer, firm)[0] === contact) nameAfter(customer, contact);
  },
};

/**
 * Turns `{ budgetMin: '300', budgetMax: '0', room: '', levelId }` into `{ budgetMin: 300,
 * budgetMax: undefined, levelId }`. An amount that is zero or no number becomes undefined but
 * keeps its key, so `Object.assign` clears the stored amount.
 */
const readAmounts = (change: object): Partial<Customer> =>
  Object.fromEntries(
    Object.entries(change)
      .filter(([key]) => !unsplit.includes(key))
      .map(([key, value]) => [key, amounts.test(key) ? Number(value) || undefined : value]),
  );

/**
 * Returns the stored contact, not a masked copy: the edit writes into it, and anything sent to a
 * client has to go through `withoutNumbers`.
 */
export function contactWith(contactsId: string | undefined, firm: Firm): CustomerContact {
  const found = contactsId && knownContact(contactsId, firm);
  if (!found) throw new Refusal(40040, '联系人不存在');
  return found;
}
