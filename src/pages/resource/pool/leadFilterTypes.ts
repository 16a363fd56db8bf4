/*
 * Defines the choices that leads of each kind can be narrowed by. Small items are built first and
 * then combined into `leadFilterTypes`, where one entry pairs the id of a kind with its own list
 * of items. `cornucopiaFilters` hands that list to the filter as its types, and its `formatFilter`
 * calls `isOffered` to drop values that the current kind doesn't show. The option ids go into the
 * query or are compared there, so they have to change together with that code.
 */
import { among, several } from '@/components/filter/definitionParts';
import type { FilterItem, FilterOption, OptionId } from '@/components/filter/FilterDefinition';
import { dictionary } from '@/components/record/dictionary';
import type { LeadValues } from './leadListStart';

type Key = keyof LeadValues;
type Item = FilterItem<Key>;

/**
 * Shared by the plain item below and the one inside `more`, so both fill `relevanceId` with the
 * same ids; `existence` in `cornucopiaFilters` tests for 1.
 */
const taken = among([1, '已转'], [2, '未转']);
const relevanceId: Item = { label: '状态', key: 'relevanceId', ...taken };
/**
 * Ids 0 and 1 go into the query as they are, while 2 and 3 are turned into other fields by
 * `numbersInIndex` and `numbersOfVisitors`.
 */
const trueFlag: Item = {
  label: '号码',
  key: 'trueFlag',
  companyOnly: true,
  options: [
    ...among(['1', '实号'], ['0', '虚号']).options,
    { id: '2', name: '虚号转实号', special: true },
    { id: '3', name: '虚号排序', special: true },
  ],
};
const share: Item = { label: '共享', key: 'share', ...among([1, '已共享'], [2, '未共享']) };
const houseType: Item = { label: '房源', key: 'houseType', ...among(['1', '小区'], ['2', '新房'], ['3', '二手房']) };
/**
 * Each id is a range in seconds with both ends included and `*` for an open end: 15 falls in the
 * first, 16 in the second.
 */
const callTime: Item = {
  label: '通话时间',
  key: 'callTime',
  ...among(
    ['*|15', '15秒内'],
    ['16|30', '16-30秒'],
    ['31|60', '31-60秒'],
    ['61|120', '1-2分钟'],
    ['121|180', '2-3分钟'],
    ['181|600', '3-10分钟'],
    ['601|*', '10分钟以上'],
  ),
};
const application: Item = {
  label: '注册平台',
  key: 'application',
  multiple: true,
  ...among(
    ['pc', 'PC站'],
    ['mobile', 'M站'],
    ['wechat', '微信小程序'],
    ['baidu', '百度小程序'],
    ['alipay', '阿里小程序'],
    ['douyin', '抖音小程序'],
  ),
};
const callState: Item = { label: '状态', key: 'callState', ...among(['已接通', '已接通'], ['未接通', '未接通']) };
const origin: Item = {
  label: '来源',
  key: 'origin',
  ...among(
    [1, '房源'],
    [2, '客源'],
    [3, '群呼'],
    [4, '新网站用户'],
    [5, '新网站用户2'],
    [6, '新网站用户3'],
    [7, '高德来电'],
    [8, '智慧AI'],
  ),
};
const more: Item = {
  label: '更多',
  key: 'more',
  useValueKeys: ['relevanceId'],
  children: [
    several('促销', 'pt', { kvKey: dictionary.promotionStatus }),
    { label: '状态', key: 'relevanceId', data: [{ type: 'options', ...taken }] },
  ],
};

/** The kinds of lead that can be looked for, each with its filters. */
export const leadFilterTypes: readonly (FilterOption & { filter: readonly Item[] })[] = [
  { name: '全部', id: 'none', filter: [relevanceId, trueFlag, houseType, share] },
  { name: '预约用户', id: '2-0', filter: [relevanceId, houseType, share] },
  { name: '网站用户', id: '3-0', filter: [relevanceId, houseType, application] },
  { name: '资源', id: '4-0', filter: [houseType, trueFlag, more] },
  { name: '被叫', id: '1-2', filter: [relevanceId, houseType, callTime] },
  { name: '主叫', id: '1-1', filter: [callState, origin, houseType, callTime] },
  { name: '加盟', id: '5-0', filter: [relevanceId, trueFlag, houseType, share] },
  { name: '房东-出租', id: '8-0', filter: [relevanceId, share] },
  { name: '房东-出售', id: '6-0', filter: [relevanceId, share] },
  { name: '求购', id: '7-0', filter: [relevanceId, share] },
  { name: '求租', id: '9-0', filter: [relevanceId, share] },
  // The backend's names for these have no sub-type.
  { name: '高德来电', id: '7', filter: [relevanceId, trueFlag, houseType, share] },
  { name: '估价-出售', id: '10', filter: [relevanceId, trueFlag, houseType, share] },
];

/** Whether the user can see and change this choice while leads of the kind are shown. */
export function isOffered(key: Key, kind: OptionId = 'none'): boolean {
  // A missing kind counts as `none`, and an unknown one has no items, so the answer is false.
  // Children count too: `pt` is found inside `more` for 4-0, but not for 3-0.
  const items = leadFilterTypes.find(({ id }) => id === kind)?.filter ?? [];
  return items.some((item) => item.key === key || ('children' in item && item.children.some((one) => one.key === key)));
}
