import type { Amount } from '@/api/record/amount';
import type { CommissionTerms } from '@/api/record/newHouse/commission';
import type { NewHouseDetail, NewHouseDetailQuery } from '@/api/record/newHouse/newHouseDetail';
import { measured, typedAmount } from '@/api/value/knownAmount';
import { readJson } from '@/api/value/readJson';
import { amountIn, amountText } from '@/components/form/text/amounts';
import { changesIn, readFirst } from '@/store/readFirst';

const columns = [
  'commission',
  'commission_min',
  'commission_max',
  'commission_rate_min',
  'commission_rate_max',
  'ec_company_info',
  'new_house_no',
  'house_area_min',
  'house_area_max',
  'average_price',
];

/** The terms of a project, and what a share of its prices is worked out from. */
export const termsQuery = (newHouseNo: string): NewHouseDetailQuery => ({
  newHouseNo,
  selectColumns: columns.join('|'),
});

/** All terms of a project; what stands in fields of their own holds over the text. */
export const termsOf = ({
  ecCompanyInfo,
  commission,
  commissionMin,
  commissionMax,
  commissionRateMin,
}: NewHouseDetail): CommissionTerms => ({
  ...readJson<CommissionTerms>(ecCompanyInfo),
  commission,
  commissionMin,
  commissionMax,
  commissionRateMin,
});

/** A flag may have been stored as a number, a text or a truth value. */
export const isOn = (flag: Amount | boolean | undefined) => Boolean(flag) && Number(flag) !== 0;

/** What brokers earn, as cards tell it; zeros count as missing, and what is missing is empty. */
export const commissionTexts = ({ commission, commissionMin, commissionMax, commissionRateMin }: CommissionTerms) => ({
  forwarding: measured(commission, '元') ?? '',
  range: [measured(commissionMin, '万'), measured(commissionMax, '万')].filter(Boolean).join('—'),
  rate: measured(commissionRateMin, '%') ?? '',
});

/** The amounts that a share of the price makes for the smallest and the largest home; empty where one is unknown. */
export function rangeOfRate(rate: Amount | undefined, house: NewHouseDetail) {
  const share = (amountIn(rate) ?? 0) / 100;
  const part = (area: Amount | undefined) =>
    amountText(((Number(area) || 0) * (Number(house.averagePrice) || 0) * share) / 10_000);
  return { commissionMin: part(house.houseAreaMin), commissionMax: part(house.houseAreaMax) };
}

type Flag = 'isFullPayment' | 'isSignContract' | 'isHelpPay' | 'isReception';

/** How the editor of the terms holds them; `calcType` is 0 for a share of the price and 1 for an amount. */
export type EditedTerms = { [Term in keyof CommissionTerms]?: Term extends Flag ? boolean : string } & {
  calcType?: '0' | '1';
};

/** What the editor starts with; zeros count as missing. */
export const editedTermsOf = (terms: CommissionTerms): EditedTerms => ({
  commission: typedAmount(terms.commission),
  groupPurchasePrice: typedAmount(terms.groupPurchasePrice),
  isFullPayment: isOn(terms.isFullPayment),
  isSignContract: isOn(terms.isSignContract),
  calcType: Number(terms.commissionRateMin) ? '0' : '1',
  commissionRateMin: typedAmount(terms.commissionRateMin),
  commissionMin: typedAmount(terms.commissionMin),
  commissionMax: typedAmount(terms.commissionMax),
  isHelpPay: isOn(terms.isHelpPay),
  reportType: String(terms.reportType ?? ''),
  commissionDescribe: terms.commissionDescribe ?? '',
});

/**
 * What a save sends: the terms as they are stored now, with nothing laid over them but what this edit has changed, so
 * that it undoes nothing that was saved meanwhile.
 */
export function changedTerms(stored: CommissionTerms, opened: EditedTerms, edited: EditedTerms): CommissionTerms {
  const { calcType, ...changes } = changesIn(edited, opened);
  const terms = Object.entries(changes).map(([term, value]) => [
    term,
    typeof value === 'boolean' ? Number(value) : value,
  ]);
  const paid = ['commissionMin', 'commissionMax', 'commissionRateMin'];
  const isAmount = edited.calcType === '1' && (calcType || paid.some((term) => term in changes));
  return { ...stored, ...Object.fromEntries(terms), ...(isAmount && { commissionRateMin: 0 }) };
}

/** Lays an edit over the terms as they are at the moment of the save. */
export const withNewestTerms = (newHouseNo: string, opened: EditedTerms, edited: EditedTerms) =>
  readFirst('newHouseDetail', termsQuery(newHouseNo), (house) => changedTerms(termsOf(house), opened, edited));
