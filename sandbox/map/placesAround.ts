/*
 * Makes up places on a fixed grid of blocks, at most one of a kind in a block. The random numbers
 * of a block depend on the kind, column and row, so the centre and the radius decide which blocks
 * are looked at but not what stands in them. Those within the radius are returned.
 */
import type { AroundKind } from '@/api/record/community/aroundPlace';
import { getDistance } from '@/api/value/getDistance';
import { pick, randomBy } from '../pictures/randomBy';

interface NearPlace {
  id: string;
  name: string;
  address: string;
  /** Metres. */
  distance: number;
  longitude: number;
  latitude: number;
  photo?: string;
}

/** What such places are called, and how many of the blocks in a city have one. */
const kinds: Record<AroundKind, [endings: string[], share: number]> = {
  subway: [['地铁站'], 0.25],
  bus: [['公交站', '路口公交站', '首末站'], 0.9],
  hospital: [['医院', '社区卫生服务中心', '口腔门诊部'], 0.35],
  bank: [['农商银行', '邮政储蓄银行', '银行营业部'], 0.6],
  shopping: [['生活广场', '邻里中心', '超市', '菜场'], 0.6],
  fitness: [['健身中心', '游泳馆', '羽毛球馆'], 0.5],
  leisure: [['公园', '影城', '咖啡馆', '茶馆'], 0.6],
  repast: [['面馆', '小笼馆', '私房菜', '火锅店'], 0.9],
  kindergarten: [['幼儿园', '实验幼儿园', '中心幼儿园'], 0.75],
  primarySchool: [['小学', '实验小学', '第二小学'], 0.45],
  highSchool: [['中学', '实验中学', '外国语学校初中部'], 0.25],
};
const streets = '星湖 文景 滨河 学府 映月 桐泾 迎春 华元 竹辉 东港 苏虹 葑门 金鸡湖 塔园 何山 莲花 团结 扬东'.split(
  ' ',
);

/** In degrees; about 700 metres each way. */
const block = { width: 0.0073, height: 0.0062 };

/** Places of a kind within a radius in metres, the nearest first. They don't depend on where one looks from. */
export function placesAround(longitude: number, latitude: number, kind: AroundKind, radius: number): NearPlace[] {
  const [endings, share] = kinds[kind];
  // 650 is a little less than a block's side in metres, so that the square of blocks covers the
  // circle: a radius of 3000 gives 5, which makes 11 by 11 blocks.
  const reach = Math.ceil(radius / 650);
  const [column, row] = [Math.floor(longitude / block.width), Math.floor(latitude / block.height)];
  const found: NearPlace[] = [];
  for (let x = column - reach; x <= column + reach; x++)
    for (let y = row - reach; y <= row + reach; y++) {
      // The order of the draws is part of the result: a draw added or moved changes what the later
      // ones yield, and so the names, house numbers and photos of existing places.
      const random = randomBy(`${kind} ${x} ${y}`);
      if (random() > share) continue;
      const at = {
        longitude: Number(((x + random()) * block.width).toFixed(6)),
        latitude: Number(((y + random()) * block.height).toFixed(6)),
      };
      const distance = Math.round(getDistance(latitude, longitude, at.latitude, at.longitude));
      if (distance > radius) continue;
      const street = pick(streets, random) ?? '';
      found.push({
        ...at,
        id: `B0${x}${y}${Object.keys(kinds).indexOf(kind)}`,
        name: `${street}${pick(endings, random)}`,
        address: `${street}路${1 + Math.floor(random() * 600)}号`,
        distance,
        photo: random() < 0.6 ? `house/around-${x}-${y}.webp` : undefined,
      });
    }
  return found.toSorted((a, b) => a.distance - b.distance);
}
