/*
 * Defines the filter bar of the new house list: its main filters, further ones, sort orders and
 * preset choice. What the user picks is held as NewHouseValues, and `formatFilter` turns that into
 * the query parameters, joining lists by commas, renaming some keys and working out delivery dates
 * from the current day.
 */
import dayjs from 'dayjs';
import { among, one, several } from '@/components/filter/definitionParts';
import type { BarValues, FilterDefinition, OptionId } from '@/components/filter/FilterDefinition';
import { joined } from '@/components/filter/filterQuery';
import { toPlace } from '@/components/picker/city/place';
import { dictionary } from '../dictionary';
import { houseAreas, totalPrices, unitPrices } from '../house/filterParts';

/**
 * Choices are lists even where a single option can be picked; the place codes and the sort order
 * come from BarValues.
 */
export interface NewHouseValues extends BarValues {
  fuzzySearch?: string;
  sellStatus?: OptionId[];
  ownPromotionStatus?: OptionId[];
  totalPrice?: OptionId[];
  deliveryTime?: OptionId[];
  propertyType?: OptionId[];
  decorateType?: OptionId[];
  averagePrice?: OptionId[];
  area?: OptionId[];
}

/**
 * The statuses chosen at the start. They are needed in two shapes below: as a list for the chosen
 * values, and joined by commas for the formatted one.
 */
const onSale = { sellStatus: ['KV62243898881631846411', 'KV622439012455415808545', 'KV647026917202984960112'] };

export const newHouseFilters: FilterDefinition<'newHouseList', NewHouseValues> = {
  filter: [
    { label: '新房状态', key: 'sellStatus', multiple: true, kvKey: dictionary.sellStatus },
    { label: '促销状态', key: 'ownPromotionStatus', multiple: true, kvKey: dictionary.promotionStatus },
    { label: '售价', key: 'totalPrice', ...totalPrices },
    { label: '交房', key: 'deliveryTime', ...among(['1', '现房'], ['2', '准现房'], ['3', '期房']) },
  ],
  other: [
    several('物业类型', 'propertyType', { kvKey: dictionary.propertyType }),
    several('装修', 'decorateType', { kvKey: dictionary.decorateType }),
    one('均价', 'averagePrice', unitPrices),
    one('面积', 'area', houseAreas),
  ],
  sort: [
    { id: 'none', name: '默认排序' },
    { id: 'createTime:asc', name: '录入日期正序' },
    { id: 'createTime:desc', name: '录入日期倒序' },
    { id: 'averagePrice:desc', name: '均价从高到低' },
    { id: 'averagePrice:asc', name: '均价从低到高' },
    { id: 'referencePrice:desc', name: '总价从高到低' },
    { id: 'referencePrice:asc', name: '总价从低到高' },
    { id: 'dynamicTime:desc', name: '动态更新时间从近到远' },
    { id: 'dynamicTime:asc', name: '动态更新时间从远到近' },
    { id: 'commission:desc', name: '佣金从高到低' },
    { id: 'commission:asc', name: '佣金从低到高' },
  ],
  init: { formatValue: { sellStatus: onSale.sellStatus.join() }, initValue: onSale, originValue: onSale },
  // Only what is named here is sent, so a new filter needs a line of its own. `totalPrice` goes
  // out as `referencePrice`, `area` as `houseArea`, and `codes` as the fields of a place.
  formatFilter: ({ codes, fuzzySearch, totalPrice, area, deliveryTime, ...values }) => ({
    ...toPlace(codes),
    fuzzySearch,
    sellStatus: joined(values.sellStatus),
    ownPromotionStatus: joined(values.ownPromotionStatus),
    propertyType: joined(values.propertyType),
    decorateType: joined(values.decorateType),
    averagePrice: joined(values.averagePrice),
    referencePrice: joined(totalPrice),
    houseArea: joined(area),
    deliveryTime: deliveredIn(deliveryTime),
    sort: joined(values.sort),
  }),
};

/** Ready by today, within the next six months, or later. */
function deliveredIn([stage]: OptionId[] = []): string | undefined {
  // Read once, so that the stages share one day; the clock is read on each call.
  const today = dayjs();
  const start = (day: dayjs.Dayjs) => day.startOf('day').format('YYYY-MM-DD HH:mm:ss');
  const end = (day: dayjs.Dayjs) => day.endOf('day').format('YYYY-MM-DD HH:mm:ss');
  // dayjs returns a new date and leaves `today` as it was. A day that the sixth month lacks
  // becomes its last: 31 August leads to the end of February.
  const nearlyReady = today.add(6, 'month');
  // An asterisk leaves that side open. Stages meet without overlapping: on 15 March 2025 the first
  // ends that night, the second runs from 16 March through 15 September, and the third starts on
  // 16 September.
  if (stage === '1') return `*|${end(today)}`;
  if (stage === '2') return `${start(today.add(1, 'day'))}|${end(nearlyReady)}`;
  // With no stage, or another one, nothing is returned and the delivery time stays undefined.
  if (stage === '3') return `${start(nearlyReady.add(1, 'day'))}|*`;
}
