/** One line of rules, each with its points. */
type RuleLine = readonly [rule: string, points: number][];

/**
 * A category of rules. `weight` is text with a percent sign, so it can't be used in arithmetic as
 * it stands. Each item holds lines, and a line may hold several rules, hence the double brackets
 * even around a single one.
 */
interface ScoreRules {
  category: string;
  weight: string;
  items: { name: string; lines: readonly RuleLine[] }[];
}

/**
 * Gives several rules the same points: each(0.5, '婚姻状况', '车牌') yields [['婚姻状况', 0.5], ['车牌',
 * 0.5]].
 */
const each = (points: number, ...rules: string[]): RuleLine => rules.map((rule) => [rule, points]);

/**
 * The weights, 30% and 70%, add up to 100%, so changing one calls for changing the other.
 */
export const scoreRules: readonly ScoreRules[] = [
  {
    category: '完善度',
    weight: '30%',
    items: [
      { name: '带看楼盘', lines: [[['带看1个楼盘', 10]]] },
      { name: '写跟进', lines: [[['≥30字', 1]], [['≥30字，并关联楼盘/划重点', 2]]] },
      {
        name: '完善字段',
        lines: [
          [
            ['职业', 1],
            ['生日', 0.5],
          ],
          each(0.5, '婚姻状况', '车牌'),
          each(0.5, '学历', '星座', '年龄'),
          each(1, '见面时间', '首付'),
          [
            ['购房原因', 1],
            ['预算', 0.5],
          ],
          each(0.5, '交房', '求购类型'),
          each(0.5, '购房目的', '户型'),
          each(0.5, '付款要求', '配套'),
        ],
      },
    ],
  },
  {
    category: '通话跟踪',
    weight: '70%',
    items: [
      {
        name: '呼叫频次',
        lines: [
          [['【1】在线索创建后可呼时段3分钟内，完成首次线索拨打', 12]],
          [['【2】在创建线索3小时内，完成共2次线索拨打', 11]],
          [['【3】在创建线索6小时内，完成共3次线索拨打', 11]],
          [['【4】在创建线索24小时内，完成共4次线索拨打', 11]],
          [['【5】在创建线索48小时内，完成共6次线索拨打', 11]],
        ],
      },
      { name: '呼叫数量', lines: [[['通话一次', 2]]] },
    ],
  },
];
