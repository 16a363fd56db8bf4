/*
 * Lists the parts of a new house's record that earn points, for the rows of the score list and for
 * the rules modal. The tips and scores are there to be read: nothing here computes points from
 * them.
 */
import type { ScoreRule } from '@/components/record/house/score/ScoreRulesModal';

export interface NewHouseScoreRule extends ScoreRule {
  /** The field of `scoreInfo` that holds the points. */
  key: string;
}

/**
 * Serves the 动态 rule twice, as its `tiers` and joined into its `tips`, where the first entry
 * becomes the line "新增时间＜2天：+20".
 */
const news = [
  { tips: '新增时间＜2天', score: 20 },
  { tips: '2天＜新增时间＜3天', score: 15 },
  { tips: '3天＜新增时间＜7天', score: 10 },
  { tips: '7天＜新增时间＜10天', score: 5 },
];

/** Rule for records of which any number earn points. */
const each = { tips: '新增时间＜30天；且新增1条+1', score: '∞' };

/**
 * The order is that of the rows in the score list. A `key` is also sent as `fieldName` when the
 * details of a row are loaded.
 */
export const newHouseScoreRules: readonly NewHouseScoreRule[] = [
  { label: '电商信息', key: 'ecCompanyInfo', tips: '新增时间＜30天', score: 2 },
  { label: '电商来源', key: 'ecCompanyNo', tips: '新增一条+1', score: '∞' },
  { label: '优劣势分析', key: 'superiority', tips: '新增时间＜30天', score: 3 },
  { label: '资料上传', key: 'zlsc', tips: '新增时间＜30天', score: 1 },
  { label: '促销状态', key: 'promotionStatus', tips: '新增时间＜30天', score: 1 },
  { label: '价格', key: 'averagePrice', tips: '新增时间＜10天', score: 1 },
  {
    label: '动态',
    key: 'dynamicsNo',
    tips: news.map(({ tips, score }) => `${tips}：+${score}`).join('\n'),
    tiers: news,
  },
  { label: '特价房', key: 'specialNo', ...each },
  { label: '成交记录', key: 'dealNo', ...each },
  { label: '楼盘评论', key: 'lppl', ...each },
  { label: '买家秀', key: 'buyerNo', ...each },
  { label: '看房心得', key: 'perceptNo', ...each },
];
