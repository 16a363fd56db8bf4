/*
 * Checks the texts and addresses that `houseShare` makes for new houses and communities. The cases
 * add a few known fields to one basic house and expect unknown ones to leave no trace such as a
 * zero or a stray dash.
 */
import { houseShare } from './houseShare';

const names = { 320500: { name: '苏州', firstLetters: 'sz' } };
const house = {
  cityCode: '320500',
  cityCodeName: '苏州',
  residentialQuartersName: '湖滨苑',
  businessCodeName: '湖东',
  propertyTypeName: '住宅',
  sellStatusName: '在售',
  phonetic: 'hby',
};

// The area shows as a range for 80 to 120, as one figure for 90 to 90, and not at all when the
// maximum is missing.
test.each([
  [
    { averagePrice: '31500.00', houseAreaMin: 80, houseAreaMax: 120, roomlayoutRoom: '2|3', address: '星湖街' },
    '苏州-湖滨苑-31500元/㎡',
    '湖滨苑 在售住宅 参考单价 31500元/㎡ 项目地址星湖街',
    '湖东 面积80-120 住宅 均价31500.00元/㎡ 2房/3房',
  ],
  [{ houseAreaMin: 90, houseAreaMax: 90 }, '苏州-湖滨苑', '湖滨苑 在售住宅 项目地址', '湖东 面积90㎡ 住宅'],
  [{ houseAreaMin: 90, decorateTypeName: '精装' }, '苏州-湖滨苑', '湖滨苑 在售住宅 项目地址', '湖东 精装住宅'],
])('tells only what is known of a new house: %j', (known, title, description, douyindesc) => {
  expect(houseShare('newHouse', { ...house, ...known }, names)).toMatchObject({ title, description, douyindesc });
});

test('links to the page of its kind, in its city where that is known', () => {
  expect(houseShare('newHouse', house, names).url).toBe('/sz/loupan/p_hby');
  // With no names given, the city's letters are unknown and the address goes without that part.
  const community = houseShare('community', house, {});
  expect(community.url).toBe('/xiaoqu/p_hby');
  // The sale status 在售 is left out, as it is told of new houses alone.
  expect(community.description).toBe('湖滨苑 住宅 项目地址');
});
