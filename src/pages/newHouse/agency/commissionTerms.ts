import type { Amount } from '@/api/record/amount';
import type { CommissionTerms } from '@/api/record/newHouse/commission';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { readJson } from '@/api/value/readJson';
import { amountIn, amountText } from '@/components/form/text/amounts';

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

const known = (amount: Amount | undefined, unit: string) => (Number(amount) ? `${amount}${unit}` : '');

/** What brokers earn, as cards tell it; zeros count as missing, and what is missing is empty. */
export const commissionTexts = ({ commission, commissionMin, commissionMax, commissionRateMin }: CommissionTerms) => ({
  forwarding: known(commission, '元'),
  range: [known(commissionMin, '万'), known(commissionMax, '万')].filter(Boolean).join('—'),
  rate: known(commissionRateMin, '%'),
});

/** The amounts that a share of the price makes for the smallest and the largest home; empty where one is unknown. */
export function rangeOfRate(rate: Amount | undefined, house: NewHouseDetail) {
  const share = (amountIn(rate) ?? 0) / 100;
  const part = (area: Amount | undefined) =>
    amountText(((Number(area) || 0) * (Number(house.averagePrice) || 0) * share) / 10_000);
  return { commissionMin: part(house.houseAreaMin), commissionMax: part(house.houseAreaMax) };
}

/** How the editor of the terms holds them; `calcType` is 0 for a share of the price and 1 for an amount. */
export type EditedTerms = { [Term in keyof CommissionTerms]?: string | boolean } & { calcType?: '0' | '1' };

/**
 * What a save sends: the terms as they are stored now, with nothing laid over them but what this edit has changed, so
 * that it undoes nothing that was saved meanwhile.
 */
export function changedTerms(stored: CommissionTerms, opened: EditedTerms, edited: EditedTerms): CommissionTerms {
  const changes = Object.entries(edited).filter(([term, value]) => value !== opened[term as keyof EditedTerms]);
  const terms = changes.flatMap(([term, value]) =>
    term === 'calcType' ? [] : [[term, typeof value === 'boolean' ? Number(value) : value]],
  );
  const paid = ['calcType', 'commissionMin', 'commissionMax', 'commissionRateMin'];
  const isAmount = edited.calcType === '1' && changes.some(([term]) => paid.includes(term));
  return { ...stored, ...Object.fromEntries(terms), ...(isAmount && { commissionRateMin: 0 }) };
}
