import type { NameRecord } from '@/api/record/names';
import type { Firm } from '../firm';
import { placeName } from './app/places';
import { seatName } from './call/seats';
import { layoutName } from './community/roomLayouts';
import { customerName } from './customer/customerName';
import { houseName } from './house/houseName';
import { staffNames } from './organization/staffNames';
import { dictionaryName } from './setting/dictionary';

/** What finds the names behind identifiers; the first one that knows an identifier counts. */
export const directories: ((id: string, firm: Firm) => NameRecord | undefined)[] = [
  staffNames,
  placeName,
  houseName,
  layoutName,
  customerName,
  seatName,
  dictionaryName,
];
