/*
 * Turns the rows of an import sheet into customers, one row after another. A row's first phone
 * number is checked against those the company already has; a row with a fault changes nothing but
 * the counts, while a good one creates a customer, its contact and, where the cells allow, an
 * intention and a follow-up. The set of known numbers is built once and grows as rows are
 * accepted, so the order of the rows matters.
 */
import type { ImportCounts } from '@/api/record/customer/importTask';
import type { Employee, Firm } from '../../firm';
import { note } from '../follow/followUps';
import { newHouses } from '../newHouse/newHouses';
import { dictionaryOf } from '../setting/dictionary';
import { addContact, contactsOf } from './contacts';
import { customers, usualStatus } from './customers';
import { addIntentions } from './intentions';
import { newCustomer } from './newCustomer';

const intentions = 'KV601799023673737216346';

/** Every number that a company already has. */
export const knownNumbers = ({ companyId }: Employee, firm: Firm, except?: string) =>
  new Set(
    customers(firm)
      .filter((one) => one.companyId === companyId)
      .flatMap((one) => contactsOf(one, firm))
      .flatMap((one) => (one.contactsId === except ? [] : [one.phone, one.standbyTelephone])),
  );

/**
 * An empty string means no fault. The pattern takes 11 digits that start with 1, or 11 to 12 that
 * start with 0, so a missing phone is refused here as well.
 */
function faultOf(phone: string, known: ReturnType<typeof knownNumbers>) {
  if (!/^(1\d{10}|0\d{10,11})$/.test(phone)) return '电话1不正确';
  return known.has(phone) ? '号码已存在' : '';
}

/** Rows of the import template: each is a customer, and with a remark also a follow-up. */
export function importCustomers(rows: string[][], user: Employee, firm: Firm) {
  const counts: ImportCounts = { success: 0, fail: 0, mcSuccess: 0, mcFail: 0 };
  const known = knownNumbers(user, firm);
  const result = rows.map((row) => {
    const [name = '', sex, phone = '', standbyTelephone, intention, house, remark] = row;
    const fault = faultOf(phone, known);
    // A remark makes the row count twice here but once below: an accepted row with a remark adds 2
    // to `success` and 1 to `mcSuccess`.
    counts[fault ? 'fail' : 'success'] += remark ? 2 : 1;
    counts[fault ? 'mcFail' : 'mcSuccess'] += 1;
    // Short rows are padded to seven cells, so that the outcome lands in the eighth cell of every
    // row.
    const told = (text: string) => [...Array.from({ length: 7 }, (_, i) => row[i] ?? ''), text];
    if (fault) return told(`失败：${fault}`);

    // Without this, a second row with the same phone would pass, since `known` is not read again
    // from the firm.
    known.add(phone);
    const wanted = newHouses(firm).find((one) => one.residentialQuartersName === house);
    const customer = newCustomer(firm, user, {
      words: name,
      contactsBase: JSON.stringify({ name, sex }),
      attributeId: 1,
      statusId: usualStatus,
      intentionKv: dictionaryOf(firm).find((one) => one.pid === intentions && one.name === intention)?.id,
      cityCode: wanted?.cityCode ?? firm.companies.find((one) => one.companyId === user.companyId)?.cityCode,
    });
    addContact(customer, { name, sex, phone, standbyTelephone }, firm);
    if (wanted) addIntentions(customer, [wanted.newHouseNo], firm);
    if (remark) note(firm, { myCustomerNo: customer.myCustomerNo }, user, { followUpInfo: remark });
    return told('成功');
  });
  return { counts, result };
}
