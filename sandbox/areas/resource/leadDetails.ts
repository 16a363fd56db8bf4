/*
 * Makes up the record behind a lead. leadDetail draws the fields that all kinds share, adds a
 * place from placeOf, and lets the entry in kinds for that kind add its own fields last. Chance
 * comes only from the random function in LeadStart, so the order of the draws is part of the
 * result: a draw that is added, dropped or moved shifts the values drawn after it.
 */
import type { LeadDetail } from '@/api/record/resource/lead';
import type { LeadKind } from '@/api/record/resource/leadKinds';
import { minute } from '../../durations';
import type { Firm } from '../../firm';
import { pick } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { phoneNumber } from '../customer/people';
import { type Estate, estates } from '../house/estates';
import { entryOf } from '../setting/dictionary';

/** What a lead's own record is made from. */
interface LeadStart {
  /** The number of the record. */
  number: string;
  name: string;
  /** When the platform found the lead. */
  time: number;
  cityCode: string;
  /**
   * Only records of calls carry it on.
   */
  employeeId?: string;
  random: () => number;
  firm: Firm;
}

/**
 * Mobile fills three of the nine places, so it comes up more often than the others.
 */
const sites = ['mobile', 'mobile', 'mobile', 'pc', 'wechat', 'douyin', 'baidu', 'swan', 'alipay'] as const;
const addresses = [
  '中国|江苏省|苏州市|电信',
  '中国|0|江苏省|苏州市|移动',
  '中国|0|安徽省|合肥市|联通',
  '0|0',
  undefined,
] as const;
/**
 * Readers have to cope with each form: without phoneInfo, without alias, cut off in the middle so
 * that JSON.parse throws, or missing.
 */
const phones = [
  '{"phoneInfo":{"brand":"HUAWEI Mate 60","platform":"android","version":"14"},"alias":"首页推荐位"}',
  '{"phoneInfo":{"brand":"iPhone","platform":"ios","version":"18.1"}}',
  '{"alias":"搜索结果页"}',
  '{"phoneInfo":{"bra',
  undefined,
] as const;

/** In which field the record of a kind has its number; that of a valuation has none. */
export const numberFields = {
  '1-1': 'callRecordNo',
  '1-2': 'calledRecordNo',
  '2-0': 'appointmentNo',
  '3-0': 'customerNo',
  '4-0': 'resourceNo',
  '5-0': 'joinNo',
  '6-0': 'shForSaleNo',
  '7-0': 'shSaleNo',
  '8-0': 'shForRentNo',
  '9-0': 'shRentNo',
  '10-0': undefined,
} as const satisfies Record<LeadKind, keyof LeadDetail | undefined>;

function call({ time, employeeId, random, firm }: LeadStart): LeadDetail {
  // About three in ten calls are not answered. The cube favours short ones: a draw of 0.5 gives 5
  // + 112 = 117 seconds. An answered call lasts at least 5, never 0, which is why the lines below
  // can test callTime for truth.
  const callTime = random() < 0.7 ? 5 + Math.floor(random() ** 3 * 900) : undefined;
  return {
    callNumber: phoneNumber(random),
    calledNumber: phoneNumber(random),
    number: `0512${String(Math.floor(random() * 1e8)).padStart(8, '0')}`,
    numberFlag: Number(random() < 0.2),
    callTime,
    callState: callTime ? '已接通' : '未接通',
    startTime: timeText(time),
    endTime: callTime ? timeText(time + callTime * 1000) : undefined,
    employeeId,
    sourceId: pick(['房源', '客源', '群呼'], random),
    markStatus: entryOf(firm, 'KV601799023673737216346', random),
    remarks: random() < 0.2 ? '客户想先了解一下周边学校，周末再联系' : undefined,
  };
}

function flat({ random, firm }: LeadStart): LeadDetail {
  const houseArea = 60 + Math.floor(random() * 90);
  // Two to four for each unit of area: an area of 100 and a draw of 0.5 give 300, and a
  // salePriceSum of 295.
  const price = Math.round(houseArea * (2 + random() * 2));
  return {
    buildingName: String(1 + Math.floor(random() * 30)),
    ...(random() < 0.8 && { unitNumber: '2-', roomNumber: '1502' }),
    houseArea,
    roomlayout: pick(['2-1-1', '3-2-1', '3-2-2'], random),
    orientation: entryOf(firm, 'KV601780669110026240960', random),
    ...(random() < 0.8 && { saleFloorPriceSum: price, salePriceSum: price - 5 }),
  };
}

/** The rent for a month, in the same unit as a sale price: ten thousand yuan. */
function flatToLet(start: LeadStart): LeadDetail {
  // Gives 0.2 to 0.79, which is 2,000 to 7,900 yuan. It replaces both prices of flat, and fills
  // them in where flat left them out.
  const saleFloorPriceSum = (20 + Math.floor(start.random() * 60)) / 100;
  return { ...flat(start), saleFloorPriceSum, salePriceSum: saleFloorPriceSum };
}

/** What only the records of a kind have. */
const kinds: Record<LeadKind, (start: LeadStart) => LeadDetail> = {
  '1-1': call,
  '1-2': (start) => ({ ...call(start), extensionNumber: start.random() < 0.6 ? '8021' : undefined }),
  '2-0': ({ time, name, random }) => ({
    customerName: random() < 0.8 ? name : undefined,
    appointmentTime: random() < 0.9 ? timeText(time) : undefined,
    appointmentType: pick([1, 2, 5, 9, 15, 20, 42, 47], random),
    question: random() < 0.2 ? '现在还有余房吗？' : undefined,
  }),
  '3-0': ({ time, random }) => ({ loginLastTime: random() < 0.8 ? timeText(time) : undefined }),
  '4-0': ({ time, random }) => ({
    accessTime: timeText(time),
    trueFlag: Number(random() < 0.5),
    operFlag: pick([undefined, 1, 2, 3], random),
    promotionFlag: pick([undefined, 1, 2, 3, 4], random),
    footmarkFlag: Number(random() < 0.7),
    footmarkCount: 1 + Math.floor(random() * 6),
  }),
  '5-0': ({ name, random }) => ({ name, joinType: pick([1, 3, 7, 9, 11, 12], random) }),
  '6-0': flat,
  '7-0': flat,
  '8-0': flatToLet,
  '9-0': flatToLet,
  '10-0': () => ({}),
};

/**
 * Leads of these kinds own a flat, so they skip the chance of having no house and choose only
 * among estates whose number begins with RD.
 */
const ofOwners: LeadKind[] = ['6-0', '8-0', '10-0'];

/** The record behind a new lead, which is about a house that the visitor has looked at or owns. */
export function leadDetail(kind: LeadKind, start: LeadStart): LeadDetail {
  const { number, time, cityCode, random } = start;
  const near = estates.filter((one) => one.cityCode === cityCode && ofKind(one, kind));
  // The draw stands first so that it happens for owners too; behind the test for owners it would
  // be skipped for them, and all later values would shift.
  const house = random() < 0.85 || ofOwners.includes(kind) ? pick(near, random) : undefined;
  // The number gets the field's first letter and an L: for '2-0', number 123 becomes appointmentNo
  // "AL123". A valuation has only the id.
  const field = numberFields[kind];
  // About four in ten leads of kind '4-0' lack coordinates even when their house is known.
  const isPlaced = kind !== '4-0' || random() < 0.6;
  return {
    id: number,
    ...(field && { [field]: `${field.slice(0, 1).toUpperCase()}L${number}` }),
    phone: phoneNumber(random),
    phoneLocation: pick(['江苏-苏州', '江苏-无锡', '上海', undefined], random),
    ...placeOf(house, cityCode, random),
    application: pick(sites, random),
    createTime: timeText(time),
    updateTime: timeText(time + minute / 60),
    url: random() < 0.8 ? '/partners/site/search' : undefined,
    domainAlias: random() < 0.7 ? 'Tesmora苏州站' : undefined,
    extend: pick(phones, random),
    ip: `${pick([49, 58, 114, 180, 222], random)}.18.${Math.floor(random() * 255)}.7`,
    ipAddress: pick(addresses, random),
    footmarkDuration: Math.ceil(random() ** 2 * 900),
    ...(house && isPlaced && { latitude: house.latitude, longitude: house.longitude }),
    ...kinds[kind](start),
  };
}

/** Owners tell of the community in which they have a flat. */
const ofKind = ({ houseNo }: Estate, kind: LeadKind) => !ofOwners.includes(kind) || houseNo.startsWith('RD');

/** Some records know only the community. */
function placeOf(house: Estate | undefined, cityCode: string, random: () => number): LeadDetail {
  if (!house) return { cityCode };
  const { houseNo, residentialQuarterNo, areaCode, businessCode, name } = house;
  // About one in ten leads on a community carries residentialQuarterNo in place of houseNo, never
  // both, so whoever reads the house has to fall back from one to the other, as transferCustomer
  // does.
  const about = random() < 0.1 && houseNo.startsWith('RD') ? { residentialQuarterNo } : { houseNo };
  return { ...about, cityCode, areaCode, businessCode, houseName: name };
}
