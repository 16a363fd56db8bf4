/*
 * Keeps the houses that each customer wants and tells how many others want them too. The dated
 * list lives in `intentions`, while the customer's record holds a JSON object of house numbers and
 * names. The list is made from that JSON when it is first needed; from then on the list leads, and
 * each change is copied back through `remember`. Both must change together, because `intentionsOf`
 * takes the houses from the list but their names and the counts from the records.
 */
import type { IntentionHouse, IntentionHouseInfo } from '@/api/record/customer/intention';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { communities } from '../community/communities';
import { newHouses } from '../newHouse/newHouses';
import { listings } from '../secondHouse/listings';
import { type Customer, customers } from './customers';

interface Intention {
  id: string;
  houseNo: string;
  createTime: string;
}

const intentions = records(() => new Map<string, Intention[]>());

const wantedBy = ({ intentionAddressJson }: Customer): Record<string, string> =>
  JSON.parse(intentionAddressJson ?? '{}');

/** The houses that a customer wants, the newest first. */
function keptOf(customer: Customer, firm: Firm): Intention[] {
  const { myCustomerNo, entrustDate = '' } = customer;
  const known = intentions(firm).get(myCustomerNo);
  if (known) return known;
  const random = randomBy(`intentions ${myCustomerNo}`);
  // The first house gets the date of entrustment, and each later one is as old or a day older.
  // With 10 May and draws of 0.3 and 0.8, three houses get 10, 9 and 9 May.
  let at = new Date(entrustDate).getTime();
  const made = Object.keys(wantedBy(customer)).map((houseNo) => {
    const createTime = timeText(at);
    if (random() < 0.6) at -= day;
    return { id: firm.newId(''), houseNo, createTime };
  });
  // Storing the list keeps ids and times the same from one call to the next, and lets callers
  // change the array in place.
  intentions(firm).set(myCustomerNo, made);
  return made;
}

export function intentionsOf(customer: Customer, firm: Firm): IntentionHouse[] {
  const names = wantedBy(customer);
  const alike = customers(firm).filter((one) => one.intentionAddressJson);
  return keptOf(customer, firm).map((kept) => {
    // The house number is searched in the raw JSON text, which spares parsing every record. The
    // customer counts too: if three want the house, two of them in this company, `companyCount` is
    // 2 and `platformCount` 3.
    const others = alike.filter((one) => one.intentionAddressJson?.includes(kept.houseNo));
    const houseObj = houseOf(kept.houseNo, firm);
    return {
      ...kept,
      houseName: names[kept.houseNo],
      cityCode: houseObj?.cityCode,
      areaCode: houseObj?.areaCode,
      businessCode: houseObj?.businessCode,
      companyCount: others.filter((one) => one.companyId === customer.companyId).length,
      platformCount: others.length,
      houseObj,
    };
  });
}

/**
 * The prefix of the number decides where to look: RD for communities, BNH for new houses, anything
 * else for second-hand listings. A listing takes its coordinates from its community. The result is
 * undefined if nothing has the number.
 */
function houseOf(houseNo: string, firm: Firm): IntentionHouseInfo | undefined {
  const communityOf = (number?: string) => communities(firm).find((one) => one.residentialQuarterNo === number);
  if (houseNo.startsWith('RD')) return communityOf(houseNo);
  if (houseNo.startsWith('BNH')) {
    const house = newHouses(firm).find((one) => one.newHouseNo === houseNo);
    // A price that is zero or not a number becomes undefined.
    return house && { ...house, averagePrice: Number(house.averagePrice) || undefined };
  }
  const listing = listings(firm).find((one) => one.secondHouseNo === houseNo);
  const { longitude, latitude } = communityOf(listing?.residentialQuarterNo) ?? {};
  return listing && { ...listing, roomlayoutRoom: String(listing.room), longitude, latitude };
}

export function addIntentions(customer: Customer, houseNos: string[], firm: Firm) {
  const kept = keptOf(customer, firm);
  // Houses already on the list keep their id, time and place.
  const fresh = houseNos.filter((houseNo) => !kept.some((one) => one.houseNo === houseNo));
  kept.unshift(...fresh.map((houseNo) => ({ id: firm.newId(''), houseNo, createTime: timeText() })));
  remember(customer, kept, firm);
}

export function removeIntention(customer: Customer, houseNo: string, firm: Firm) {
  const kept = keptOf(customer, firm).filter((one) => one.houseNo !== houseNo);
  // `filter` made a new array, so it has to be stored, unlike in `addIntentions`, which changes
  // the stored one.
  intentions(firm).set(customer.myCustomerNo, kept);
  remember(customer, kept, firm);
}

/** Copies the names of the wanted houses into the customer's record, where lists read them. */
function remember(customer: Customer, kept: Intention[], firm: Firm) {
  const names = kept.map(({ houseNo }) => [houseNo, houseOf(houseNo, firm)?.residentialQuartersName ?? '']);
  // With nothing left the field is cleared, not set to '{}', so that `intentionsOf` leaves this
  // customer out when it looks for others.
  customer.intentionAddressJson = names.length ? JSON.stringify(Object.fromEntries(names)) : undefined;
  customer.latestIntentionHouse = kept[0]?.houseNo;
}
