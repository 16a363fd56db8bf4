/*
 * Holds all follow-ups of the firm in one list and makes up their history. For every customer and
 * listing, `timeline` spreads a few kinds of follow-up over the span between two dates, some with
 * a reply by a colleague. The seed contains the owner's number, so each timeline has its own
 * sequence of draws. Whatever is written later passes through `newFollowUp` as well and goes to
 * the front of the same list, where replies stand beside what they answer and are told apart by
 * `subNo`.
 */
import type { FollowUpContent, FollowUpRecord, RelatedHouseEntry, WriterTrace } from '@/api/record/follow/followUp';
import { records } from '../../backend/records';
import { day, hour } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { type Customer, customers } from '../customer/customers';
import { type Estate, projects } from '../house/estates';
import { traceOf } from '../organization/traceOf';
import { type Listing, listings } from '../secondHouse/listings';
import { followModeCodes, rareKinds, type Subject, usualKinds } from './kinds';

/** As the backend keeps it: a reply stands among the others and names what it answers in `subNo`. */
export interface FollowUp extends FollowUpRecord {
  subNo?: string;
  followUpType: number;
  isTop: 0 | 1;
  createTime: string;
  updateTime: string;
}

type Owner = { myCustomerNo: string } | { secondHouseNo: string };

/** Every fifteenth customer and listing has follow-ups of every kind. */
const eventful = 15;

export const followUps = records((firm) => [
  ...customers(firm).flatMap((customer, i) => ofCustomer(customer, i % eventful === 0, firm)),
  ...listings(firm).flatMap((listing, i) => ofListing(listing, i % eventful === 0, firm)),
]);

export function newFollowUp(
  firm: Firm,
  owner: Owner,
  content: FollowUpContent & WriterTrace & { subNo?: string },
  at: number = Date.now(),
): FollowUp {
  const followUpNo = firm.newId('FU');
  const time = timeText(at);
  // The content follows the defaults, so it may set `isTop` or the times itself. The type is
  // settled after it, because a spread undefined would otherwise wipe out the default of 1.
  return {
    id: followUpNo.slice(2),
    followUpNo,
    ...owner,
    isTop: 0,
    createTime: time,
    updateTime: time,
    ...content,
    followUpType: content.followUpType ?? 1,
  };
}

/** Notes in a timeline what the employee has done elsewhere. */
export function note(firm: Firm, owner: Owner, user: Employee, content: FollowUpContent & Partial<FollowUpRecord>) {
  // The content may name another employee than the user, but the trace is spread last and wins.
  const written = { followUpEmployee: user.employeeId, ...content, ...traceOf(user, firm) };
  followUps(firm).unshift(newFollowUp(firm, owner, written));
}

function ofCustomer(customer: Customer, isEventful: boolean, firm: Firm): FollowUp[] {
  const { myCustomerNo, followDate, createTime = '', contactsBase = '{}', cityCode } = customer;
  // A customer whom nobody has followed up has no timeline; the date of the last follow-up is also
  // where the timeline ends.
  if (!followDate) return [];
  const random = randomBy(`follow ${myCustomerNo}`);
  const { name = '客户' } = JSON.parse(contactsBase);
  const subject = { name, houses: near(cityCode, random), random };
  return timeline({ myCustomerNo }, subject, [createTime, followDate], customer.companyId, isEventful, firm);
}

function ofListing({ secondHouseNo, ...listing }: Listing, isEventful: boolean, firm: Firm): FollowUp[] {
  const random = randomBy(`follow ${secondHouseNo}`);
  // About 40% of the ordinary listings have no follow-ups, while an eventful one never falls out.
  if (!isEventful && random() < 0.4) return [];
  const subject = { name: '业主', houses: near(listing.cityCode, random), random };
  const span = [listing.createTime, listing.updateTime] as const;
  return timeline({ secondHouseNo }, subject, span, listing.companyId, isEventful, firm);
}

/** Some projects of the city, as follow-ups name them. */
function near(cityCode: string | undefined, random: () => number): RelatedHouseEntry[] {
  const known = projects.filter((one) => one.cityCode === cityCode);
  // Picks where a run of up to three neighbouring projects starts: with ten in the city, from 0 to
  // 6; with four or fewer, at 0. A city without projects gives an empty list.
  const first = Math.floor(random() * Math.max(1, known.length - 3));
  return known.slice(first, first + 3).map(related);
}

const related = ({ houseNo, cityCode, areaCode, businessCode, name }: Estate): RelatedHouseEntry => ({
  houseId: houseNo,
  cityCode,
  areaCode,
  businessCode,
  name,
  type: 'loupan',
});

function timeline(
  owner: Owner,
  subject: Subject,
  [from, to]: readonly [string, string],
  companyId: string,
  isEventful: boolean,
  firm: Firm,
): FollowUp[] {
  const { random } = subject;
  const staff = firm.employees.filter((one) => one.companyId === companyId);
  const [first, last] = [new Date(from).getTime(), new Date(to).getTime()];
  // Squaring the draw favours short timelines of one to six entries: 0.5 gives 1 + floor(1.5) = 2,
  // and 0.9 gives 1 + floor(4.86) = 5.
  const usual = Array.from({ length: 1 + Math.floor(random() ** 2 * 6) }, () => pick(usualKinds, random));
  // Every kind appears only if there are more than four days to spread them over.
  const kinds = isEventful && last - first > 4 * day ? [...usualKinds, ...rareKinds] : usual;
  // With four kinds over eight days, the entries lie 0, 1, about 2.8 and about 5.2 days before the
  // last date.
  return kinds.flatMap((kind, i) => {
    // The first one is the newest; the newer they are, the closer together they lie.
    const at = last - (last - first) * (i / kinds.length) ** 1.5;
    const writer = pick(staff, random)?.employeeId ?? '';
    const made = newFollowUp(
      firm,
      owner,
      { ...kind(subject), followUpEmployee: writer, ...traceOf({ employeeId: writer }, firm, at) },
      at,
    );
    // A follow-up with a recording refers to a record whose number differs only in the prefix, CR
    // in place of FU.
    if (made.radioJson) made.relatedRecordId = made.followUpNo.replace('FU', 'CR');
    // The second entry always gets a reply, so every timeline with two or more entries shows one;
    // of the others about one in ten does.
    if (i !== 1 && random() > 0.1) return [made];
    const colleague = pick(staff, random)?.employeeId ?? '';
    const reply = {
      subNo: made.followUpNo,
      followUpMode: followModeCodes.application,
      followUpEmployee: colleague,
      followUpInfo: '已回访，客户对服务满意，继续按原计划跟进。',
      ...traceOf({ employeeId: colleague }, firm, at + 1),
    };
    // The reply comes an hour later but never after the end of the span. For the newest entry,
    // which lies at `last`, both have the same time.
    return [made, newFollowUp(firm, owner, reply, Math.min(last, at + hour))];
  });
}
