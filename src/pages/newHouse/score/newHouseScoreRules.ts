import type { ScoreRule } from '@/components/record/house/score/ScoreRulesModal';

export interface NewHouseScoreRule extends ScoreRule {
  /** What the points stand under. */
  key: string;
}

/** Counted without end. */
const each = { tips: '新增时间＜30天；且新增1条+1', score: '∞' };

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
    tips: ['新增时间＜2天：+20', '2天＜新增时间＜3天：+15', '3天＜新增时间＜7天：+10', '7天＜新增时间＜10天：+5'].join(
      '\n',
    ),
    score: 20,
  },
  { label: '特价房', key: 'specialNo', ...each },
  { label: '成交记录', key: 'dealNo', ...each },
  { label: '楼盘评论', key: 'lppl', ...each },
  { label: '买家秀', key: 'buyerNo', ...each },
  { label: '看房心得', key: 'perceptNo', ...each },
];
