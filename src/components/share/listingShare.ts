import type { AlbumGroup } from '@/api/record/house/album';
import { realScenePhotos } from '@/api/record/house/albumMediaTypes';
import type { Names } from '@/api/record/names';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import type { SecondHouseDetail } from '@/api/record/secondHouse/secondHouseDetail';
import { knownAmount, measured } from '@/api/value/knownAmount';
import { readList } from '@/api/value/readJson';
import { toUri } from '@/api/value/toUri';
import { listingName } from '@/components/record/secondHouse/listingTexts';
import { consumerPage } from './consumerPage';
import type { SharePayload } from './SharePayload';
import { withEid } from './shareLink';

const kindOf = ({ transactionType }: SecondHouseDetail) =>
  Number(transactionType) === transactionTypes.rent ? 'zufang' : 'ershoufang';

/** What Douyin's users look for: homes to buy, or to rent. */
const words = {
  ershoufang: {
    offer: '在售二手房',
    trade: '买卖二手房',
    field: '二手房',
    praise: ['此房户型比较好得房率高，家具家电全都留，很诚意卖的买房带你看房产'],
  },
  zufang: { offer: '租房', trade: '租房', field: '租房', praise: [] },
};

/** The city's abbreviation in web addresses; Suzhou's for a city that didn't come with the names. */
function cityOf({ cityCode = '' }: SecondHouseDetail, names: Names) {
  const city = names[cityCode];
  return city ? city.firstLetters : 'su';
}

/** What consumers see of a listing; nothing where its address isn't complete. */
export function listingPage(listing: SecondHouseDetail, names: Names): string | undefined {
  const city = cityOf(listing, names);
  return city && listing.secondHouseNo ? consumerPage(city, kindOf(listing), `p_${listing.secondHouseNo}`) : undefined;
}

interface Sender {
  employeeId?: string;
  /** All listings of the community, in place of this one. */
  isAll?: boolean;
}

/** What is shared of a listing, or of all listings of its community, made from its details and their names. */
export function listingShare(listing: SecondHouseDetail, names: Names, { employeeId, isAll }: Sender): SharePayload {
  const { secondHouseNo = '', cityCodeName: city = '', areaCodeName: area = '', businessCodeName = '' } = listing;
  const { residentialQuartersName: community = '', hbResidentialQuarterBean } = listing;
  const houseName = listingName(listing);
  const kind = kindOf(listing);
  const { offer, trade, field, praise } = words[kind];
  // A listing that is only to let now may still hold an old sale price.
  const isForSale = kind === 'ershoufang';
  const price = (isForSale && measured(listing.salePriceAvg, '元/㎡')) || '';
  const searched = [community, `${community}${trade}`, ...(area ? [`${area}${community}${offer}`] : [])];
  const { houseStatusIdName = '', houseUseName = '', room, address = '' } = listing;
  const size = measured(listing.houseArea, '㎡');
  const one: SharePayload = {
    type: 'secondHouse',
    middlePath: 'secondHouse/Detail',
    phonetic: secondHouseNo,
    secondHouseNo,
    houseName,
    cityName: city,
    areaName: area,
    businessName: businessCodeName,
    title: [`${city}-${houseName}`, ...(price ? [price] : [])].join('-'),
    description: `${houseName} ${houseStatusIdName}${houseUseName}${price && ` 参考单价 ${price}`} 项目地址${address}`,
    douyinTitle: `${city}${community}${offer}`,
    douyindesc: [businessCodeName, size && `面积${size}`, houseUseName, room && `${room}房`].filter(Boolean).join(' '),
    douyinTags: [...praise, ...searched],
    img: listing.homePage ? toUri(listing.homePage, 'common').uri : '',
    path: withEid(`subPackages/${kind}/Detail/index?id=${secondHouseNo}`, employeeId),
    url: consumerPage(cityOf(listing, names), kind, `p_${secondHouseNo}`),
  };
  if (!isAll) return one;

  const { phonetic = '', saleAveragePrice, averagePrice, photoInfo } = hbResidentialQuarterBean ?? {};
  const average = knownAmount(saleAveragePrice) ?? knownAmount(averagePrice);
  const scenes = readList<AlbumGroup>(photoInfo).find(({ id }) => id === realScenePhotos);
  const [scene] = scenes?.imageInfo ?? [];
  return {
    ...one,
    title: `${city}-${community} ${offer}；${isForSale && average ? `均价${average}元/㎡` : ''}`,
    douyinTags: [
      ...searched,
      ...(city ? [`${city}${community}小区,${field}信息`] : []),
      `${community}小区环境实景视频`,
    ],
    img: scene ? toUri(scene.src, 'common').uri : one.img,
    path: withEid(`subPackages/${kind}/list/index?rd=${phonetic}`, employeeId),
    url: consumerPage(cityOf(listing, names), kind, `rd${phonetic}`),
  };
}
