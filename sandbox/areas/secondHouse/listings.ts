/*
 * Makes up the start listings of a firm, estate by estate, and keeps them as the list that
 * searches, details and edits share. Each flat has a random source seeded with the places of its
 * estate and itself, so the same order of estates and draws gives the same flats. One flat is the
 * example: it skips many of the draws and gets fixed facts that the tests and other areas can rely
 * on. The rest of a listing's facts come later, from detailed.
 */
import { platformCompanyId } from '@/api/appConfig';
import { type SecondHouseRecord, validStatus } from '@/api/record/secondHouse/secondHouse';
import type { SecondHouseDetail } from '@/api/record/secondHouse/secondHouseDetail';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { buildings } from '../community/buildings';
import { type Estate, communities as estates, exampleFlat, flatNo, flats } from '../house/estates';
import { suzhou, wuxi } from '../organization/companies';
import { entryOf } from '../setting/dictionary';
import { roomsOf } from './rooms';

type Told = SecondHouseRecord & SecondHouseDetail;

/** A listing as the sandbox keeps it; the fields that only its own page shows are added by `detailed`. */
export interface Listing extends Told {
  companyId: string;
  residentialQuarterNo: string;
  transactionType: number;
  /**
   * Unit, floor and room number are missing until the room is known, and are numbers because
   * existRoomKey compares them strictly.
   */
  unitNumber?: number;
  floorNum?: number;
  roomNumber?: number;
  /** By how much the price has changed last; below zero, it has come down. */
  salePriceSumChange: number;
  /**
   * Counted like rentPriceSum, so rent minus this gives the rent before.
   */
  rentPriceSumChange: number;
  callNum: number;
  callSuccessNum: number;
  entrustDate: string;
  createTime: string;
  updateTime: string;
}

/**
 * Estates in other cities go to the platform's own company.
 */
const companyByCity: Record<string, string> = { 320500: suzhou, 320200: wuxi };
/** The titles of the flats that customers ask for, by number. */
const wanted = new Map(flats.map(({ houseNo, name }) => [houseNo, name]));

export const listings = records((firm) => {
  return estates.flatMap((estate, i) => {
    const own = buildings(firm).filter((one) => one.residentialQuarterNo === estate.residentialQuarterNo);
    // One taker for the whole estate remembers the rooms given out, so no two of its listings get
    // the same home.
    const takeRoom = roomsOf(own);
    const count = estate.cityCode === '320500' ? 12 : 5;
    return Array.from({ length: count }, (_, flat) => listing(estate, i, flat, takeRoom, firm));
  });
});

function listing(estate: Estate, i: number, flat: number, takeRoom: ReturnType<typeof roomsOf>, firm: Firm): Listing {
  const start = firm.openedAt;
  const random = randomBy(`listing ${i} ${flat}`);
  const id = (pid: string) => entryOf(firm, pid, random);
  const { cityCode, areaCode, businessCode, address, residentialQuarterNo, name } = estate;
  const secondHouseNo = flatNo(estate, flat);
  const isExample = secondHouseNo === exampleFlat;
  // The first one is the flat that customers ask for.
  const room = flat ? 1 + Math.floor(random() * 4) : 3;
  // Three rooms give 105 to 134 square metres. The estate's first flat has at least 85, or the
  // estate's smallest area if that is larger.
  const houseArea = flat ? 30 + room * 25 + Math.floor(random() * 30) : Math.max(85, estate.houseAreaMin);
  // Squaring the draw crowds the dates towards the present: 0.5 gives about 150 days ago, not 300.
  // The example was entrusted about half an hour before the firm opened.
  const entrusted = start - (isExample ? 0.02 : 0.05 + random() ** 2 * 600) * day;
  // The example is much older than its entrustment, which leaves time for a price history.
  const created = isExample ? start - 200 * day : entrusted;
  // About a third of the others draw their status from the dictionary.
  const status = isExample || random() < 0.7 ? validStatus : id('KV601784785605492736846');
  // The id stays unique as long as an estate has at most 20 flats: estate 2, flat 3 gives 400043.
  // A valid listing must have a room, so only others may go without, and they get just a height.
  // With pictures, photoNum starts at 2 to cover both cover and layout. updateTime is held at or
  // above the entrustment, which matters for the example, created long before it.
  return {
    id: String(400_000 + i * 20 + flat),
    secondHouseNo,
    companyId: companyByCity[cityCode] ?? platformCompanyId,
    cityCode,
    areaCode,
    businessCode,
    address,
    residentialQuarterNo,
    residentialQuartersName: name,
    houseTitle: wanted.get(secondHouseNo) ?? title(name, room, random),
    ownerTitle:
      isExample || (flat && random() < 0.15)
        ? '业主置换急售，价格可以当面谈，家具家电全部赠送，随时可以看房'
        : undefined,
    ...((isExample || random() < 0.85) && {
      homePage: `oss://room/${i}-${flat}.webp`,
      roomLayoutOne: isExample || random() < 0.7 ? `oss://plan/${i}-${flat}.webp` : undefined,
      photoNum: 2 + Math.floor(random() * 20),
    }),
    houseStatusId: status,
    ...(status === validStatus || random() < 0.5
      ? takeRoom(random, isExample ? 'A-1座' : undefined)
      : { floorTotal: 18 }),
    room,
    roomlayout: `${room}-${room > 2 ? 2 : 1}-${room > 2 ? 2 : 1}`,
    houseArea,
    ...pricesOf(estate.averagePrice, houseArea, isExample, random),
    houseUse: id('KV602182922073538560852'),
    decorateType: random() < 0.85 ? id('KV602186993778032640937') : undefined,
    buyTimeKv: random() < 0.3 ? id('KV646410103032905728531') : undefined,
    buyTime: random() < 0.7 ? timeText(start - random() * 3000 * day).replace(/ .*/, ' 00:00:00') : undefined,
    contactsJson: isExample || random() < 0.75 ? '[{"name":"业主"}]' : undefined,
    ...flags(isExample, random),
    ...calls(random),
    entrustDate: timeText(entrusted),
    createTime: timeText(created),
    updateTime: timeText(Math.max(entrusted, start - random() * (start - created))),
  };
}

function title(name: string, room: number, random: () => number): string {
  // The empty first entry makes the index equal the number of rooms.
  const rooms = ['', '一房', '两房', '三房', '四房'][room] ?? '';
  return [name, pick(['采光好', '南北通透', '拎包入住', '视野开阔', '近地铁'], random) + rooms, '随时看房'].join(' ');
}

function pricesOf(average: number, area: number, isExample: boolean, random: () => number) {
  // Of eight equal chances, five are for sale, two to let and one both.
  const transactionType = isExample ? 3 : pick([1, 1, 1, 1, 1, 2, 2, 3], random);
  // Within 15% of the estate's average price per square metre.
  const unit = Math.round(average * (0.85 + random() * 0.3));
  // A month's rent is a 600th of the full price, rounded to hundreds: 100 square metres at 30,000
  // give 5,000, beside a salePriceSum of 300, counted in ten thousands.
  const rent = Math.round((area * unit) / 60_000) * 100;
  const dropped = isExample || random() < 0.2;
  const forSale = transactionType !== 2 && {
    salePriceSum: Math.round((unit * area) / 10_000),
    salePriceAvg: unit,
  };
  const toLet = transactionType !== 1 && { rentPriceSum: rent, rentPriceAvg: Math.round((rent / area) * 100) / 100 };
  // Only a price that exists can have dropped, by up to 40 for a sale and up to 800, in hundreds,
  // for a rent.
  return {
    transactionType,
    ...forSale,
    ...toLet,
    salePriceSumChange: forSale && dropped ? -Math.ceil(random() * 40) : 0,
    rentPriceSumChange: toLet && dropped ? -Math.ceil(random() * 8) * 100 : 0,
  };
}

const flags = (isExample: boolean, random: () => number) => ({
  payLessFlag: Number(random() < 0.1),
  keyFlag: Number(isExample || random() < 0.4),
  saleDirectFlag: Number(random() < 0.15) as 0 | 1,
  verifyFlag: Number(random() < 0.5),
});

/**
 * About three in ten had no call. The draw is below 1, so the successful calls can't outnumber the
 * calls.
 */
function calls(random: () => number) {
  const callNum = random() < 0.3 ? 0 : 1 + Math.floor(random() * 10);
  return { callNum, callSuccessNum: Math.round(callNum * random()) };
}

/** Lists leave out the JSON texts of a record. */
export function listed(listing: Listing): Listing {
  // The rest pattern makes a new object, so the stored listing keeps its texts. contactsJson stays
  // in the row, as lists show it.
  const { photoInfo, videoInfo, saleJson, rentJson, parkJson, keyJson, reviewJson, ownerRecommendJson, ...row } =
    listing;
  return row;
}
