/*
 * Keeps each firm's projects and makes their start data from the list of estates. Random values
 * come from generators seeded with the project's position or number, and they depend on the order
 * of the draws. Other modules get the kept objects themselves through newHouses and newHouseOf and
 * change them in place. A project holds copies of facts about its community, so a change there has
 * to be passed on through followCommunity.
 */
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { type Community, keepers, unmeasured } from '../community/communities';
import { type Estate, exampleProject, projects, unmeasuredCommunity } from '../house/estates';
import { entryOf } from '../setting/dictionary';
import { newHouseParts } from './newHouseParts';

type Own = Omit<NewHouseDetail, keyof NewHouseRecord | 'hbResidentialQuarterBean' | 'isCollect'>;

/** A project as the sandbox keeps it, with the fields of its own page and those that lists are filtered by. */
export interface NewHouse extends NewHouseRecord, Own {
  /**
   * The link to the community, by which followCommunity finds the project.
   */
  residentialQuarterNo: string;
  roomlayoutRoom?: string;
  /**
   * In yuan per square metre. It can be missing, and then the start data has no reference price
   * either.
   */
  averagePrice?: number;
  /** For a whole flat, in units of ten thousand yuan. */
  referencePrice?: number;
  createTime: string;
  updateTime: string;
}

/** Days since a project's price was last changed. */
export const pricedAgo = (newHouseNo: string) => randomBy(`price ${newHouseNo}`)() * 25;

const signed = 'KV603955092076363776490';
const onSale = 'KV62243898881631846411';

export const newHouses = records((firm) => projects.map((project, i) => newHouse(project, i, firm.openedAt, firm)));

function newHouse({ houseNo, name, averagePrice, ...estate }: Estate, i: number, start: number, firm: Firm): NewHouse {
  const random = randomBy(`project ${i}`);
  const id = (pid: string) => entryOf(firm, pid, random);
  const isExample = houseNo === exampleProject;
  // Kept in a variable because it is used several times. About three projects in ten get the
  // signed status joined to it by a bar, unless this draw already is the signed one.
  const agreed = id('KV603954540848349184405');
  // A tenth above the estate's own average; about one project in ten gets no price. The estate's
  // figure was taken out of `estate` above, so the spread below cannot bring it back.
  const price = random() < 0.9 ? Math.round(averagePrice * 1.1) : undefined;
  // Between 20 and 520 days before the start.
  const created = start - (20 + random() * 500) * day;
  // Later entries win, so `unmeasured` overrides what the estate says. A price of 22,000 and a
  // smallest flat of 89 square metres give a reference price of 195.8. Squaring the draw pulls the
  // update time towards the start: 0.5 goes back a quarter of the way to the creation, and no draw
  // goes beyond it.
  const made: NewHouse = {
    id: String(300_000 + i),
    newHouseNo: houseNo,
    ...estate,
    ...(estate.residentialQuarterNo === unmeasuredCommunity && unmeasured),
    residentialQuartersName: name,
    alias: random() < 0.5 ? `${name.slice(0, 2)}名邸|${name.slice(0, 2)}国际社区` : undefined,
    phonetic: `loupan${i + 1}`,
    averagePrice: price,
    referencePrice: price && Math.round((price * estate.houseAreaMin) / 100) / 100,
    sellStatus: id('KV622438962673221632783'),
    ownPromotionStatus: random() < 0.3 && agreed !== signed ? `${agreed}|${signed}` : agreed,
    propertyType: id('KV602182922073538560852'),
    decorateType: id('KV602186993778032640937'),
    customerTag: random() < 0.7 ? id('KV649273244750184448686') : undefined,
    commission: random() < 0.75 ? pick([11_470, 15_000, 20_000, 24_358, 38_000, 60_000], random) : undefined,
    isTop: isExample ? 1 : 0,
    deliveryTime: `${timeText(start + (random() * 900 - 250) * day).slice(0, 10)} 00:00:00`,
    createTime: timeText(created),
    updateTime: timeText(start - random() ** 2 * (start - created)),
  };
  // A second generator, so that draws added for these further facts leave the values above as they
  // are.
  const further = randomBy(`project facts ${i}`);
  const staff = keepers(firm);
  // The example's fixed values come last and replace those drawn for it, among them the alias and
  // the commission.
  return {
    ...made,
    endAveragePrice: price ? timeText(start - pricedAgo(houseNo) * day) : undefined,
    extNo: further() < 0.6 ? String(1000 + i) : undefined,
    createId: pick(staff, further)?.employeeId,
    updateId: pick(staff, further)?.employeeId,
    ...newHouseParts(made, isExample, start, further),
    ...(isExample && {
      alias: '阳澄湖国际社区|唯亭名邸（备案名：湖悦雅筑）|新著二期',
      sellStatus: onSale,
      ownPromotionStatus: `${signed}|${agreed}`,
      customerTag: 'KV64927324475018444868601|KV64927324475018444868602|KV64927324475018444868607',
      extNo: '8053',
      commission: 24_358,
    }),
  };
}

/**
 * Returns the kept object, not a copy, so callers can change it directly; an unknown number ends
 * the call with a refusal.
 */
export function newHouseOf(firm: Firm, houseNo: string): NewHouse {
  const found = newHouses(firm).find((one) => one.newHouseNo === houseNo);
  if (!found) throw new Refusal(40040, '新房不存在');
  return found;
}

/** A project is where its community is and has the same homes. */
const shared = [
  'residentialQuartersName',
  'homePage',
  'cityCode',
  'areaCode',
  'businessCode',
  'address',
  'longitude',
  'latitude',
  'houseAreaMin',
  'houseAreaMax',
  'roomlayoutRoom',
] as const;

/**
 * Goes by whether a field is present, not by its value: a field sent as undefined is copied and
 * clears the project's own, while one that was not sent leaves it alone. From an address and some
 * field outside the list, the address alone is taken.
 */
export const sharedWith = (community: Partial<Community>): Partial<NewHouse> =>
  Object.fromEntries(shared.flatMap((field) => (field in community ? [[field, community[field]]] : [])));

/** Copies what has changed in a community to its project, if it has one. */
export function followCommunity(residentialQuarterNo: string, changed: Partial<Community>, firm: Firm) {
  // Takes the first match, so the code counts on at most one project in a community.
  const project = newHouses(firm).find((one) => one.residentialQuarterNo === residentialQuarterNo);
  if (project) Object.assign(project, sharedWith(changed));
}
