/*
 * Lists what can be completed in the record of a community with the points for it, and adds up
 * what has been earned. The rules are plain data in four categories, most entries built by `album`
 * and `field`. `scoreOf` takes one entry, looks up each part of its key in the scores and sums
 * points and people separately with `sumOf`, where a missing number counts as 0.
 */
import type { CommunityScore } from '@/api/record/community/communityScore';
import type { ScoreRule } from '@/components/record/house/score/ScoreRulesModal';

/**
 * The label, tips and score of an entry come from `ScoreRule`; `score` isn't used by `scoreOf`, so
 * it doesn't cap what was earned.
 */
export interface ScoreItem extends ScoreRule {
  /** Where `CommunityScore` holds the points: names of fields joined by "|", or the category of an album. */
  key: string;
  /** The field that holds the album. */
  fieldName?: 'photoInfo';
}

/**
 * The title contains its total as plain text. Whoever changes the score of an entry has to adapt
 * the title too: in "xc", six albums of 3 points make the 18 it mentions.
 */
interface ScoreCategory {
  key: string;
  title: string;
  children: readonly ScoreItem[];
}

/**
 * An album entry of 3 points; albums with other scores or tips are written out in the list.
 */
const album = (label: string, key: string): ScoreItem => ({
  label,
  key,
  fieldName: 'photoInfo',
  tips: '新增2张+1',
  score: 3,
});
/**
 * Worth one point in all, even where the key joins two fields such as "buildNum|houseNum".
 */
const field = (label: string, key: string, tips = '新增一个字段+1'): ScoreItem => ({ label, key, tips, score: 1 });

export const communityScoreRules: readonly ScoreCategory[] = [
  {
    key: 'hk',
    title: '获客优化：总分25分',
    children: [
      { label: '别名', key: 'alias', tips: '新增一个字段+1', score: 8 },
      { label: '户型图', key: 'KV601832585298968576116', fieldName: 'photoInfo', tips: '新增1张+3', score: 12 },
      { label: '备案价', key: 'baj', tips: '关联后+4', score: 4 },
    ],
  },
  {
    key: 'xc',
    title: '相册：总分18分，每种类型最高3分',
    children: [
      album('效果图', 'KV601832603946844160273'),
      album('实景图', 'KV601832303148138496964'),
      album('样板间', 'KV601832620392710144660'),
      album('沙盘图', 'KV601832796368928768291'),
      album('小区配套', 'KV601832665368231936820'),
      album('预售许可证', 'KV601832721794203648450'),
    ],
  },
  {
    key: 'basic',
    title: '基础信息：总分15分,以下每个1分',
    children: [
      field('装修', 'decorateType'),
      field('物业类型', 'propertyType'),
      field('建筑高度/小区权属', 'buildHeight|ownershipCode', '新增2种+1'),
      field('楼栋总数/房屋总数', 'buildNum|houseNum', '新增2种+1'),
      field('开发商', 'developers'),
      field('物业公司', 'propertyCompany'),
      field('建筑面积', 'buildArea'),
      field('占地面积', 'coveredArea'),
      field('建筑产权', 'buildPropertyRight'),
      field('建造年份', 'constructionYear'),
      field('物业费', 'propertyFee'),
      field('停车位/车位配比', 'parkingNum', '新增2种+1'),
      field('停车费', 'parkingFeeUnder|parkingFeeUpper'),
      field('楼盘简介', 'briefDescription'),
      field('地铁站点', 'subwayInfo'),
    ],
  },
  {
    key: 'intro',
    title: '小区介绍：总分41分',
    children: [
      { label: '楼栋图上传', key: 'ldtsc', tips: '新增一张+2', score: 2 },
      { label: '楼栋信息', key: 'ldxx', tips: '每新增2栋并关联鸟瞰图+1', score: 10 },
      { label: '小区解读≥5分钟', key: 'explainInfo', tips: '上传视频≥5分钟；新增一个+10', score: 10 },
      { label: '楼栋图', key: 'ldt', tips: '标记2栋并关联鸟瞰图+1', score: 10 },
      { label: '预售证号', key: 'advanceSaleNumInfo', tips: '新增一个+1', score: 6 },
      { label: '学区完善(幼小中)', key: 'aroundDeviceInfo', tips: '新增1项+1', score: 3 },
    ],
  },
];

/**
 * Both numbers are 0 when nothing was found for the key.
 */
export interface ItemScore {
  points: number;
  people: number;
}

/** What one thing has earned, and how many employees have earned it. */
export function scoreOf({ key }: ScoreItem, scores: CommunityScore): ItemScore {
  // "buildHeight|ownershipCode" gives two lookups: with fractions of 0.5 and 0.5 the entry has 1
  // point, and if one of them is missing, 0.5.
  const found = key.split('|').map((one) => scores[one]);
  return {
    points: sumOf(found.map((one) => one?.fraction)),
    people: sumOf(found.map((one) => one?.empCount)),
  };
}

/** A sum to two decimals, without the rounding errors of binary fractions. */
export const sumOf = (numbers: (number | undefined)[]) =>
  Number(numbers.reduce<number>((sum, one) => sum + (Number(one) || 0), 0).toFixed(2));
