/*
 * Checks what is shared of a single listing and of all listings of its community. One basic
 * listing is varied case by case, and the expectations cover texts, addresses, pictures and the
 * difference between selling and letting. `listingPage` is tested on its own for cities whose
 * letters are missing.
 */
import { layoutPhotos, realScenePhotos } from '@/api/record/house/albumMediaTypes';
import { listingPage, listingShare } from './listingShare';

// Leaves the employee id readable in brackets, so that the expected paths can show whose id was
// put in.
jest.mock('@/api/rsa', () => ({ rsaEncrypt: (text: string) => `(${text})` }));

/**
 * 310100 has a name but no letters, which the last test needs.
 */
const names = { 320500: { name: '苏州', firstLetters: 'sz' }, 310100: { name: '上海' } };
/**
 * An album arrives as JSON text, so the helper makes a text too. The group's id tells what kind of
 * photos it holds.
 */
const album = (id: string) => JSON.stringify([{ id, imageInfo: [{ uid: '1', src: 'scene' }] }]);
/**
 * Type 3 isn't the rent type, so this listing counts as one for sale unless a case overrides it.
 */
const listing = {
  secondHouseNo: 'SH1',
  transactionType: 3,
  cityCode: '320500',
  cityCodeName: '苏州',
  houseTitle: '湖滨三房',
  residentialQuartersName: '湖滨苑',
  homePage: 'cover',
  hbResidentialQuarterBean: { phonetic: 'hby', saleAveragePrice: 25_000, photoInfo: album(realScenePhotos) },
};
const share = (known: object, isAll = false) =>
  listingShare({ ...listing, ...known }, names, { employeeId: 'EP1', isAll });

// Status and use are missing in the first case, which leaves two spaces in its description. In the
// second the price is missing, and its dash and phrase go with it.
test.each([
  [
    { salePriceAvg: '25100.00', address: '星湖街' },
    '苏州-湖滨三房-25100元/㎡',
    '湖滨三房  参考单价 25100元/㎡ 项目地址星湖街',
  ],
  [{ houseStatusIdName: '有效', houseUseName: '住宅' }, '苏州-湖滨三房', '湖滨三房 有效住宅 项目地址'],
])('of a listing it tells only what is known: %j', (known, title, description) =>
  expect(share(known)).toMatchObject({ title, description, img: 'cover' }),
);

// "89.50" is shortened to 89.5, and an area of "0.00" counts as unknown.
test.each([
  [{ houseArea: '89.50', houseUseName: '住宅', room: 3, businessCodeName: '湖东' }, '湖东 面积89.5㎡ 住宅 3房'],
  [{ houseArea: '0.00', houseUseName: '住宅' }, '住宅'],
])('for Douyin it leaves out what is unknown: %j', (known, douyindesc) =>
  expect(share(known)).toMatchObject({ douyindesc }),
);

// The transaction type may be a number or a text, as '2' shows. Without a city code the address
// falls back to `su`. Sharing the whole community leads to a list found by the community's
// `phonetic` instead of to the listing's own page.
test.each([
  [{}, false, '/sz/ershoufang/p_SH1', 'subPackages/ershoufang/Detail/index?id=SH1&eid=(EP1)'],
  [{ transactionType: '2' }, false, '/sz/zufang/p_SH1', 'subPackages/zufang/Detail/index?id=SH1&eid=(EP1)'],
  [{ cityCode: undefined }, true, '/su/ershoufang/rdhby', 'subPackages/ershoufang/list/index?rd=hby&eid=(EP1)'],
])('%j, all of the community: %s', (known, isAll, url, path) =>
  expect(share(known, isAll)).toMatchObject({ url, path }),
);

test('what is only to let is offered for rent, without the price that it was for sale at', () => {
  const toLet = { transactionType: 2, salePriceAvg: 25_100, areaCodeName: '工业园区' };
  // Both forms are searched as JSON so that no field escapes. The community's average of 25000
  // must stay out as well, not just the listing's own old price.
  for (const isAll of [false, true]) expect(JSON.stringify(share(toLet, isAll))).not.toMatch(/二手房|买房|元\/㎡/);
  expect(share(toLet)).toMatchObject({
    douyinTitle: '苏州湖滨苑租房',
    douyinTags: ['湖滨苑', '湖滨苑租房', '工业园区湖滨苑租房'],
  });
});

test('all listings of a community come with its price and its own picture, where there is one', () => {
  expect(share({}, true)).toMatchObject({ title: '苏州-湖滨苑 在售二手房；均价25000元/㎡', img: 'scene' });
  // Layout photos aren't scenes of the community, so the listing's cover is used. With no average
  // known, the title ends after the semicolon.
  const unknown = { hbResidentialQuarterBean: { photoInfo: album(layoutPhotos) } };
  expect(share(unknown, true)).toMatchObject({ title: '苏州-湖滨苑 在售二手房；', img: 'cover' });
});

test('a listing in a city without letters has no page', () => {
  expect(listingPage(listing, names)).toBe('/sz/ershoufang/p_SH1');
  // This city is among the names but has no letters, so there is no address. The `su` fallback is
  // for cities that aren't among the names at all.
  expect(listingPage({ ...listing, cityCode: '310100' }, names)).toBeUndefined();
});
