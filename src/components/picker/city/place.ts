import type { PlaceCodes } from '@/api/record/app/place';

/** What is chosen of a place; lower levels may be open. */
export type Place = Partial<PlaceCodes>;

/** 1 city, 2 area, 3 business circle. */
export type PlaceLevel = 1 | 2 | 3;

/** Reads a place value: the codes of city, area and business circle joined by "|", as far as chosen. */
export function toPlace(value = ''): Place {
  const [cityCode, areaCode, businessCode] = value.split('|');
  return {
    ...(cityCode && { cityCode }),
    ...(areaCode && { areaCode }),
    ...(businessCode && { businessCode }),
  };
}

export const codesOf = ({ cityCode, areaCode, businessCode }: Place): string[] =>
  [cityCode, areaCode, businessCode].flatMap((code) => code || []);

export const toPlaceValue = (place: Place): string => codesOf(place).join('|');
