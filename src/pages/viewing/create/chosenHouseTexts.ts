/*
 * Builds the text lines of a chosen house, keeping a fixed mark where a value is missing.
 */
import { knownAmount, measured } from '@/api/value/knownAmount';
import { roomDigits } from '@/components/record/house/houseFacts';
import type { ChosenHouse } from './newViewing';

/**
 * A single area wins over a range. Without one, each end is filled separately: a minimum of 89
 * alone gives `89-/㎡`.
 */
function areaOf({ houseArea, houseAreaMin, houseAreaMax }: ChosenHouse) {
  return measured(houseArea, '㎡') ?? `${knownAmount(houseAreaMin) ?? '/'}-${knownAmount(houseAreaMax) ?? '/'}㎡`;
}

/** "89-144㎡ | 2/3室 | 精装" */
export function houseFacts(house: ChosenHouse): string {
  const rooms = roomDigits(house);
  return [areaOf(house), rooms ? `${rooms}室` : '—', house.decorateTypeName || '—'].join(' | ');
}

/** "苏州-工业园区-湖东-星湖街1号" */
export const housePlace = ({ cityCodeName, areaCodeName, businessCodeName, address }: ChosenHouse): string =>
  [cityCodeName || '/', areaCodeName || '/', businessCodeName || '/', ...(address ? [address] : [])].join('-');
