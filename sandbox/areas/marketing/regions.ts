import type { PromotionRegion } from '@/api/record/marketing/promotion';
import { regionCodeNames } from '@/api/record/marketing/regionCodeNames';
import { cityCodes } from '../app/placeCodes';

/** A region has two codes: a short one below this, which also tells its province, and a long one above. */
const highestShort = 36_000;
const shortCodes = new Map(
  Object.entries(regionCodeNames).flatMap(([code, name = '']) =>
    Number(code) < highestShort ? [[name, Number(code)] as const] : [],
  ),
);

const shortCode = (code: number | string) => shortCodes.get(regionCodeNames[code] ?? '') ?? 0;
const provinceOf = (code: number) => Math.floor(code / 1000) * 1000;

const localCodes = new Map(
  Object.values(cityCodes)
    .flatMap((cities) => cities.split(' '))
    .map((city) => [city.slice(0, -6), Number(city.slice(-6))]),
);
/** Has houses, but can't be promoted yet. */
const unpromoted = '杭州';

/** The provinces, each with those of its cities that are wanted. */
function grouped(isWanted: (code: number) => boolean): PromotionRegion[] {
  const regions = [...shortCodes].map(([city, cityCode]) => ({ city, cityCode, localCityCode: localCodes.get(city) }));
  return regions
    .filter(({ cityCode }) => cityCode === provinceOf(cityCode))
    .flatMap((province) => {
      const children = regions.filter(
        ({ cityCode }) =>
          cityCode !== province.cityCode && provinceOf(cityCode) === province.cityCode && isWanted(cityCode),
      );
      if (children.length) return [{ ...province, children }];
      return isWanted(province.cityCode) ? [province] : [];
    });
}

export const promotionRegions = grouped((code) => code !== shortCodes.get(unpromoted));

const codesIn = (regionTarget = '') => regionTarget.split(',').filter(Boolean).map(shortCode);

export function regionsIn(targets: (string | undefined)[]): PromotionRegion[] {
  const used = new Set(targets.flatMap(codesIn));
  return grouped((code) => used.has(code));
}

/** A province stands for its cities too. */
export const isShownIn = (regionTarget: string | undefined, asked: string) =>
  codesIn(regionTarget).some((code) => code === shortCode(asked) || provinceOf(code) === shortCode(asked));

/** The region of a city that houses are in. */
export const regionOf = (localCityCode: string) =>
  [...localCodes].flatMap(([name, code]) => (String(code) === localCityCode ? [shortCodes.get(name)] : []))[0];
