/*
 * Declares what the filter bar of the customer list offers and how a choice is named and sent. The
 * tables hold the options, and `customerFilters` joins them with the starting values, the names
 * for chips and `formatCustomerFilter`. A chosen id is stored under the key of its filter, then
 * read by the formatter and looked up for its chip. An id is therefore shared by all three, and
 * changing one here may need a change in the formatter too.
 */
import { customerAttributes, customerLevels } from '@/api/record/customer/customer';
import { among, days, one, several } from '@/components/filter/definitionParts';
import type { FilterDefinition, FilterGroup, FilterItem, FilterOption } from '@/components/filter/FilterDefinition';
import { dictionary } from '../../dictionary';
import { houseAreas, roomCounts, totalPrices } from '../../house/filterParts';
import { leadStages } from '../leadStages';
import { type CustomerValues, formatCustomerFilter, myExclusive, myPrivate } from './formatCustomerFilter';

/**
 * Keys of the tables are fields of `CustomerValues`, so a choice lands where the formatter reads
 * it.
 */
type Key = keyof CustomerValues;

/** The status that a new customer gets. */
export const defaultStatus = 'KV601798771155664896386';

/**
 * Two options are not sent as their own ids. 我的私客 becomes the private attribute together with the
 * employee as agent, and 我的专享客 becomes `exclusiveEmployee`. Levels can be combined, so the
 * formatter takes the latter out of the list and still sends the rest. Filters with a `kvKey` list
 * no options here.
 */
const filter: FilterItem<Key>[] = [
  { label: '物业类型', key: 'propertyType', multiple: true, kvKey: dictionary.propertyType },
  {
    label: '客户',
    key: 'attributeId',
    ...among([myPrivate, '我的私客'], [customerAttributes.private, '私客'], [customerAttributes.public, '公客']),
  },
  { label: '状态', key: 'statusId', multiple: true, kvKey: dictionary.customerStatus },
  {
    label: '等级',
    key: 'levelId',
    multiple: true,
    ...among(
      [customerLevels.excellent, '优质客'],
      [myExclusive, '我的专享客'],
      [customerLevels.a, 'A级'],
      [customerLevels.b, 'B级'],
      [customerLevels.c, 'C级'],
      [customerLevels.unknown, '未知'],
    ),
  },
];

/**
 * Ids read as field and direction, such as `callNum:asc`. The id `none` gets no chip name from
 * `namesOf`.
 */
const sort: FilterOption[] = [
  { id: 'none', name: '默认排序' },
  { id: 'callSuccessRate:desc', name: '接通率从高到低' },
  { id: 'callSuccessRate:asc', name: '接通率从低到高' },
  { id: 'createTime:desc', name: '客户录入时间' },
  { id: 'callSuccessNum:desc', name: '接通数从高到低' },
  { id: 'callSuccessNum:asc', name: '接通数从低到高' },
  { id: 'callNum:desc', name: '沟通次数从高到低' },
  { id: 'callNum:asc', name: '沟通次数从低到高' },
  { id: 'entrustDate:desc', name: '委托时间从近到远' },
  { id: 'entrustDate:asc', name: '委托时间从远到近' },
  { id: 'followDate:desc', name: '跟进时间从近到远' },
  { id: 'followDate:asc', name: '跟进时间从远到近' },
  { id: 'perfectPoint:desc', name: '客户积分从多到少' },
  { id: 'perfectPoint:asc', name: '客户积分从少到多' },
];

/**
 * Many ids are ranges written as `min|max`, where `*` leaves an end open. What becomes of them
 * depends on the key: `size` and `budget` are split into two parameters, `comEstablishTime` is
 * turned into dates, and `callSuccessRate`, `perfectPoint` and `comCapital` go out as they stand.
 * The years of `comEstablishTime` need a number at both ends, hence `15|99`: a `*` there would
 * give an invalid date. For `followDate` the id is a number of days, and for `lockingId` the
 * formatter maps it to a flag.
 */
const other: FilterGroup<Key>[] = [
  days('委托日期', 'entrustDate2'),
  days('首次录入', 'createTime'),
  several('意向', 'intentionKv', { kvKey: dictionary.intention }),
  one(
    '带看',
    'looks',
    among(
      ['KV636873418087596032300', '1看'],
      ['KV636873433904316416189', '2看'],
      ['KV636873456436117504453', '3看'],
      ['KV63687347151883468818', '复看'],
      ['esNotExistFlag', '未带看'],
      ['esExistFlag', '已带看'],
    ),
  ),
  several('转自', 'keyType', among(['1-2', '400'], ['2-0', '预约'], ['4-0', '资源'], ['10-0', '电商'])),
  several('投放渠道', 'promotionSource', { kvKey: dictionary.promotionSource }),
  days('轨迹', 'finalTraceTime'),
  one('跟进', 'followDate', among([1, '今日未跟进'], [3, '3日未跟进'], [10, '10日未跟进'])),
  one(
    '通话',
    'callSuccessNum',
    among(
      ['*|*', '未拨打'],
      ['*|0', '未沟通'],
      ['1|*', '已沟通'],
      ['1|1', '接通1次'],
      ['3|3', '接通3次'],
      ['4|*', '接通3次以上'],
    ),
  ),
  one(
    '接通率',
    'callSuccessRate',
    among(['*|0.1', '低于10%'], ['0.11|0.5', '11-50%'], ['0.51|0.7', '51-70%'], ['0.71|*', '71%以上']),
  ),
  one('全号', 'isRealNumber', among([1, '无全号'], [2, '有全号'])),
  several('户型', 'roomNum', roomCounts),
  one('面积', 'size', houseAreas),
  one('预算', 'budget', totalPrices),
  several('来源', 'sourceKv', { kvKey: dictionary.source }),
  several('血型', 'bloodType', { kvKey: dictionary.bloodType }),
  several('星座', 'constellation', { kvKey: dictionary.constellation }),
  one(
    '客户积分',
    'perfectPoint',
    among(['*|10', '10分以下'], ['10|30', '10~30分'], ['30|60', '30~60分'], ['60|90', '60~90分'], ['90|*', '90分以上']),
  ),
  one(
    '成立时间',
    'comEstablishTime',
    among(['0|1', '1年内'], ['1|5', '1~5年'], ['5|10', '5~10年'], ['10|15', '10~15年'], ['15|99', '15年以上']),
  ),
  one(
    '注册资本',
    'comCapital',
    among(
      ['*|100', '100万以下'],
      ['100|200', '100-200万'],
      ['200|500', '200-500万'],
      ['500|1000', '500-1000万'],
      ['1000|*', '1000万以上'],
    ),
  ),
  one('锁客', 'lockingId', among(['1', '已锁定'], ['2', '未锁定'])),
];

/**
 * `entrustDate` counts days back from today, while `entrustDate2` among the other filters is a
 * range picked by hand. When both are set, the days win.
 */
const extraFilter: FilterItem<Key>[] = [
  { label: '所属', key: 'bsk', ...among([1, '本司客'], [2, '共享客']) },
  {
    label: '委托日',
    key: 'entrustDate',
    ...among([1, '当天'], [3, '3日内'], [5, '5日内'], [7, '7日内'], [15, '15日内'], [30, '30日内']),
  },
  { label: '跳公', key: 'toPublicType', ...among([1, '手动'], [2, '自动']) },
  {
    label: '沟通时长',
    key: 'totalCallTime',
    ...among(
      ['1|15', '1-15s'],
      ['16|30', '16-30s'],
      ['31|60', '31-60s'],
      ['61|120', '61-120s'],
      ['121|150', '120-150s'],
      ['151|*', '150s以上'],
    ),
  },
];

/** Names for the chips of what is chosen. Those of dictionary entries come from the backend. */
function namesOf(items: { key: string; options?: readonly FilterOption[] }[]): Record<string, string> {
  // Ids are unique only within their filter, so the key goes in front: 1 is `bsk1` for one filter
  // and `toPublicType1` for another. Ids of `keyType` stand alone, as do those added by hand in
  // `translate`. Filters without options add no names.
  const named = items.flatMap(({ key, options = [] }) =>
    options
      .filter(({ id }) => id !== 'none' && !String(id).startsWith('KV'))
      .map(({ id, name }) => [key === 'keyType' ? id : `${key}${id}`, name]),
  );
  // Should two pairs have the same key, the later one wins.
  return Object.fromEntries(named);
}

/**
 * The starting choice, private customers with the default status, is written three times: as
 * strings in `formatValue` and as lists of ids in the other two. A new default has to be set in
 * all of them. Names written out in `translate` belong to ids that the tables above do not offer,
 * such as `looks6` or `3-0`, and to the calls of `callProgress`. Stages are numbered from 1, so
 * the fourth entry of `leadStages` names `maintainProgress4`.
 */
export const customerFilters: FilterDefinition<'customerList', CustomerValues> = {
  filter,
  sort,
  other,
  extraFilter,
  init: {
    formatValue: { attributeId: String(customerAttributes.private), statusId: defaultStatus },
    initValue: { attributeId: [customerAttributes.private], statusId: [defaultStatus] },
    originValue: { attributeId: [customerAttributes.private], statusId: [defaultStatus] },
  },
  translate: {
    ...namesOf([...filter, ...extraFilter, { key: 'sort', options: sort }] as { key: string }[]),
    ...namesOf(other.map(({ key, data }) => ({ key, ...data[0] }))),
    looks6: '已意向',
    looks7: '已认购',
    '3-0': '网站用户',
    '5-0': '加盟',
    '6-0': '出售',
    '7-0': '求购',
    '8-0': '出租',
    '9-0': '求租',
    '0-0': '拨号盘',
    callsThreeMin: '3min',
    callsThreeHour: '3h',
    callsSixHour: '6h',
    callsOneDay: '24h',
    callsTwoDay: '48h',
    ...Object.fromEntries(leadStages.map((name, i) => [`maintainProgress${i + 1}`, name])),
  },
  formatFilter: formatCustomerFilter,
};
