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

/** The city's letters in addresses; a city that the dictionary lacks is Suzhou. */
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
  /** All listings of the community, in the place of this one. */
  isAll?: boolean;
}

/** What is shared of a listing, or of all listings of its community, made from its details and their names. */
export function listingShare(listing: SecondHouseDetail, names: Names, { employeeId, isAll }: Sender): SharePayload {
  const { secondHouseNo = '', cityCodeName: city = '', areaCodeName: area = '', businessCodeName = '' } = listing;
  const { residentialQuartersName: community = '', hbResidentialQuarterBean } = listing;
  const houseName = listingName(listing);
  const kind = kindOf(listing);
  const price = measured(listing.salePriceAvg, '元/㎡') ?? '';
  const inCommunity = area && `${area}${community}在售二手房`;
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
    douyinTitle: `${city}${community}在售二手房`,
    douyindesc: [businessCodeName, size && `面积${size}`, houseUseName, room && `${room}房`].filter(Boolean).join(' '),
    douyinTags: [
      '此房户型比较好得房率高，家具家电全都留，很诚意卖的买房带你看房产',
      community,
      `${community}买卖二手房`,
      ...(inCommunity ? [inCommunity] : []),
    ],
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
    title: `${city}-${community} 在售二手房；${average ? `均价${average}元/㎡` : ''}`,
    douyinTags: [
      community,
      `${community}买卖二手房`,
      ...(inCommunity ? [inCommunity] : []),
      ...(city ? [`${city}${community}小区,二手房信息`] : []),
      `${community}小区环境实景视频`,
    ],
    img: scene ? toUri(scene.src, 'common').uri : one.img,
    path: withEid(`subPackages/${kind}/list/index?rd=${phonetic}`, employeeId),
    url: consumerPage(cityOf(listing, names), kind, `rd${phonetic}`),
  };
}
