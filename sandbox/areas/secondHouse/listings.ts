import { platformCompanyId } from '@/api/appConfig';
import type { SecondHouseRecord } from '@/api/record/secondHouse/secondHouse';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { type Building, buildings } from '../community/buildings';
import { type Estate, communities as estates, flatNo } from '../house/estates';
import { suzhou, wuxi } from '../organization/companies';
import { entryOf } from '../setting/dictionary';

/** A listing with what lists are searched by. */
export interface Listing extends SecondHouseRecord {
  companyId: string;
  residentialQuarterNo: string;
  transactionType: number;
  houseStatusId?: string;
  decorateType?: string;
  houseUse?: string;
  buyTimeKv?: string;
  buildingName?: string;
  floorNum?: number;
  roomNumber?: number;
  room: number;
  /** Since the price was last told: below zero it has come down. */
  salePriceSumChange: number;
  rentPriceSumChange: number;
  callNum: number;
  callSuccessNum: number;
  entrustDate: string;
  createTime: string;
  updateTime: string;
}

const valid = 'KV601784793218154496954';
const keeper: Record<string, string> = { 320500: suzhou, 320200: wuxi };

export const listings = records((firm) => {
  return estates.flatMap((estate, i) => {
    const own = buildings(firm).filter((one) => one.residentialQuarterNo === estate.residentialQuarterNo);
    const count = estate.cityCode === '320500' ? 12 : 5;
    return Array.from({ length: count }, (_, flat) => listing(estate, i, flat, own, firm));
  });
});

function listing(estate: Estate, i: number, flat: number, own: Building[], firm: Firm): Listing {
  const start = firm.openedAt;
  const random = randomBy(`listing ${i} ${flat}`);
  const id = (pid: string) => entryOf(firm, pid, random);
  const { cityCode, areaCode, businessCode, address, residentialQuarterNo, name } = estate;
  // The first one is the flat that customers ask for.
  const room = flat ? 1 + Math.floor(random() * 4) : 3;
  const houseArea = flat ? 30 + room * 25 + Math.floor(random() * 30) : Math.max(85, estate.houseAreaMin);
  const entrusted = start - random() ** 2 * 600 * day;
  const status = random() < 0.7 ? valid : id('KV601784785605492736846');
  return {
    id: String(400_000 + i * 20 + flat),
    secondHouseNo: flatNo(estate, flat),
    companyId: keeper[cityCode] ?? platformCompanyId,
    cityCode,
    areaCode,
    businessCode,
    address,
    residentialQuarterNo,
    residentialQuartersName: name,
    houseTitle: title(name, room, random),
    ownerTitle: random() < 0.15 ? '业主置换急售，价格可以当面谈，家具家电全部赠送，随时可以看房' : undefined,
    homePage: random() < 0.85 ? `oss://room/${i}-${flat}.webp` : undefined,
    roomLayoutOne: random() < 0.6 ? `oss://plan/${i}-${flat}.webp` : undefined,
    photoNum: random() < 0.85 ? 1 + Math.floor(random() * 20) : 0,
    houseStatusId: status,
    ...(status === valid || random() < 0.5 ? roomOf(own, random) : { floorTotal: 18 }),
    room,
    roomlayout: `${room}-${room > 2 ? 2 : 1}-${room > 2 ? 2 : 1}`,
    houseArea,
    ...pricesOf(estate.averagePrice, houseArea, random),
    houseUse: id('KV602182922073538560852'),
    decorateType: random() < 0.85 ? id('KV602186993778032640937') : undefined,
    buyTimeKv: random() < 0.3 ? id('KV646410103032905728531') : undefined,
    buyTime: random() < 0.7 ? timeText(start - random() * 3000 * day).replace(/ .*/, ' 00:00:00') : undefined,
    contactsJson: random() < 0.75 ? '[{"name":"业主"}]' : undefined,
    ...flags(random),
    ...calls(random),
    entrustDate: timeText(entrusted),
    createTime: timeText(entrusted),
    updateTime: timeText(start - random() * (start - entrusted)),
  };
}

function title(name: string, room: number, random: () => number): string {
  const rooms = ['', '一房', '两房', '三房', '四房'][room] ?? '';
  return [name, pick(['采光好', '南北通透', '拎包入住', '视野开阔', '近地铁'], random) + rooms, '随时看房'].join(' ');
}

/** A flat in one of the community's buildings; its place is counted through the whole floor. */
function roomOf(buildings: Building[], random: () => number): Partial<Listing> {
  const building = pick(buildings, random);
  const floorTotal = Number(building?.floorTotal ?? 18);
  const floorNum = 1 + Math.floor(random() * floorTotal);
  const third = Math.ceil((floorNum / floorTotal) * 3) - 1;
  return {
    buildingNo: building?.buildingNo,
    buildingName: building?.buildingName.replace(/^0+/, ''),
    floorNum,
    floorTotal,
    floorDescribe: random() < 0.85 ? ['低楼层', '中楼层', '高楼层'][third] : undefined,
    roomNumber: 1 + Math.floor(random() * Number(building?.unitNum ?? 1) * Number(building?.floorNum ?? 4)),
  };
}

function pricesOf(average: number, area: number, random: () => number) {
  const transactionType = pick([1, 1, 1, 1, 1, 2, 2, 3], random);
  const unit = Math.round(average * (0.85 + random() * 0.3));
  const rent = Math.round((area * unit) / 60_000) * 100;
  const dropped = random() < 0.2;
  const forSale = transactionType !== 2 && {
    salePriceSum: Math.round((unit * area) / 10_000),
    salePriceAvg: unit,
  };
  const toLet = transactionType !== 1 && { rentPriceSum: rent, rentPriceAvg: Math.round((rent / area) * 100) / 100 };
  return {
    transactionType,
    ...forSale,
    ...toLet,
    salePriceSumChange: forSale && dropped ? -Math.ceil(random() * 40) : 0,
    rentPriceSumChange: toLet && dropped ? -Math.ceil(random() * 8) * 100 : 0,
  };
}

const flags = (random: () => number) => ({
  payLessFlag: Number(random() < 0.1),
  keyFlag: Number(random() < 0.4),
  saleDirectFlag: Number(random() < 0.15),
  verifyFlag: Number(random() < 0.5),
});

function calls(random: () => number) {
  const callNum = random() < 0.3 ? 0 : 1 + Math.floor(random() * 10);
  return { callNum, callSuccessNum: Math.round(callNum * random()) };
}
