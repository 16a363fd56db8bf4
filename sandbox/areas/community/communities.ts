import type { CommunityRecord } from '@/api/record/community/community';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { type Estate, communities as estates, projects } from '../house/estates';
import { entryOf } from '../setting/dictionary';

/** A community with what lists are searched by and detail pages tell. */
export interface Community extends CommunityRecord {
  residentialQuartersName: string;
  roomlayoutRoom: string;
  constructionYear: number[];
  longitude: number;
  latitude: number;
  phonetic: string;
  level?: string;
  propertyType?: string;
  decorateType?: string;
  buildHeight?: string;
  ownershipCode?: string;
  customerTag?: string;
  buildNum?: number;
  houseNum?: number;
  developers?: string;
  propertyCompany?: string;
  briefDescription?: string;
  newHouseFlag: 0 | 1;
  createTime: string;
  updateTime: string;
}

const sold = new Set(projects.map((one) => one.residentialQuarterNo));

export const communities = records((firm) => {
  const start = Date.now();
  return estates.map((estate, i) => community(estate, i, start, firm));
});

function community({ houseNo, name, ...estate }: Estate, i: number, start: number, firm: Firm): Community {
  const random = randomBy(`community ${i}`);
  const id = (pid: string) => entryOf(firm, pid, random);
  const isNew = sold.has(houseNo);
  const thisYear = new Date(start).getFullYear();
  const built = isNew ? thisYear - Math.floor(random() * 4) : thisYear - 4 - Math.floor(random() ** 1.5 * 30);
  const created = start - (30 + random() * 900) * day;
  // Who enters a community may know no more than its name.
  const isBare = random() < 0.04;
  return {
    id: String(200_000 + i),
    ...estate,
    ...(isBare && { homePage: undefined, address: undefined }),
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
    isTop: i === 149 ? 1 : 0,
    perfectPoint: isBare ? 12 : 30 + Math.floor(random() * 71),
    createTime: timeText(created),
    updateTime: timeText(start - random() ** 2 * (start - created)),
  };
}

function alias(name: string, random: () => number): string {
  const parts = [`${name.slice(0, 2)}小区`, `${name}（备案名：${name.slice(0, 2)}雅筑一期）`, `老${name.slice(0, 2)}`];
  return parts.slice(0, 1 + Math.floor(random() * 3)).join('|');
}
