import { home, places } from '../../map/places';
import { pick, randomBy } from '../../pictures/randomBy';
import { areaCodes } from '../app/placeCodes';
import { cityPoints } from '../app/placePoints';

/** What the records of a community, a project or a flat are made from. */
export interface Estate {
  /** "BNH" for a project under construction, "RD" for a community, "SH" for a flat in one. */
  houseNo: string;
  /** The community that it is or belongs to. */
  residentialQuarterNo: string;
  name: string;
  cityCode: string;
  areaCode: string;
  businessCode: string;
  address: string;
  longitude: number;
  latitude: number;
  /** Yuan for a square metre. */
  averagePrice: number;
  houseAreaMin: number;
  houseAreaMax: number;
  roomlayoutRoom: string;
  homePage?: string;
}

/** Thousands of yuan for a square metre, by area or else by city. */
const prices: Record<string, number> = {
  320508: 31,
  320571: 40,
  320505: 28,
  320506: 23,
  320507: 24,
  320509: 19,
  320583: 18,
  320581: 16,
  320582: 14,
  320585: 16,
  320500: 25,
  310100: 66,
  320200: 20,
  320100: 33,
  330100: 38,
};

const stems =
  '湖滨 星海 文萃 莲香 月廊 桂花 香樟 锦绣 翡翠 玉兰 阳光 水岸 东湖 书香 天鹅 枫情 丽景 澄湖 运河 石桥 荷塘 梧桐 云栖 悦澜 白塘 青枫 金桂 紫藤 春申 江南 望月 听涛 采莲 映山 溪畔 兰亭 松鹤 丁香 银杏 华通 新康 永乐 双桥 南园 西环 长风 凤凰 海棠 竹辉 康乐 友谊 团结 和平 彩虹 杏林 学士 状元 苏锦 虹桥 北塘'.split(
    ' ',
  );
const endings = '花园 新村 家园 雅苑 新苑 华庭 景苑 公寓 嘉园 名苑 云邸 澜庭 公馆 春晓'.split(' ');
const streets =
  '人民路 建设路 文景路 星湖街 滨河路 学府路 长江路 映月街 桐泾路 迎春路 华元路 中山路 解放西路 青年路'.split(' ');
/** Names also come with their phases and districts. */
const longNames: Record<number, string> = {
  149: '独墅湖高教区人才公寓东区（一期、二期）',
  159: '唯亭新著（二期·阳澄湖景观示范区）',
};

const number = (kind: string, i: number, flat = 0) =>
  `${kind}170000000000${String(i + 1).padStart(4, '0')}${String(flat).padStart(2, '0')}`;

/** A community whose record is complete, on top of the list of communities. */
export const exampleCommunity = number('RD', 149);
/** A project whose record is complete, on top of the list of new houses, and its community. */
export const exampleProject = number('BNH', 159);
export const exampleSite = number('RD', 159);
/** A listing whose record is complete, on top of the list of second-hand houses. */
export const exampleFlat = number('SH', 159, 1);
/** Sold as a project before anybody has entered its layouts. */
export const unmeasuredCommunity = number('RD', 156);
/** A community without a place on the map. */
export const unplacedCommunity = number('RD', 151);

/** Four communities to each business circle of Suzhou, one to those of other cities. */
export const communities: Estate[] = Object.entries(areaCodes)
  .flatMap(([cityCode, areas]) =>
    Object.entries(areas).flatMap(([area, circles]) =>
      circles.split(' ').flatMap((_, circle) =>
        Array.from({ length: cityCode === '320500' ? 4 : 1 }, () => ({
          cityCode,
          areaCode: area.slice(-6),
          businessCode: `${area.slice(-6)}${String(circle + 1).padStart(2, '0')}`,
          district: area.slice(0, -6),
        })),
      ),
    ),
  )
  .map(({ district, ...place }, i) => {
    const random = randomBy(`estate ${i}`);
    const round = Math.floor(i / stems.length);
    const name = `${stems[(i * 7) % stems.length]}${endings[(i * 5 + round * 9) % endings.length]}`;
    const houseAreaMin = 45 + Math.floor(random() * 60);
    const price = prices[place.areaCode] ?? prices[place.cityCode] ?? 15;
    return {
      houseNo: number('RD', i),
      residentialQuarterNo: number('RD', i),
      name: longNames[i] ?? name,
      ...place,
      address: `${pick(streets, random)}${1 + Math.floor(random() * 600)}号`,
      ...position(place, district, random),
      averagePrice: Math.round(price * (0.75 + random() * 0.5) * 10) * 100,
      houseAreaMin,
      houseAreaMax: random() < 0.06 ? houseAreaMin : houseAreaMin + 20 + Math.floor(random() * 90),
      roomlayoutRoom: pick(['1|2', '2|3', '2|3|4', '3|4', '3'], random),
      // Some have no picture yet.
      homePage: random() < 0.9 ? `oss://house/${i}.webp` : undefined,
    };
  });

/** The communities of a business circle lie within a walk of each other. */
function position(
  place: Pick<Estate, 'areaCode' | 'cityCode' | 'businessCode'>,
  district: string,
  random: () => number,
) {
  const circle = randomBy(`circle ${place.businessCode}`);
  const near = places.filter((one) => one.district === district);
  const known = near[Number(place.businessCode.slice(-2)) % near.length];
  const [longitude, latitude] = known
    ? [known.longitude, known.latitude]
    : (cityPoints[place.areaCode] ?? cityPoints[place.cityCode] ?? [home.longitude, home.latitude]);
  const spread = known ? 0.02 : 0.08;
  return {
    longitude: Number((longitude + (circle() - 0.5) * spread + (random() + random() - 1) * 0.008).toFixed(6)),
    latitude: Number((latitude + (circle() - 0.5) * spread + (random() - 0.5) * 0.012).toFixed(6)),
  };
}

/** Every third community is still being built and sold. */
export const projects: Estate[] = communities
  .filter((_, i) => i % 3 === 0)
  .map((one) => ({ ...one, houseNo: one.houseNo.replace('RD', 'BNH') }));

/** Flats that customers have asked for. */
export const flats: Estate[] = communities
  .filter((_, i) => i % 3 === 1)
  .map((one) => ({
    ...one,
    houseNo: flatNo(one, 0),
    name: `${one.name}精装三房`,
    houseAreaMax: one.houseAreaMin,
    roomlayoutRoom: '3',
  }));

export const estates = [...communities, ...projects, ...flats];

export function flatNo({ residentialQuarterNo }: Estate, flat: number): string {
  return `SH${residentialQuarterNo.slice(2, -2)}${String(flat + 1).padStart(2, '0')}`;
}
