/*
 * Makes up the page visits of a firm, both for customers whose record has a `finalTraceTime` and
 * for visitors without any customer record. For one visitor, `visits` settles the usual site, two
 * places and one identity, then steps back through some days and, within a day, from page to page.
 * All draws for a visitor come from one generator named after him, so their order matters: a draw
 * added or moved changes the values that follow it.
 */
import type { FootprintRecord } from '@/api/record/follow/footprint';
import { records } from '../../backend/records';
import { day, minute } from '../../durations';
import type { Firm } from '../../firm';
import { type Place, places } from '../../map/places';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { type Customer, customers } from '../customer/customers';
import { estates } from '../house/estates';
import { suzhou } from '../organization/companies';

/** A visit to one of the firm's sites. */
export interface Footprint extends FootprintRecord {
  companyId: string;
  createTime: string;
  updateTime: string;
}

const strangers = 60;
/**
 * Repeated entries add weight: `mobile` and `wechat` each fill two of the eleven slots.
 */
const sites = [
  'mobile',
  'mobile',
  'M',
  'pc',
  'wechat',
  'wechat',
  'douyin',
  'baidu',
  'swan',
  'alipay',
  'kuaishou',
] as const;
const words = [
  '地铁口 三房',
  '湖东 学区房',
  '园区 精装 120平',
  '首付 60 万',
  '双学区 靠近地铁 南北通透 带车位的三室两厅两卫',
];

/** What browsers and scanners send in the place of a page. */
const strangeUrls = [
  'javascript:alert(document.cookie)',
  'intent://scan/#Intent;scheme=zxing;end',
  'http://[',
  'tel:12345678901',
] as const;

/**
 * Customers without a `finalTraceTime` get no visits at all, while strangers are all put under one
 * company. Rows stay grouped by visitor and are not sorted by time overall.
 */
export const footprints = records((firm: Firm): Footprint[] => {
  const visitors = customers(firm).filter(({ finalTraceTime }) => finalTraceTime);
  return [
    ...visitors.flatMap((customer) => visits(customer.myCustomerNo, customer.companyId, customer)),
    ...Array.from({ length: strangers }, (_, i) => visits(`stranger ${i}`, suzhou)).flat(),
  ];
});

/** Some days of visits, the last one when the customer's record says so. */
function visits(visitor: string, companyId: string, customer?: Customer): Footprint[] {
  const random = randomBy(`footprints ${visitor}`);
  const usual = [...pickPlaces(random)];
  // The keys of the JSON object are the house numbers that the customer wants.
  const wanted = Object.keys(JSON.parse(customer?.intentionAddressJson ?? '{}'));
  const identity = identityOf(random);
  const site = pick(sites, random);
  const last = customer?.finalTraceTime ? new Date(customer.finalTraceTime).getTime() : Date.now() - random() * 3 * day;
  const made: Footprint[] = [];
  const days = 1 + Math.floor(random() * 4);
  for (let i = 0; i < days; i++) {
    // The first round subtracts nothing, so a customer's latest visit falls exactly on
    // `finalTraceTime`. With `i` at 2 and a factor of 2, the visit starts four days earlier, less
    // up to six more hours.
    let time = last - i * day * (1 + Math.floor(random() * 2)) - (i && random() * 6 * 60 * minute);
    const pages = 1 + Math.floor(random() * 5);
    for (let page = 0; page < pages; page++) {
      const isElsewhere = random() < 0.3;
      // Day and page take one digit each at the end of the id, so ids of one visitor differ: page
      // 2 of day 1 of `stranger 7` is `FPstranger712`.
      made.push({
        // Fields written after the spreads would make this six times slower.
        id: `FP${visitor.replace(/\W/g, '')}${i}${page}`,
        companyId,
        myCustomerNo: customer?.myCustomerNo,
        ...visit(time, random() < 0.8 ? site : pick(sites, random), wanted, random),
        ...position(usual[isElsewhere ? 1 : 0], random),
        ...identity,
      });
      time -= (1 + random() * 90) * minute;
    }
  }
  return made;
}

function visit(time: number, application: string, wanted: string[], random: () => number) {
  const createTime = timeText(time).replace(' ', 'T');
  // A wanted house comes first, then any estate. The url and `browseContent` below both depend on
  // whether a house was found.
  const houseNo = random() < 0.7 ? (pick(wanted, random) ?? anyHouse(random)) : undefined;
  return {
    createTime,
    updateTime: createTime,
    application,
    houseNo,
    url: random() < 0.06 ? pick(strangeUrls, random) : `/${houseNo ? `house/${houseNo}` : 'search'}`,
    browseContent: houseNo ? pick(['房源详情', '户型图', '周边配套'], random) : '搜索结果',
    browseDuration: random() < 0.9 ? Math.ceil(random() ** 2 * 300) : undefined,
    searchKeyword: random() < 0.3 ? pick(words, random) : undefined,
    extend: pick([undefined, '{"alias1":"首页推荐位"}', '{"alias1":"搜索结果页"}', '{}', '{"alias1'], random),
  };
}

/**
 * Cubing favours the front of the list: with 80 estates, a draw of 0.5 gives index 10.
 */
const anyHouse = (random: () => number) => estates[Math.floor(random() ** 3 * estates.length)]?.houseNo;

const pickPlaces = (random: () => number) => [0, 1].map(() => pick(places, random));

/** Not every visitor tells where he is. */
function position(place: Place | undefined, random: () => number) {
  // A hidden position comes in two shapes, fields left out or fields set to null, and readers must
  // cope with both.
  if (!place || random() < 0.15) return random() < 0.5 ? {} : { latitude: null, longitude: null, addressName: '未知' };
  const { latitude, longitude, district, address, name } = place;
  return { latitude, longitude, addressName: `江苏省苏州市${district}${address}${name}` };
}

function identityOf(random: () => number) {
  const coded = (prefix: string, chance: number) =>
    random() < chance ? `${prefix}${Math.floor(random() * 1e15).toString(36)}` : undefined;
  return {
    ip: `${pick([49, 58, 114, 180, 222], random)}.${Math.floor(random() * 255)}.${Math.floor(random() * 255)}.18`,
    ipAddress: pick(
      ['中国|江苏省|苏州市|电信', '中国|0|江苏省|苏州市|移动', '0|0|0|内网IP|0', '0|0', undefined],
      random,
    ),
    netType: pick(['wifi', '5g', '4g', undefined], random),
    employeeId: coded('U', 0.3),
    deviceCoding: coded('D', 0.9),
    phoneCoding: coded('P', 0.5),
    douyinUnionId: coded('dy_', 0.2),
    baiduUnionId: coded('bd_', 0.2),
    wxUnionId: coded('wx_', 0.4),
  };
}
