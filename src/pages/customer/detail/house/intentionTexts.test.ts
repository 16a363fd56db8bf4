/*
 * Checks how `intentionFacts` joins the known facts of a house into one line, and what it falls
 * back to.
 */
import type { IntentionHouse } from '@/api/record/customer/intention';
import { intentionFacts } from './intentionTexts';

// With a minimum of 90 but no maximum, the range is dropped and the single area 88 is used for
// both ends.
test.each<[Partial<IntentionHouse>, string]>([
  [{ areaCodeName: '姑苏区' }, '姑苏区'],
  [{ areaCodeName: '姑苏区', houseObj: { areaCodeName: '工业园区', businessCodeName: '湖东' } }, '工业园区-湖东'],
  [{ houseObj: { houseAreaMin: 90, houseAreaMax: 90, roomlayoutRoom: '2|3' } }, '90㎡ | 2/3室'],
  [{ houseObj: { houseAreaMin: 90, houseAreaMax: 120, decorateTypeName: '精装' } }, '90-120㎡ | 精装'],
  [{ houseObj: { houseAreaMin: 90, houseArea: 88 } }, '88㎡'],
  [{}, '—'],
])('%j reads %s', (house, text) => {
  expect(intentionFacts(house)).toBe(text);
});
