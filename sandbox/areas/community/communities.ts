/*
 * Builds the firm's communities from the shared list of estates. Each estate first gets basic
 * facts; a few stop there as bare records, and the others are extended with further facts and with
 * parts such as those partsOf supplies, later spreads winning over earlier ones. Some estates have
 * fixed roles, lacking a position or sizes or being the example whose facts are complete, and
 * these are laid over what was drawn. The keepers chosen here also serve as managers of buildings
 * and as writers in the history.
 */
import { platformCompanyId } from '@/api/appConfig';
import { bareDecoration, type CommunityDetail, type DecorateDetails } from '@/api/record/community/communityDetail';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import {
  type Estate,
  communities as estates,
  exampleCommunity,
  projects,
  unmeasuredCommunity,
  unplacedCommunity,
} from '../house/estates';
import { suzhou, wuxi } from '../organization/companies';
import { entryOf } from '../setting/dictionary';
import { partsOf } from './communityParts';

/** A community as the sandbox keeps it, with the fields of its own page and those that lists are filtered by. */
export interface Community extends Omit<CommunityDetail, 'constructionYear'> {
  id: string;
  residentialQuarterNo: string;
  residentialQuartersName: string;
  /**
   * Kept as a list, unlike in CommunityDetail: records made here hold numbers, edits store the
   * pieces of a text such as 2019|2021, and an empty list means the year is unknown.
   */
  constructionYear: readonly (string | number)[];
  roomlayoutRoom?: string;
  averagePrice?: number;
  saleAveragePrice?: number;
  houseAreaMin?: number;
  houseAreaMax?: number;
  longitude?: number;
  latitude?: number;
  newHouseFlag: 0 | 1;
  createTime: string;
  updateTime: string;
}

/** The sizes of a community or project for which nobody has entered layouts. */
export const unmeasured = { houseAreaMin: undefined, houseAreaMax: undefined, roomlayoutRoom: '' };

const newlyBuilt = new Set(projects.map((one) => one.residentialQuarterNo));
/**
 * Pairs a decoration detail with the dictionary list its value is drawn from. The two kinds of
 * floor material share one list.
 */
const brands: [detail: keyof DecorateDetails, pid: string][] = [
  ['airConditioningBrand', 'KV623457467308703744667'],
  ['sanitaryWare', 'KV623459585063124992394'],
  ['freshAirSystem', 'KV623458278650675200441'],
  ['door', 'KV623458758864928768259'],
  ['cupboard', 'KV62345918501040947280'],
  ['bedroomFloorMaterials', 'KV623461218899722240855'],
  ['lampblackMachine', 'KV623460100517920768511'],
  ['sterilizer', 'KV623460632519245824442'],
  ['floorHeating', 'KV623457859698425856697'],
  ['roomFloorMaterials', 'KV623461218899722240855'],
];

/** Who has completed the records of communities, which all firms and the platform share. */
export function keepers({ employees }: Firm): Employee[] {
  // Takes the second to sixth employee of Suzhou, then the first of Wuxi and of the platform, so
  // seven at most and fewer if a company has fewer. The order counts, as buildings picks the
  // second keeper by index.
  const from = (company: string) => employees.filter(({ companyId }) => companyId === company);
  return [...from(suzhou).slice(1, 6), ...from(wuxi).slice(0, 1), ...from(platformCompanyId).slice(0, 1)];
}

export const communities = records((firm) => {
  const staff = keepers(firm);
  return estates.map((estate, i) => community(estate, i, staff, firm));
});

/**
 * Turns one estate into a record, with draws from a generator made for its index i. Undefined
 * fields are spread after the estate on purpose, since that is what removes a position, a size or
 * an address the estate brings.
 */
function community({ houseNo, name, ...estate }: Estate, i: number, staff: Employee[], firm: Firm): Community {
  const start = firm.openedAt;
  const random = randomBy(`community ${i}`);
  const id = (pid: string) => entryOf(firm, pid, random);
  const isNew = newlyBuilt.has(houseNo);
  const thisYear = new Date(start).getFullYear();
  // New ones were built 0 to 3 years ago, the others 4 to 33. The power of 1.5 favours recent
  // years: a draw of 0.25 becomes 0.125, times 30 is 3.75, so the year is 4 + 3 = 7 back.
  const built = isNew ? thisYear - Math.floor(random() * 4) : thisYear - 4 - Math.floor(random() ** 1.5 * 30);
  // Lies 30 to 930 days before the firm opened. The updateTime below goes back from the opening by
  // a squared share of that span, so it can't precede creation: a draw of 0.5 goes back a quarter
  // of the way.
  const created = start - (30 + random() * 900) * day;
  // Who enters a community may know no more than its name.
  const isBare = random() < 0.04;
  const made: Community = {
    id: String(200_000 + i),
    ...estate,
    ...(isBare && { homePage: undefined, address: undefined }),
    ...(houseNo === unplacedCommunity && { longitude: undefined, latitude: undefined }),
    ...(houseNo === unmeasuredCommunity && unmeasured),
    residentialQuartersName: name,
    alias: random() < 0.5 ? alias(name, random) : undefined,
    averagePrice: random() < 0.8 ? estate.averagePrice : undefined,
    phonetic: `xiaoqu${i + 1}`,
    constructionYear: isBare ? [] : [built],
    level: random() < 0.5 ? id('KV1559813511441006594') : undefined,
    propertyType: id('KV602182922073538560852'),
    decorateType: random() < 0.85 ? id('KV602186993778032640937') : undefined,
    buildHeight: id('KV602187885495451648648'),
    ownershipCode: id('KV602186689808433152664'),
    customerTag: random() < 0.7 ? id('KV649273244750184448686') : undefined,
    buildNum: 4 + Math.floor(random() * 30),
    houseNum: 200 + Math.floor(random() * 2500),
    developers: pick(['苏州锦湖置业有限公司', '江南城建开发有限公司', '苏州恒泰地产有限公司'], random),
    propertyCompany: pick(['锦湖物业', '江南生活服务', '和泰物业'], random),
    briefDescription: `${name}配套成熟，出行便利。`,
    newHouseFlag: isNew ? 1 : 0,
    isTop: houseNo === exampleCommunity ? 1 : 0,
    createTime: timeText(created),
    updateTime: timeText(start - random() ** 2 * (start - created)),
  };
  // A bare record keeps its empty constructionYear and gets neither further facts nor parts.
  if (isBare) return made;
  // A second generator keeps the two stages apart, so a draw added to the basic facts above
  // doesn't shift the further ones.
  const further = randomBy(`community facts ${i}`);
  return {
    ...made,
    ...facts(made, firm, further),
    ...partsOf({ houseNo, name, ...estate }, i, built, staff, firm, further),
  };
}

function alias(name: string, random: () => number): string {
  // Joins the first one to three forms with a bar. For 湖滨花园 a draw of 0.5 takes two:
  // 湖滨小区|湖滨花园（备案名：湖滨雅筑一期）.
  const parts = [`${name.slice(0, 2)}小区`, `${name}（备案名：${name.slice(0, 2)}雅筑一期）`, `老${name.slice(0, 2)}`];
  return parts.slice(0, 1 + Math.floor(random() * 3)).join('|');
}

/** What somebody who knows the community well has added. */
function facts({ residentialQuarterNo, ...made }: Community, firm: Firm, random: () => number): Partial<Community> {
  const isExample = residentialQuarterNo === exampleCommunity;
  // Keeps a value in about six of ten cases, and in the example community without fail. The value
  // is an argument and so is drawn before this check, even if it is then thrown away.
  const known = <Value>(value: Value) => (isExample || random() < 0.6 ? value : undefined);
  const id = (pid: string) => known(entryOf(firm, pid, random));
  // Excludes the upper bound: between(30, 45) gives 30 to 44, and between(12, 48) / 10 gives 1.2
  // to 4.7.
  const between = (least: number, most: number) => least + Math.floor(random() * (most - least));
  const decorateType = isExample ? 'KV60218699377803264093704' : made.decorateType;
  // Without a decoration type, or with the bare one, the details are an empty object. Otherwise
  // unknown details are written as empty text, because JSON.stringify would drop undefined ones
  // and their keys with them.
  const isDecorated = decorateType && decorateType !== bareDecoration;
  return {
    ...(isExample && {
      alias: '独墅湖人才公寓|高教区公寓（备案名：文萃雅筑一期）|湖畔青年社区',
      averagePrice: 31_800,
      houseAreaMin: 62,
      houseAreaMax: 143,
      roomlayoutRoom: '2|3|4',
      constructionYear: [2016, 2018],
      level: 'KV155981351144100659401',
      customerTag: 'KV64927324475018444868602|KV64927324475018444868603|KV64927324475018444868604',
    }),
    decorateType,
    decorateDetailInfo: isDecorated
      ? JSON.stringify({
          ...Object.fromEntries(brands.map(([detail, pid]) => [detail, id(pid) ?? ''])),
          wallpaper: known(true) ?? '',
          swimmingPool: '',
          gym: known(true) ?? '',
          yogaHall: '',
        })
      : '{}',
    developersPhone: known(`0512${between(60_000_000, 69_999_999)}`),
    propertyPhone: known(`0512${between(60_000_000, 69_999_999)}`),
    propertyFee: known(between(12, 48) / 10),
    buildPropertyRight: id('KV601792534485663744576'),
    buildStructure: id('KV602183486773657600231'),
    exteriorWall: id('KV602184016069656576387'),
    electricType: id('KV601805092173119488246'),
    landNum: known(`苏地2015-WG-${between(10, 99)}号`),
    buildArea: known(between(40_000, 260_000)),
    coveredArea: known(between(20_000, 90_000)),
    volumeRate: known(between(12, 32) / 10),
    greenRate: known(between(30, 45)),
    parkingNum: known(between(200, 2400)),
    parkingFeeUpper: known(between(100, 300)),
    parkingFeeUnder: known(between(200, 500)),
    bathroomWaterFee: known(2.5),
    hotWaterFee: known(18),
    supplyType: id('KV601816976918052864581'),
    supplyFee: known(32.5),
    gasFee: known(3.05),
  };
}
