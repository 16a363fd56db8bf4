/*
 * Describes the filters and sort orders of the listings and turns what was chosen into request
 * parameters. Entries of `filter` and `other` name a key of `SecondHouseValues`, and
 * `formatFilter` reads the choices back from those keys. It builds its result field by field, so a
 * new filter needs its key in the type, an entry here and a line there; without the last it would
 * be shown but not sent.
 */
import { transactionTypes, validStatus } from '@/api/record/secondHouse/secondHouse';
import { among, days, one, several } from '@/components/filter/definitionParts';
import type { BarValues, FilterDefinition, OptionId } from '@/components/filter/FilterDefinition';
import { joined, timeRange } from '@/components/filter/filterQuery';
import { toPlace } from '@/components/picker/city/place';
import type { DateRange } from '@/components/picker/date/DateRangePicker';
import { dictionary } from '../dictionary';
import { callsOf, houseAreas, roomCounts, totalPrices, unitPrices } from '../house/filterParts';
import { transactions } from './listingTexts';

export interface SecondHouseValues extends BarValues {
  /** A community by its number, or a text to search for. */
  fuzzyObj?: { id?: string | null; text: string } | null;
  buildingName?: string;
  /** As it is spoken: floor and room in two to four digits. */
  roomNumber?: string;
  /** The chosen quick tags, by which the list can't be filtered yet. */
  extra?: number[];
  houseStatusId?: OptionId[];
  salePriceSum?: OptionId[];
  houseArea?: OptionId[];
  room?: OptionId[];
  /**
   * First and last day; both count in full, so the range is sent from 00:00:00 of the first to
   * 23:59:59 of the last.
   */
  entrustDate?: DateRange;
  keyFlag?: OptionId[];
  /**
   * The ids are the keys of `transactions`, and so texts.
   */
  transactionType?: OptionId[];
  salePriceAvg?: OptionId[];
  decorateType?: OptionId[];
  houseUse?: OptionId[];
  /**
   * A lowest and a highest count around "|", with "*" for an open end, as in '1|3'. '*|*' stands
   * for never dialled and is sent as `callNum` '*|0' instead.
   */
  callSuccessNum?: OptionId[];
}

/**
 * `init` needs it in two forms: as chosen ids, and joined into the text that `formatFilter` would
 * send.
 */
const valid = { houseStatusId: [validStatus] };

export const secondHouseFilters: FilterDefinition<'secondHouseList', SecondHouseValues> = {
  filter: [
    { label: '状态', key: 'houseStatusId', multiple: true, kvKey: dictionary.listingStatus },
    { label: '售价', key: 'salePriceSum', ...totalPrices },
    { label: '面积', key: 'houseArea', ...houseAreas },
    { label: '户型', key: 'room', multiple: true, ...roomCounts },
  ],
  other: [
    days('委托日期', 'entrustDate'),
    one('钥匙', 'keyFlag', among([0, '无钥匙'], [1, '有钥匙'])),
    one('交易类型', 'transactionType', among(...Object.entries(transactions))),
    one('均价', 'salePriceAvg', unitPrices),
    several('装修', 'decorateType', { kvKey: dictionary.decorateType }),
    several('房屋用途', 'houseUse', { kvKey: dictionary.propertyType }),
    one(
      '通话',
      'callSuccessNum',
      among(
        ['*|*', '未拨打'],
        ['*|0', '未沟通'],
        ['1|*', '已沟通'],
        ['1|1', '接通1次'],
        ['1|3', '接通1-3次'],
        ['4|*', '接通3次以上'],
      ),
    ),
  ],
  sort: [
    { id: 'none', name: '默认-委托时间倒序' },
    { id: 'updateTime:asc', name: '更新日期正序' },
    { id: 'updateTime:desc', name: '更新日期倒序' },
    { id: 'salePriceAvg:desc', name: '均价从高到低' },
    { id: 'salePriceAvg:asc', name: '均价从低到高' },
    { id: 'salePriceSum:desc', name: '总价从高到低' },
    { id: 'salePriceSum:asc', name: '总价从低到高' },
    { id: 'houseArea:desc', name: '面积从高到低' },
    { id: 'houseArea:asc', name: '面积从低到高' },
    { id: 'salePriceSumChange:asc', name: '售价降价从高到低' },
    { id: 'rentPriceSumChange:asc', name: '租金降价从高到低' },
  ],
  init: { formatValue: { houseStatusId: valid.houseStatusId.join() }, initValue: valid, originValue: valid },
  // The values named here need more than joining. What the result doesn't mention, such as
  // `extra`, is left out of the request.
  formatFilter({ codes, fuzzyObj, entrustDate, keyFlag, callSuccessNum, ...values }) {
    // Worked out ahead of the result because the sort order depends on it. Only rent chosen alone,
    // '2', turns 'salePriceAvg:desc' into 'rentPriceAvg:desc'; with '3' the sale price stays.
    const transactionType = joined(values.transactionType);
    const sort = joined(values.sort);
    return {
      ...toPlace(codes),
      ...(fuzzyObj?.id ? { residentialQuarterNo: fuzzyObj.id } : { fuzzySearch: fuzzyObj?.text || undefined }),
      buildingName: values.buildingName,
      ...roomOf(values.roomNumber),
      houseStatusId: joined(values.houseStatusId),
      salePriceSum: joined(values.salePriceSum),
      houseArea: joined(values.houseArea),
      room: joined(values.room),
      transactionType,
      salePriceAvg: joined(values.salePriceAvg),
      decorateType: joined(values.decorateType),
      houseUse: joined(values.houseUse),
      entrustDate: timeRange(entrustDate),
      keyFlag: keyFlag?.length ? Number(keyFlag[0]) : undefined,
      ...callsOf(callSuccessNum),
      // What is for rent has no other price.
      sort: transactionType === String(transactionTypes.rent) ? sort?.replace(/^salePrice/, 'rentPrice') : sort,
    };
  },
};

/** "03" is a room, "203" room 3 on floor 2, "1203" room 3 on floor 12. */
function roomOf(text = '') {
  // The last two digits are the room and up to two before them the floor: '203' splits into '2'
  // and '03'. Other texts, such as '12A', match nothing and leave both parameters undefined.
  const [, floor, room] = text.match(/^(\d{0,2})(\d{2})$/) ?? [];
  // The empty floor of "03" is tested before `Number`, which would make it floor 0.
  return { floorNum: floor ? Number(floor) : undefined, roomNumber: room ? Number(room) : undefined };
}
