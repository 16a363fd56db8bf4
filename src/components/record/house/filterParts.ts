import { among } from '@/components/filter/definitionParts';
import type { OptionId } from '@/components/filter/FilterDefinition';
import { joined } from '@/components/filter/filterQuery';

/** Yuan for a square metre. */
export const unitPrices = among(
  ['0|10000', '1万以下'],
  ['10000|15000', '1-1.5万'],
  ['15000|20000', '1.5-2万'],
  ['20000|30000', '2-3万'],
  ['30000|50000', '3-5万'],
  ['50000|999999999', '5万以上'],
);

/** A whole flat, in units of ten thousand yuan. */
export const totalPrices = among(
  ['0|100', '100万以下'],
  ['100|150', '100-150万'],
  ['150|200', '150-200万'],
  ['200|250', '200-250万'],
  ['250|500', '250-500万'],
  ['500|1000', '500-1000万'],
  ['1000|99999', '1000万以上'],
);

export const houseAreas = among(
  ['0|50', '50㎡以下'],
  ['50|70', '50-70㎡'],
  ['70|90', '70-90㎡'],
  ['90|110', '90-110㎡'],
  ['110|130', '110-130㎡'],
  ['130|150', '130-150㎡'],
  ['150|200', '150-200㎡'],
  ['200|99999', '200㎡以上'],
);

export const roomCounts = among(
  ['1', '一室'],
  ['2', '二室'],
  ['3', '三室'],
  ['4', '四室'],
  ['5', '五室'],
  ['6,7,8,9,10', '六室及以上'],
);

/** "*|*" asks for customers who were never called. All other ranges count the calls that got through. */
export const callsOf = (connected?: readonly OptionId[]) =>
  connected?.[0] === '*|*' ? { callNum: '*|0' } : { callSuccessNum: joined(connected) };
