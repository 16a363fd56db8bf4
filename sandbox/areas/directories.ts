import type { NameRecord } from '../../src/api/record/names';
import type { Firm } from '../firm';
import { customerName } from './customerNames';
import { dictionaryName } from './dictionary';
import { houseName } from './houseNames';
import { placeName } from './places';
import { staffNames } from './staffNames';

/** Who knows the names behind identifiers; the first that answers holds. */
export const directories: ((id: string, firm: Firm) => NameRecord | undefined)[] = [
  staffNames,
  placeName,
  houseName,
  customerName,
  dictionaryName,
];
