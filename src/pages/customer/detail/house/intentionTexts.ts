import type { IntentionHouse } from '@/api/record/customer/intention';
import { knownAmount } from '@/api/value/knownAmount';
import { sizeFacts } from '@/components/record/house/houseFacts';

/** The name of the house; undefined if the backend no longer knows it. */
export const knownName = ({ houseObj, houseName }: IntentionHouse) => houseObj?.residentialQuartersName || houseName;
export const intentionName = (house: IntentionHouse) => knownName(house) || '—';

/** Place, size, rooms and decoration in one line, as far as they are known. */
export function intentionFacts({ houseObj = {}, ...intention }: Partial<IntentionHouse>): string {
  const { houseArea, houseAreaMin, houseAreaMax, decorateTypeName } = houseObj;
  const area = houseObj.areaCodeName || intention.areaCodeName;
  const business = houseObj.businessCodeName || intention.businessCodeName;
  const size =
    houseAreaMin && houseAreaMax ? houseObj : { ...houseObj, houseAreaMin: houseArea, houseAreaMax: houseArea };
  const place = [area, business].filter(Boolean).join('-');
  return [place, ...sizeFacts(size), decorateTypeName].filter(Boolean).join(' | ') || '—';
}

/** The price of the whole home if known, else of a square metre, with its unit. */
export function intentionPrice({ houseObj }: Pick<IntentionHouse, 'houseObj'>): [price: number | string, unit: string] {
  const total = knownAmount(houseObj?.salePriceSum);
  return total ? [total, '万元/套'] : [knownAmount(houseObj?.averagePrice) ?? '—', '元/㎡'];
}
