/*
 * Builds the trees of categories for articles and vacancies as one flat list, in which each entry
 * names its parent by pid. The nested tables hold only names; ids and sort numbers come from the
 * positions in them. Moving a name therefore changes its id and the ids below it.
 */
import { type KvDict, type KvType, kvTypes } from '@/api/record/setting/kvDict';

type Category = Pick<KvDict, 'id' | 'pid' | 'name' | 'sort' | 'kvType'>;

/** Categories of articles, two levels deep; more of them than one page holds. */
const articles: [name: string, below?: string][] = [
  ['买房百科', '买房准备 看房选房 签约定金 贷款办理 缴税过户 收房入住'],
  ['卖房百科', '房屋估价 委托挂牌 带看洽谈 交易过户'],
  ['租房百科', '租前准备 合同签订 退租押金'],
  ['政策法规', '限购政策 贷款政策 税费政策 落户政策'],
  ...(
    '公积金 学区 装修 户型 物业 法拍房 新房导购 二手房市场 土地市场 城市规划 轨道交通 商业地产 长租公寓 房产税 ' +
    '家居风水 旧改 人才购房 车位 产权 保障房 海外置业 楼市数据 开发商 经纪人故事 客户问答 活动报道 公司动态 行业观察'
  )
    .split(' ')
    .map((name): [string] => [name]),
];

/** Categories of vacancies, three levels deep. */
const vacancies: [name: string, below: [name: string, below: string][]][] = [
  [
    '业务岗位',
    [
      ['置业顾问', '二手房 新房 租赁'],
      ['门店管理', '店长 区域经理'],
    ],
  ],
  [
    '职能岗位',
    [
      ['人力资源', '招聘 培训 薪酬'],
      ['财务', '会计 出纳'],
      ['行政', ''],
    ],
  ],
  ['技术岗位', []],
];

/**
 * The top entries have the pid 0, and the number after the kind encodes the path through the
 * levels.
 */
function category(kvType: KvType, no: string, pid: string, name: string, sort: number): Category {
  return { id: `KV17000000000000${kvType}${no}`, pid, name, sort, kvType };
}

/**
 * The filter drops the empty piece that splitting a text without names yields, so such a group
 * gets no nameless child.
 */
const split = (names: string) => names.split(' ').filter(Boolean);
/**
 * Positions count from 0 but are written from 01; two digits suffice for 99 siblings.
 */
const two = (i: number) => String(i + 1).padStart(2, '0');

export const categories: Category[] = [
  ...articles.flatMap(([name, below = ''], i) => {
    // 贷款办理 is the fourth name below the first category, so its number is 0104 and that of its
    // parent 0100.
    const top = category(kvTypes.article, `${two(i)}00`, '0', name, i);
    return [top, ...split(below).map((one, n) => category(kvTypes.article, two(i) + two(n), top.id, one, n))];
  }),
  ...vacancies.flatMap(([name, groups], i) => {
    const top = category(kvTypes.recruitment, `${two(i)}0000`, '0', name, i);
    // Three pairs of digits here: 新房 is the second job of the first group of the first category,
    // hence 010102 below 010100 below 010000.
    const below = groups.flatMap(([group, jobs], n) => {
      const middle = category(kvTypes.recruitment, `${two(i)}${two(n)}00`, top.id, group, n);
      const lowest = split(jobs).map((job, m) =>
        category(kvTypes.recruitment, two(i) + two(n) + two(m), middle.id, job, m),
      );
      return [middle, ...lowest];
    });
    return [top, ...below];
  }),
];
