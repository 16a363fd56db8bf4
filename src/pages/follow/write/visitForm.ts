import type { PricingEntry, VisitorInfo, VisitReport } from '@/api/record/follow/followUp';
import type { Names } from '@/api/record/names';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { readJson, readList } from '@/api/value/readJson';
import { housesOf, houseTextOf } from './chosenHouses';

/** Text fields; the backend may send numbers for some. */
const typed = [
  'payment',
  'totalBudget',
  'currentBudget',
  'purchasePeriod',
  'purchaseReason',
  'workplace',
  'companyAddress',
  'traffic',
  'notPurchaseReason',
  'opinion',
] as const;

/** The report on a viewing as the form holds it; untouched fields are missing. */
export interface FollowUpVisitForm extends Partial<Record<(typeof typed)[number], string>> {
  /** The customer has the money for the down payment. */
  isPaid: boolean;
  visitorInfo?: VisitorInfo;
  satisfiedHouse?: readonly NewHouseRecord[];
  pricingInfo?: PricingEntry[];
}

export function visitFormOf(report: VisitReport, names: Names): FollowUpVisitForm {
  const form: FollowUpVisitForm = { isPaid: Number(report.downPaymentsState ?? 1) === 0 };
  for (const key of typed) {
    const value = report[key];
    if (value !== undefined && value !== null && value !== '') form[key] = String(value);
  }
  if (report.visitorInfo) form.visitorInfo = readJson<VisitorInfo>(report.visitorInfo);
  if (report.satisfiedHouse) form.satisfiedHouse = housesOf(report.satisfiedHouse, names);
  if (report.pricingInfo) form.pricingInfo = readList<PricingEntry>(report.pricingInfo);
  return form;
}

/** The report as it is sent, without visitors about whom nothing was entered. */
export function visitReportOf(form: FollowUpVisitForm): VisitReport {
  const { isPaid, visitorInfo, satisfiedHouse, pricingInfo, ...fields } = form;
  const infos = visitorInfo?.infos?.filter((one) => one?.name || one?.related);
  return {
    ...fields,
    downPaymentsState: isPaid ? 0 : 1,
    ...(visitorInfo && { visitorInfo: JSON.stringify({ ...visitorInfo, ...(infos && { infos }) }) }),
    ...(satisfiedHouse && { satisfiedHouse: houseTextOf(satisfiedHouse) }),
    ...(pricingInfo && { pricingInfo: JSON.stringify(pricingInfo) }),
  };
}
