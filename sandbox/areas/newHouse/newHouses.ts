import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { type Estate, projects } from '../house/estates';
import { entryOf } from '../setting/dictionary';

/** A project with what lists are searched by and detail pages tell. */
export interface NewHouse extends NewHouseRecord {
  residentialQuarterNo: string;
  roomlayoutRoom: string;
  longitude: number;
  latitude: number;
  phonetic: string;
  /** For a whole flat, in units of ten thousand yuan. */
  referencePrice?: number;
  sellStatus?: string;
  ownPromotionStatus?: string;
  propertyType?: string;
  decorateType?: string;
  customerTag?: string;
  deliveryTime?: string;
  dynamicTime?: string;
  createTime: string;
  updateTime: string;
}

const signed = 'KV603955092076363776490';

export const newHouses = records((firm) => projects.map((project, i) => newHouse(project, i, firm.openedAt, firm)));

function newHouse({ houseNo, name, averagePrice, ...estate }: Estate, i: number, start: number, firm: Firm): NewHouse {
  const random = randomBy(`project ${i}`);
  const id = (pid: string) => entryOf(firm, pid, random);
  const agreed = id('KV603954540848349184405');
  const price = random() < 0.9 ? Math.round(averagePrice * 1.1) : undefined;
  const created = start - (20 + random() * 500) * day;
  return {
    id: String(300_000 + i),
    newHouseNo: houseNo,
    ...estate,
    residentialQuartersName: name,
    alias: random() < 0.5 ? `${name.slice(0, 2)}名邸|${name.slice(0, 2)}国际社区` : undefined,
    phonetic: `loupan${i + 1}`,
    averagePrice: price,
    referencePrice: price && Math.round((price * estate.houseAreaMin) / 10_000),
    sellStatus: id('KV622438962673221632783'),
    ownPromotionStatus: random() < 0.3 && agreed !== signed ? `${agreed}|${signed}` : agreed,
    propertyType: id('KV602182922073538560852'),
    decorateType: id('KV602186993778032640937'),
    customerTag: random() < 0.7 ? id('KV649273244750184448686') : undefined,
    commission: random() < 0.75 ? pick([11_470, 15_000, 20_000, 24_358, 38_000, 60_000], random) : undefined,
    isTop: i === 53 ? 1 : 0,
    perfectPoint: Math.floor(random() * 10_000) / 100,
    deliveryTime: timeText(start + (random() * 900 - 250) * day),
    dynamicTime: random() < 0.6 ? timeText(start - random() * 60 * day) : undefined,
    createTime: timeText(created),
    updateTime: timeText(start - random() ** 2 * (start - created)),
  };
}
