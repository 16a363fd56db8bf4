import type { Amount } from '@/api/record/amount';
import type { CommissionTerms } from '@/api/record/newHouse/commission';
import type { NewHouseDetail, NewHouseDetailQuery } from '@/api/record/newHouse/newHouseDetail';
import { measured, typedAmount } from '@/api/value/knownAmount';
import { readJson } from '@/api/value/readJson';
import type { Onto } from '@/components/form/editor/useSave';
import { amountIn, amountText } from '@/components/form/text/amounts';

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

/** Asks for a project's terms, and for its prices and areas to work out a commission in per cent. */
export const termsQuery = (newHouseNo: string): NewHouseDetailQuery => ({
  newHouseNo,
  selectColumns: columns.join('|'),
});

/** All terms of a project. Those with a field of their own are taken from there, not from the JSON text. */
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

type Flag = 'isFullPayment' | 'isSignContract' | 'isHelpPay';

/** The flags as every save sends them. */
export const sentFlags = (terms: { [Name in Flag]?: Amount | boolean }): Record<Flag, number> => ({
  isFullPayment: Number(isOn(terms.isFullPayment)),
  isSignContract: Number(isOn(terms.isSignContract)),
  isHelpPay: Number(isOn(terms.isHelpPay)),
});

/** How the editor of the terms holds them; `calcType` is 0 for a share of the price and 1 for an amount. */
export type EditedTerms = {
  [Term in keyof Omit<CommissionTerms, 'isReception'>]?: Term extends Flag ? boolean : string;
} & {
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
  takeNotice: terms.takeNotice ?? '',
});

/** A change of one of these fields sends them all, since they only make sense together. */
const earnings = ['calcType', 'commissionRateMin', 'commissionMin', 'commissionMax'] as const;

/** What a save sends: the terms as they are stored by then, but for what was edited. */
export function sentTerms(house: NewHouseDetail, edited: EditedTerms, onto: Onto<EditedTerms>): CommissionTerms {
  const stored = termsOf(house);
  const now = editedTermsOf(stored);
  const merged: EditedTerms = onto(now);
  const changes = onto();
  if (earnings.some((term) => term in changes)) {
    for (const term of earnings) Object.assign(merged, { [term]: edited[term] });
    // Amounts may have been typed before a share was chosen, and the areas may have changed since.
    const share = edited.calcType === '0' && edited.commissionRateMin;
    if (share) Object.assign(merged, rangeOfRate(share, house));
  }
  const { calcType, ...terms } = merged;
  const changed = Object.entries(terms).filter(([term, value]) => value !== now[term as keyof EditedTerms]);
  const sent: CommissionTerms = { ...stored, ...Object.fromEntries(changed), ...sentFlags(terms) };
  // An amount takes the place of the share. The editor of the notes holds no `calcType`, and leaves both alone.
  if (edited.calcType && calcType === '1') sent.commissionRateMin = 0;
  return sent;
}
