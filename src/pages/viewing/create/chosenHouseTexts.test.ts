/*
 * Pins down the exact fact and place lines, including the marks that stand in for missing values.
 */
import { houseFacts, housePlace } from './chosenHouseTexts';

test('new houses and listings are told by what is known of them', () => {
  // Rooms come as `'2|3'`, as an array or within a layout such as `'3-2-1'`.
  const facts = [
    { houseAreaMin: 89, houseAreaMax: 144, roomlayoutRoom: '2|3', decorateTypeName: '精装' },
    { houseAreaMin: 89, roomlayoutRoom: [2, 3] },
    { houseArea: 102, roomlayout: '3-2-1', decorateTypeName: '毛坯' },
    {},
  ].map(houseFacts);
  expect(facts).toEqual(['89-144㎡ | 2/3室 | 精装', '89-/㎡ | 2/3室 | —', '102㎡ | 3室 | 毛坯', '/-/㎡ | — | —']);
  expect(housePlace({ cityCodeName: '苏州', areaCodeName: '吴中', address: '人民路1号' })).toBe(
    '苏州-吴中-/-人民路1号',
  );
});
