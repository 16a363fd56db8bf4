/*
 * Checks how records of the three kinds become the poster's tags, figures and photos. The helpers
 * flatten a poster into short texts, so an expectation reads like the poster itself. Albums are
 * built as JSON text from the real category tables, which puts the lookup from label to key under
 * test as well.
 */
import { communityType, secondHouseType } from '@/api/record/house/albumMediaTypes';
import { ofCommunity, ofListing, ofNewHouse, type PosterHouse } from './posterHouse';

/**
 * A figure without a value leaves only its label, as `trim` removes the space after it.
 */
const figures = (house: PosterHouse) =>
  house.figures.map(({ label, value = '', unit = '' }) => `${label} ${value}${unit}`.trim()).join(', ');

/** An album with this many photos in each category: those of "主卧" are 主卧0, 主卧1 and so on. */
function album({ imageTypes }: Pick<typeof communityType, 'imageTypes'>, counts: Record<string, number>) {
  // A category that `counts` doesn't name gets an empty list of photos.
  const groups = imageTypes.map(({ key, label }) => ({
    id: key,
    imageInfo: Array.from({ length: counts[label] ?? 0 }, (_, i) => ({ src: label + i })),
  }));
  return JSON.stringify(groups);
}
/**
 * Sorted, because slots are filled in the order of the rules and not in that of their names.
 */
const slots = ({ photos }: PosterHouse) =>
  Object.entries(photos)
    .map(([slot, photo]) => `${slot} ${photo?.name} ${photo?.src}`)
    .sort();

test('a listing tells its rent only where it is to let, and what speaks for it', () => {
  const listing = { houseArea: 89, salePriceSum: 150, rentPriceSum: 4200, decorateTypeName: '精装' };
  const toLet = ofListing({ ...listing, transactionType: 2, keyFlag: 1, liftFlag: 1, floorDescribe: '高楼层' });
  expect(figures(toLet)).toBe('租金 4200元/月, 装修 精装, 建筑面积 89㎡');
  expect(toLet).toMatchObject({ offer: '房东直租', tags: ['有钥匙', '有电梯', '高楼层', '精装'] });

  // The type is a text here and a number above; whatever isn't a rental is shown with its sale
  // price.
  const both = ofListing({ ...listing, transactionType: '3', buyTimeKvName: '满五年' });
  expect(figures(both)).toBe('总价 150万, 装修 精装, 建筑面积 89㎡');
  expect(both).toMatchObject({ offer: '业主直卖', tags: ['精装', '满五年'] });
});

test('a new house takes from its community what it doesn’t tell itself', () => {
  const community = { decorateTypeName: '毛坯', photoInfo: album(communityType, { 户型图: 2 }) };
  const house = ofNewHouse({
    customerTagName: '地铁房、学区房',
    sellStatusName: '在售',
    averagePrice: 31_000,
    houseAreaMin: 89,
    hbResidentialQuarterBean: community,
  });
  // The lower bound of the area alone yields no range, so that figure stays empty.
  expect(figures(house)).toBe('均价(元) 31000, 装修 毛坯, 建筑面积(㎡), 类型');
  expect(house.tags).toEqual(['地铁房', '学区房', '在售']);
  expect(slots(house)).toEqual([
    '1-3 户型图 户型图0',
    '1-4 户型图 户型图1',
    '2-2 户型图 户型图0',
    '3-2 户型图 户型图0',
    '3-3 户型图 户型图1',
  ]);
  // The average sale price goes before the general average.
  expect(ofCommunity({ averagePrice: 20_000, saleAveragePrice: 21_000 }).figures[0]?.value).toBe(21_000);
});

test('the second photo of a room has a place of its own, which stays empty without one', () => {
  const photosWith = (counts: Record<string, number>) =>
    slots(ofListing({ photoInfo: album(secondHouseType, counts) }));
  // The label 卧室 differs from the album's category 主卧, from which the photo is taken.
  const first = ['1-3 卧室 主卧0', '2-2 卧室 主卧0', '3-3 卧室 主卧0'];
  expect(photosWith({ 主卧: 1 })).toEqual(first);
  expect(photosWith({ 主卧: 2 })).toEqual([...first, '3-6 卧室 主卧1']);
});
