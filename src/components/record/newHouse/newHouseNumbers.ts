import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';

/** Turns hundredths into whole units, with two decimals at most. */
const hundredths = (amount: number) => Math.round(amount) / 100;

/** How complete a project is together with its community, up to 100. */
export const completeness = ({ perfectPoint, rdPerfectPoint }: Partial<NewHouseRecord>) =>
  hundredths(60 * (Number(rdPerfectPoint) || 0) + 40 * (Number(perfectPoint) || 0));

/** In units of ten thousand yuan. */
export const commissionOf = ({ commission }: Partial<NewHouseRecord>) => hundredths((Number(commission) || 0) / 100);

/** What is signed stands first. */
export function promotionOf({ ownPromotionStatusName }: Partial<NewHouseRecord>): string {
  const names = ownPromotionStatusName?.split('、') ?? [];
  const isSigned = (name: string) => name === '签约';
  return [...names.filter(isSigned), ...names.filter((name) => !isSigned(name))].join('、');
}
