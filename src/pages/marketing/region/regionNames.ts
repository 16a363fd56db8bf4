import type { PromotionRegion } from '@/api/record/marketing/promotion';
import { regionCodeNames } from '@/api/record/marketing/regionCodeNames';

export type ChosenRegion = Pick<PromotionRegion, 'city' | 'cityCode'>;

/** The regions in a list of codes joined by ","; one that nobody knows has no name. */
export const regionsIn = (regionTarget: string | undefined): ChosenRegion[] =>
  regionTarget
    ? String(regionTarget)
        .split(',')
        .map((cityCode) => ({ cityCode, city: regionCodeNames[cityCode] ?? '' }))
    : [];

/** Each region has two codes, as numbers or as texts. */
const keyOf = ({ cityCode }: ChosenRegion) => regionCodeNames[cityCode] ?? String(cityCode);
export const isSameRegion = (one: ChosenRegion, other: ChosenRegion) => keyOf(one) === keyOf(other);

export const regionCodes = (regions: readonly ChosenRegion[]): string =>
  regions.map(({ cityCode }) => cityCode).join(',');

/** Where a plan is shown: 南京、苏州 */
export const regionNames = (regionTarget: string | undefined): string =>
  regionTarget
    ? regionsIn(regionTarget)
        .map(({ city }) => city)
        .join('、') || '—'
    : '全国';
