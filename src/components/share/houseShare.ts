/*
 * Builds the share payload of a new house or a community from its details. The kind selects the
 * page on the consumer site and the path in the mini program. Title and description use a price
 * that has been tidied up, while `facts` puts together a separate line for Douyin. Unknown values
 * are left out of the texts, separators included.
 */
import type { HouseDetail } from '@/api/record/house/houseDetail';
import type { Names } from '@/api/record/names';
import { measured } from '@/api/value/knownAmount';
import { toUri } from '@/api/value/toUri';
import { roomsOf } from '@/components/record/house/houseFacts';
import { consumerPage } from './consumerPage';
import type { SharePayload } from './SharePayload';

/**
 * `middlePath` leads to the page in the mini program, `page` is the part of the consumer site's
 * address.
 */
const kinds = {
  newHouse: { middlePath: 'newHouse/Detail', page: 'loupan' },
  community: { middlePath: 'community/detail', page: 'xiaoqu' },
};

/** What is shared of a house, made from its details and the names that came with them. */
export function houseShare(type: keyof typeof kinds, house: HouseDetail, names: Names): SharePayload {
  // These defaults replace undefined, but not null.
  const {
    cityCode = '',
    cityCodeName = '',
    residentialQuartersName = '',
    phonetic = '',
    propertyTypeName = '',
  } = house;
  const { middlePath, page } = kinds[type];
  // "31500.00" becomes "31500元/㎡". The empty text for an unknown price is falsy, which drops both
  // the title's last part and the 参考单价 phrase.
  const price = measured(house.averagePrice, '元/㎡') ?? '';
  const state = type === 'newHouse' ? (house.sellStatusName ?? '') : '';
  const city = names[cityCode]?.firstLetters;
  return {
    type,
    middlePath,
    phonetic,
    residentialQuarterNo: house.residentialQuarterNo,
    houseName: residentialQuartersName,
    cityName: cityCodeName,
    areaName: house.areaCodeName ?? '',
    businessName: house.businessCodeName ?? '',
    title: [cityCodeName, residentialQuartersName, ...(price ? [price] : [])].join('-'),
    description: `${residentialQuartersName} ${state}${propertyTypeName}${price && ` 参考单价 ${price}`} 项目地址${house.address ?? ''}`,
    douyindesc: facts(house),
    img: house.homePage ? toUri(house.homePage, 'common').uri : '',
    url: consumerPage(city, page, `p_${phonetic}`),
  };
}

/**
 * Joins what is known with spaces. Missing numbers turn into NaN or 0, both falsy, and the final
 * filter removes them together with empty texts. Areas 80 and 120 give "面积80-120", twice 90 gives
 * "面积90㎡", and rooms "2|3" give "2房/3房".
 */
function facts(house: HouseDetail): string {
  const { houseAreaMin: min, houseAreaMax: max, averagePrice, roomlayoutRoom } = house;
  return [
    house.businessCodeName,
    Number(min) && Number(max) && `面积${min}${Number(min) === Number(max) ? '㎡' : `-${max}`}`,
    `${house.decorateTypeName ?? ''}${house.propertyTypeName ?? ''}`,
    Number(averagePrice) && `均价${averagePrice}元/㎡`,
    roomsOf(roomlayoutRoom)
      .map((rooms) => `${rooms}房`)
      .join('/'),
  ]
    .filter(Boolean)
    .join(' ');
}
