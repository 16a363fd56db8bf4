/*
 * Builds and keeps the advertising data of a firm: plans, units below them, and keywords and
 * creatives below the units. The starting data is made from the top down, because lower records
 * copy ids, companies and times from those above. Levels are linked by `planId` and `unitId`,
 * while `id` is a separate number. Operations elsewhere can use the exported helpers: `ownBy`
 * finds a company's records, `add` and `change` write them, and `remove` deletes downwards.
 */
import type { MarketingIdea } from '@/api/record/marketing/idea';
import type { MarketingKeyword } from '@/api/record/marketing/keyword';
import type { MarketingPlan } from '@/api/record/marketing/plan';
import type { MarketingUnit } from '@/api/record/marketing/unit';
import { Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { communities } from '../community/communities';
import { houseName } from '../house/houseName';
import { newHouses } from '../newHouse/newHouses';
import { suzhou, wuxi } from '../organization/companies';
import { listings } from '../secondHouse/listings';
import { accountsIn, websites } from '../setting/websites';
import { regionOf } from './regions';

interface Owned {
  id: string;
  companyId: string;
  createTime: string;
  updateTime: string;
}
/** Units and keywords are kept without the fields that they take from what is above them; the operations add these. */
export type Plan = Omit<MarketingPlan, 'adgroupCount' | 'keywordCount' | 'creativesCount'> & Owned;
/**
 * Drops the fields that a plan has too, then adds back those that a unit stores itself, among them
 * the `planId` that links it upwards.
 */
export type Unit = Omit<MarketingUnit, keyof Plan> & Owned & { planId: string; cityCode?: string; validStatus: number };
export type Keyword = Omit<MarketingKeyword, 'schedule' | 'adgroup'> & Owned & { unitId: string; keyword: string };
type Idea = MarketingIdea & Owned & { unitId: string };

export interface Campaigns {
  plans: Plan[];
  units: Unit[];
  keywords: Keyword[];
  ideas: Idea[];
  /** Deleted keywords: what they have cost stays on the bill. */
  deleted: (Keyword & { deleteTime: string })[];
}

/**
 * What a caller of `add` supplies; the four omitted fields are filled in there.
 */
type Own<Record> = Omit<Record, 'id' | 'companyId' | 'createTime' | 'updateTime'>;

/**
 * These markers serve twice: they end up in the names of plans, and `startPlan` reads the device
 * from them.
 */
const phone = '-M-';
const computer = '-PC-';
const suffixes = [`${phone}01`, `${computer}01`, `${phone}02`, '', `${phone}01-A`];
/**
 * Hours in which a plan rests, by day of the week. An undefined entry gives a plan without a
 * schedule.
 */
const pauses = [
  undefined,
  [1, 2, 3, 4, 5, 6, 7].map((weekDay) => ({ weekDay, startHour: 0, endHour: 7 })),
  undefined,
  [
    { weekDay: 1, startHour: 0, endHour: 9 },
    { weekDay: 1, startHour: 18, endHour: 24 },
    { weekDay: 7, startHour: 0, endHour: 24 },
  ],
];
/** In the order of the types of houses. */
const themes = ['新房', '小区', '二手房', '租房'];
/**
 * Seven places and four themes repeat as a pair only after 28 plans, so the 27 plans of the
 * largest company all get different pairs.
 */
const places = ['园区', '姑苏', '吴中', '相城', '湖东', '狮山', '吴江'];
const failure = JSON.stringify([{ code: 901_001, message: '推广账户余额不足' }]);

/**
 * A company that isn't listed here starts with two plans.
 */
const startPlans: Record<string, number> = { [suzhou]: 27, [wuxi]: 4 };

/** Plans of all firms with their units, keywords and creatives. */
export const campaigns = records((firm): Campaigns => {
  const kept: Campaigns = { plans: [], units: [], keywords: [], ideas: [], deleted: [] };
  const sites = websites(firm);
  const firms = [...new Set(sites.map(({ companyId }) => companyId))];
  for (const companyId of firms) {
    // Flattens the accounts of all the company's sites into pairs of domain and account, which its
    // plans then take in turn.
    const accounts = sites
      .filter((site) => site.companyId === companyId)
      .flatMap(({ domain, baiduAccount }) => accountsIn(baiduAccount).map((account) => ({ domain, account })));
    for (let i = 0; i < (startPlans[companyId] ?? 2); i++) startPlan(kept, companyId, i, accounts, firm);
  }
  return kept;
});

function startPlan(
  kept: Campaigns,
  companyId: string,
  i: number,
  accounts: Pick<Plan, 'domain' | 'account'>[],
  firm: Firm,
) {
  // Everything below a plan draws from this one sequence, so an added or moved draw changes the
  // values that follow.
  const random = randomBy(`plan ${companyId} ${i}`);
  // Higher numbers are older: plan 0 is made 1 to 6 days before the firm opened, plan 3 19 to 24
  // days before. The update falls between creation and opening.
  const created = firm.openedAt - (1 + i * 6 + random() * 5) * day;
  const times = {
    companyId,
    createTime: timeText(created),
    updateTime: timeText(firm.openedAt - random() * (firm.openedAt - created)),
  };
  // Ids count on from the plans of all companies so far, so this has to be read before the plan is
  // pushed.
  const id = String(7_100_000_000 + kept.plans.length);
  const kind = i % themes.length;
  const cityCode = companyId === wuxi ? '320200' : '320500';
  const suffix = suffixes[i % suffixes.length] ?? '';
  const isFailed = i === 4;
  // Plan 6 shows how the cycles combine: place 吴江, theme 二手房 and suffix `-PC-01` give the name
  // `S-吴江二手房-PC-01`, with `bidPrefer` 2 and `equipmentType` 1. Suffixes without the computer
  // marker give 1 and 2 instead.
  const plan: Plan = {
    ...times,
    id: String(810_000 + kept.plans.length),
    planId: id,
    campaignName: `S-${places[i % places.length]}${themes[kind]}${i % 9 === 8 ? '精选' : ''}${suffix}`,
    // Most plans run; the others show the remaining states.
    validStatus: isFailed ? 1 : ([0, 0, 2, 0, 1, 3, 0, 4, 0, 5, 0, 0][i % 12] ?? 0),
    errorLog: isFailed ? failure : undefined,
    isShare: i % 7 === 3 ? 1 : 0,
    bidPrefer: suffix.startsWith(computer) ? 2 : 1,
    equipmentType: suffix.startsWith(computer) ? 1 : 2,
    budget: pick([0, 100, 200, 500, 1200], random),
    regionTarget: [undefined, regionOf(cityCode), `${regionOf(cityCode)},2000`, '17435392,19062,19055'][
      i % 4
    ]?.toString(),
    schedule: pauses[i % pauses.length] && JSON.stringify(pauses[i % pauses.length]),
    negativeWords: i % 3 === 0 ? '租车,装修' : undefined,
    ...accounts[i % accounts.length],
  };
  kept.plans.push(plan);
  // One unit for each house. The types of houses count from 1, hence `kind + 1`.
  for (const [n, houseNo] of startHouses(kind, cityCode, random, firm).entries()) {
    const unit = startUnit(kept, plan, kind + 1, houseNo, random, firm);
    // Three to five words, the first of them empty, so the first keyword is the bare name of the
    // unit. For plan 1 and its second house, 3 + 2 gives all five.
    const words = ['', '房价', '户型', '怎么样', '最新消息'].slice(0, 3 + ((i + n) % 3));
    for (const [at, word] of words.entries()) startKeyword(kept, unit, `${unit.adgroupName}${word}`, at, random);
    // Houses at even positions get one creative, those at odd positions two.
    for (let at = 0; at <= n % 2; at++) startIdea(kept, plan, unit, at, random);
  }
}

function startHouses(kind: number, cityCode: string, random: () => number, firm: Firm): string[] {
  const here = <House extends { cityCode?: unknown }>(houses: House[]) =>
    houses.filter((house) => String(house.cityCode) === cityCode);
  // Functions, so that just the list for the asked kind is built. The first and third search
  // projects and listings; the second and fourth share the communities.
  const numbers = [
    () => here(newHouses(firm)).map(({ newHouseNo }) => newHouseNo),
    () => here(communities(firm)).map(({ residentialQuarterNo }) => residentialQuarterNo),
    () => here(listings(firm)).map(({ secondHouseNo }) => secondHouseNo),
    () => here(communities(firm)).map(({ residentialQuarterNo }) => residentialQuarterNo),
  ][kind]?.();
  // With 30 numbers the start falls between 0 and 21, and one to four neighbouring houses are
  // taken from there.
  const first = Math.floor(random() * ((numbers?.length ?? 0) - 8));
  return (numbers ?? []).slice(first, first + 1 + Math.floor(random() * 4));
}

const timesOf = ({ companyId, createTime, updateTime }: Owned) => ({ companyId, createTime, updateTime });

function startUnit(
  kept: Campaigns,
  plan: Plan,
  houseType: number,
  houseNo: string,
  random: () => number,
  firm: Firm,
): Unit {
  // The company and both times are the plan's. The ids come from the count before the push, and
  // the unit is returned so that keywords and creatives can refer to it.
  const unit: Unit = {
    ...timesOf(plan),
    id: String(820_000 + kept.units.length),
    unitId: String(7_200_000_000 + kept.units.length),
    planId: plan.planId,
    ...promoted(houseNo, houseType, firm),
    maxPrice: random() < 0.8 ? pick([0.66, 1.5, 2.62, 3.8], random) : undefined,
    adgroupAutoTargetingStatus: random() < 0.4,
    validStatus: pick([0, 0, 0, 2, 1, 3], random),
  };
  kept.units.push(unit);
  return unit;
}

/** What a unit tells of the house that it promotes. */
export function promoted(houseId: string, houseType: number, firm: Firm) {
  const house = houseName(houseId, firm);
  // Refused before a unit exists, so no unit is made for an unknown house. The type is stored as
  // given and isn't compared with the number.
  if (!house) throw new Refusal(40040, '推广的房源不存在');
  const codeOf = (field: 'cityCode' | 'areaCode' | 'businessCode') => house[field] as string | undefined;
  return {
    houseId,
    houseType,
    adgroupName: house.residentialQuartersName ?? house.name ?? houseId,
    cityCode: codeOf('cityCode'),
    areaCode: codeOf('areaCode'),
    businessCode: codeOf('businessCode'),
  };
}

const modes = [
  { matchType: 1, phraseType: 1 },
  { matchType: 2, phraseType: 3 },
  { matchType: 2, phraseType: 1 },
  // No mode that the client knows.
  { matchType: 1, phraseType: 3 },
];

/**
 * The status is drawn first because the error fields depend on it.
 */
function startKeyword(kept: Campaigns, unit: Unit, keyword: string, at: number, random: () => number) {
  const validStatus = pick([0, 0, 0, 0, 2, 1, 3], random);
  // The count is read before the push, so it is the new keyword's index. The fourth mode can come
  // up just where that index divides by 11: index 11 with `at` 0 gives 11 % 4 = 3, while index 12
  // with `at` 1 gives 13 % 3 = 1. The first keyword of a unit has no price of its own.
  kept.keywords.push({
    ...timesOf(unit),
    id: String(830_000 + kept.keywords.length),
    unitId: unit.unitId,
    keyword,
    price: at && random() < 0.6 ? pick([0.66, 1.2, 2.62, 5], random) : undefined,
    ...modes[(kept.keywords.length + at) % (kept.keywords.length % 11 ? 3 : 4)],
    quality: Math.floor(random() * 11),
    validStatus,
    status: pick([41, 41, 41, 40, 42, 43, 44, 45, 46, 47, 48, 49, 50, 58], random),
    ...(validStatus === 1 && { errorLog: failure, errorCount: pick([1, 5], random) }),
  });
}

function startIdea(kept: Campaigns, plan: Plan, unit: Unit, at: number, random: () => number) {
  const validStatus = pick([0, 0, 0, 2, 1, 3], random);
  const name = unit.adgroupName;
  // The first creative of a unit has three pictures, the second none, so both layouts occur. The
  // domain is taken from the plan because a unit doesn't store one.
  kept.ideas.push({
    ...timesOf(unit),
    id: String(840_000 + kept.ideas.length),
    unitId: unit.unitId,
    title: at ? `{${name}}最新房价_户型图_看房预约` : `{投放地域}{${name}}在售房源，官方咨询`,
    description1: `{${name}}实景图、户型图、周边配套一次看全，专业置业顾问陪同看房。`,
    description2: '每日更新房源，价格透明，预约看房免费接送。',
    showPhone: random() < 0.5,
    ...landingPages(plan.domain, unit.houseId),
    images: Array.from({ length: at ? 0 : 3 }, (_, n) => `oss://house/${n + 1}.webp`),
    validStatus,
    status: random() < 0.9 ? pick([51, 51, 51, 52, 53, 54, 55, 56, 57], random) : undefined,
    ...(validStatus === 1 && { errorLog: failure, errorCount: pick([1, 5], random) }),
  });
}

/** Where a tap on an advertisement leads. */
export const landingPages = (domain = '', houseId = '') => ({
  mobileDestinationUrl: `https://${domain.replace(/^\w+\./, 'm.')}/fang/${houseId}`,
  pcDestinationUrl: `https://${domain}/fang/${houseId}`,
});

/** Adds a record, with an id, the user's company and the time. */
export function add<Record extends Owned>(records: Record[], own: Own<Record>, user: Employee, firm: Firm): Record {
  const time = timeText();
  // The caller's fields come first, so they can't override the id, the company or the times. The
  // returned object is the stored one, and later changes to it are kept.
  const made = {
    ...own,
    id: firm.newId(''),
    companyId: user.companyId,
    createTime: time,
    updateTime: time,
  } as Record;
  records.push(made);
  return made;
}

/** The records of the user's firm whose field holds one of the values. Refused if a value finds none. */
export function ownBy<Record extends Owned, Field extends keyof Record>(
  records: Record[],
  field: Field,
  values: Record[Field][],
  user: Employee,
): Record[] {
  // Records of another company count as missing, so the refusal doesn't reveal that they exist.
  const found = records.filter((one) => one.companyId === user.companyId && values.includes(one[field]));
  // Compares counts: three ids of which two are found are refused, and so are an empty list and an
  // id given twice. The count tells that each value was found when the field is unique among the
  // records.
  if (!values.length || found.length < values.length) throw new Refusal(40040, '推广数据不存在或已删除');
  return found;
}

export function change<Record extends Owned>(found: Record[], changes: Partial<Record>) {
  // Writes into the stored records themselves. The new time comes last and wins over one in
  // `changes`.
  for (const one of found) Object.assign(one, changes, { updateTime: timeText() });
}

/** Deletes records with everything below them. */
export function remove(kept: Campaigns, { plans = [], units = [], keywords = [], ideas = [] }: Partial<Campaigns>) {
  const gonePlans = new Set(plans.map(({ planId }) => planId));
  // Collects the units to delete before any list is filtered, whether named directly or below a
  // deleted plan. `includes` compares objects, so callers must pass the stored records, as `ownBy`
  // returns them, and not copies.
  const goneUnits = new Set(
    kept.units.filter((one) => units.includes(one) || gonePlans.has(one.planId)).map(({ unitId }) => unitId),
  );
  const goneKeywords = kept.keywords.filter((one) => keywords.includes(one) || goneUnits.has(one.unitId));
  // Copies the keywords with the time of deletion before they leave the list. Plans, units and
  // creatives leave no such copy.
  kept.deleted.push(...goneKeywords.map((one) => ({ ...one, deleteTime: timeText() })));
  // From here on the lists are new arrays, so one read from `kept` earlier still holds the deleted
  // records.
  kept.plans = kept.plans.filter(({ planId }) => !gonePlans.has(planId));
  kept.units = kept.units.filter(({ unitId }) => !goneUnits.has(unitId));
  kept.keywords = kept.keywords.filter((one) => !goneKeywords.includes(one));
  kept.ideas = kept.ideas.filter((one) => !ideas.includes(one) && !goneUnits.has(one.unitId));
}
