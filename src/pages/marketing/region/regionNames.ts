import type { PromotionRegion } from '@/api/record/marketing/promotion';
import { regionCodeNames } from '@/api/record/marketing/regionCodeNames';

export type ChosenRegion = Pick<PromotionRegion, 'city' | 'cityCode'>;

/** Reads codes that are joined by ","; unknown ones get an empty name. */
export const regionsIn = (regionTarget: string | undefined): ChosenRegion[] =>
  regionTarget
    ? String(regionTarget)
        .split(',')
        .map((cityCode) => ({ cityCode, city: regionCodeNames[cityCode] ?? '' }))
    : [];

/** The same region can have two codes, each as number or text: its name tells that they are the same. */
const keyOf = ({ cityCode }: ChosenRegion) => regionCodeNames[cityCode] ?? String(cityCode);
export const isSameRegion = (one: ChosenRegion, other: ChosenRegion) => keyOf(one) === keyOf(other);

export const regionCodes = (regions: readonly ChosenRegion[]): string =>
  regions.map(({ cityCode }) => cityCode).join(',');

/** The names of a plan's regions: 南京、苏州 */
export const regionNames = (regionTarget: string | undefined): string =>
  regionTarget
    ? regionsIn(regionTarget)
        .map(({ city }) => city)
        .join('、') || '—'
    : '全国';
