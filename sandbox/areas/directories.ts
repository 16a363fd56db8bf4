import type { NameRecord } from '../../src/api/record/names';
import type { Firm } from '../firm';
import { customerName } from './customer/customerName';
import { dictionaryName } from './dictionary';
import { houseName } from './house/houseName';
import { staffNames } from './organization/staffNames';
import { placeName } from './places';

/** Who knows the names behind identifiers; the first that answers holds. */
export const directories: ((id: string, firm: Firm) => NameRecord | undefined)[] = [
  staffNames,
  placeName,
  houseName,
  customerName,
  dictionaryName,
];
