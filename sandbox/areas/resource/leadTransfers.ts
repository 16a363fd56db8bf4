/*
 * Turns leads into customers or into listings of second-hand homes. Both ways first look for an
 * earlier result, then let takeOver check and charge, then create the record, and tie it to the
 * lead with relate at the end. This order matters: a refusal must come before anything is created,
 * and an earlier result must be found before a second charge. Agencies selling new houses take a
 * way of their own, without takeOver.
 */
import { soloCompanyId } from '@/api/appConfig';
import type { LeadTransfer } from '@/api/record/resource/transfer';
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { neglectedBy, summaries } from '../call/calls';
import { addContact } from '../customer/contacts';
import { ownerOf } from '../customer/customerOperations';
import { usualStatus } from '../customer/customers';
import { addIntentions } from '../customer/intentions';
import { newCustomer } from '../customer/newCustomer';
import { communities } from '../house/estates';
import { type EcSource, sourceOf } from '../newHouse/ecSources';
import { newHouseOf } from '../newHouse/newHouses';
import { type Listing, listings } from '../secondHouse/listings';
import { charge } from './coins';
import { type Lead, leadOf, relationOf } from './leads';
import { soloFee } from './soloPrices';

/** A firm may ask its agents to look after the customers they have before they get new ones. */
const rule = { entryTime: 48, contactNum: 2, recording: true };

export const leadTransfers: Operations = {
  transferCustomer: ({ params, user, firm }) => {
    // The number may belong to an agency instead of a lead, so that is tried first.
    const source = sourceOf(firm, params.relatedNo);
    if (source) return transferAgency(source, params, user, firm);
    const lead = leadOf(params, user, firm);
    const { appointMyCustomerNo } = params;
    // A customer named by the user is only tied to the lead: this returns before refuseCareless
    // and takeOver, so it costs no fee and uses up no transfer.
    if (appointMyCustomerNo) {
      ownerOf(appointMyCustomerNo, user, firm);
      relate(lead, appointMyCustomerNo, user);
      return { type: 2, myCustomerNo: appointMyCustomerNo };
    }
    // Whoever asks again, since the answer was lost, gets the same customer.
    const known = relationOf(lead, user);
    if (known) return { type: 2, myCustomerNo: known };
    refuseCareless(user, firm);
    takeOver(lead, params, user, firm);
    const { name, sex, knownAs, item } = lead;
    const { cityCode, keyType, detail } = item;
    const houseNo = detail.houseNo ?? detail.residentialQuarterNo;
    const about = { name, sex, phone: detail.phone ?? detail.callNumber, houseNo, cityCode, keyType };
    // A lead with knownAs is a customer already and keeps that number; only others get a new
    // record. The answer's type tells which: 2 for an existing customer, 1 for a new one.
    const myCustomerNo = knownAs ?? become(about, user, firm);
    relate(lead, myCustomerNo, user);
    return { type: knownAs ? 2 : 1, myCustomerNo };
  },

  transferHouse: ({ params, user, firm }) => {
    const lead = leadOf(params, user, firm);
    const known = relationOf(lead, user);
    if (known) return { type: 2, houseNo: known };
    // A lead may name its community in either field, so houseNo stands in when
    // residentialQuarterNo is missing.
    const { houseNo, residentialQuarterNo = houseNo } = lead.item.detail;
    const estate = communities.find((one) => one.residentialQuarterNo === residentialQuarterNo);
    // Has to come before takeOver, or a lead without a known community would be charged for and
    // yield no listing.
    if (!estate) throw new Refusal(40010, '该资源没有房源信息');
    takeOver(lead, params, user, firm);
    // Read once, so that all times of the new listing agree.
    const now = timeText();
    const { cityCode, areaCode, businessCode, address, name } = estate;
    const secondHouseNo = firm.newId('SH');
    const owner = { name: lead.name, sex: lead.sex, phone: lead.item.detail.phone };
    const listing: Listing = {
      id: String(Date.now()),
      secondHouseNo,
      companyId: user.companyId,
      cityCode,
      areaCode,
      businessCode,
      address,
      residentialQuarterNo: estate.residentialQuarterNo,
      residentialQuartersName: name,
      transactionType: 1,
      room: 0,
      salePriceSumChange: 0,
      rentPriceSumChange: 0,
      callNum: 0,
      callSuccessNum: 0,
      createId: user.employeeId,
      entryId: user.employeeId,
      entrustDate: now,
      entryTime: now,
      createTime: now,
      updateTime: now,
      contactsJson: JSON.stringify([{ name: lead.name }]),
    };
    listings(firm).unshift(listing);
    addContact(listing, owner, firm);
    relate(lead, secondHouseNo, user);
    return { type: 1, houseNo: secondHouseNo };
  },
};

/** Agencies that sell new houses become customers too, at no charge. */
function transferAgency(source: EcSource, { appointMyCustomerNo }: LeadTransfer, user: Employee, firm: Firm) {
  const known = appointMyCustomerNo ?? source.myCustomerNo;
  if (appointMyCustomerNo) ownerOf(appointMyCustomerNo, user, firm);
  else refuseCareless(user, firm);
  const { coordinatorName: name = '', coordinatorPhone: phone, newHouseNo: houseNo } = source;
  const { cityCode } = newHouseOf(firm, houseNo);
  source.myCustomerNo = known ?? become({ name, sex: '男', phone, houseNo, cityCode, keyType: '10-0' }, user, firm);
  // Judged by known, because source.myCustomerNo is filled by now in either case.
  return { type: known ? 2 : 1, myCustomerNo: source.myCustomerNo } as const;
}

interface Newcomer {
  name: string;
  sex: string;
  phone?: string;
  /** Which house it was about. */
  houseNo?: string;
  cityCode?: string;
  keyType: string;
}

/**
 * Creates the customer first, since the contact and the intention are attached to it. Without a
 * houseNo the customer starts with no intention.
 */
function become({ name, sex, phone, houseNo, ...about }: Newcomer, user: Employee, firm: Firm): string {
  const contactsBase = JSON.stringify({ name, sex });
  const made = { words: name, contactsBase, attributeId: 1, statusId: usualStatus, ...about };
  const customer = newCustomer(firm, user, made);
  addContact(customer, { name, sex, phone }, firm);
  if (houseNo) addIntentions(customer, [houseNo], firm);
  return customer.myCustomerNo;
}

function refuseCareless(user: Employee, firm: Firm) {
  const neglected = neglectedBy(user, 'calls', firm);
  // Checked in this order, and the first hit throws: a user who neglects customers of both
  // attributes hears only of those with 1, under code 81021.
  for (const [attribute, code] of [
    [1, 81021],
    [2, 81022],
  ] as const) {
    const named = neglected.filter(({ attributeId }) => attributeId === attribute);
    const data = { rule, myCustomerNoList: summaries(named) };
    if (named.length) throw new Refusal(code, '有客户不符合跟踪要求', JSON.stringify(data));
  }
}

/**
 * Changes nothing until all checks and the payment have passed, so a refused attempt can simply be
 * repeated.
 */
function takeOver(lead: Lead, { personalPay }: LeadTransfer, user: Employee, firm: Firm) {
  const { item, isTest } = lead;
  const fee = user.companyId === soloCompanyId ? soloFee(item, firm) : lead.fee;
  if (isTest) throw new Refusal(101000, '测试资源不能转换');
  // A missing count is treated like zero.
  if (item.shareFlag && !item.changeRemainingNum) throw new Refusal(102003, '该资源的可转次数已用完');
  // Without a fee nobody is asked. Otherwise charge refuses until personalPay is 1, and its
  // refusal carries the fee and the balance for the user to agree to.
  if (fee) charge(fee, Number(personalPay) === 1, user, firm);
  // Comes after the charge, so a payment that fails doesn't use up one of the shared transfers.
  if (item.shareFlag) item.changeRemainingNum = Number(item.changeRemainingNum) - 1;
}

/** Everybody who sees the lead sees at once what has become of it. */
function relate({ item, taken }: Lead, number: string, { companyId, employeeId }: Employee) {
  item.updateTime = timeText();
  // Single agents each keep their own result under their employee id, so one agent's customer
  // doesn't take the lead from another. For all other companies the item holds one number, which
  // colleagues share.
  if (companyId === soloCompanyId) {
    taken.set(employeeId, number);
    item.personalEmployeeId = [...taken.keys()];
    return;
  }
  item.relevanceId = number;
  // Numbers of listings begin with SH, as transferHouse makes them; a customer's number leaves the
  // detail alone.
  if (number.startsWith('SH')) item.detail.secondHouseNo = number;
}
