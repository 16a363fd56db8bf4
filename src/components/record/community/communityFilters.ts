/*
 * Describes the filter bar of the community list and translates its values into search parameters.
 * The bar stores what was chosen under the `key` of each filter, in the shape of
 * `CommunityValues`; `formatFilter` then renames some keys, joins lists of options into one text
 * and turns building ages into years.
 */
import dayjs from 'dayjs';
import { among, one, several } from '@/components/filter/definitionParts';
import type { BarValues, FilterDefinition, OptionId } from '@/components/filter/FilterDefinition';
import { joined } from '@/components/filter/filterQuery';
import { toPlace } from '@/components/picker/city/place';
import { dictionary } from '../dictionary';
import { houseAreas, unitPrices } from '../house/filterParts';

interface CommunityValues extends BarValues {
  fuzzySearch?: string;
  propertyType?: OptionId[];
  decorateType?: OptionId[];
  averagePrice?: OptionId[];
  area?: OptionId[];
  buildHeight?: OptionId[];
  constructionYear?: OptionId[];
}

export const communityFilters: FilterDefinition<'communityList', CommunityValues> = {
  filter: [
    { label: '类型', key: 'propertyType', multiple: true, kvKey: dictionary.propertyType },
    { label: '装修', key: 'decorateType', multiple: true, kvKey: dictionary.decorateType },
    { label: '均价', key: 'averagePrice', ...unitPrices },
  ],
  other: [
    one('面积', 'area', houseAreas),
    several('建筑高度', 'buildHeight', { kvKey: dictionary.buildHeight }),
    one(
      '建造年份',
      'constructionYear',
      among(['0|3', '3年内'], ['3|5', '3-5年'], ['5|10', '5-10年'], ['10|100', '10年以上']),
    ),
  ],
  sort: [
    { id: 'none', name: '默认排序' },
    { id: 'createTime:asc', name: '录入日期正序' },
    { id: 'createTime:desc', name: '录入日期倒序' },
    { id: 'updateTime:asc', name: '更新日期正序' },
    { id: 'updateTime:desc', name: '更新日期倒序' },
    { id: 'saleAveragePrice:desc', name: '均价从高到低' },
    { id: 'saleAveragePrice:asc', name: '均价从低到高' },
    { id: 'saleNum:desc', name: '在售数从高到低' },
    { id: 'saleNum:asc', name: '在售数从低到高' },
  ],
  // Bar and search use different names: `area` leaves as `houseArea`, `averagePrice` as
  // `saleAveragePrice`, and `toPlace` splits `codes`, so that '320500|320571' gives city 320500
  // and area 320571. A filter added above has to be named here too, or its value doesn't reach the
  // search.
  formatFilter: ({ codes, fuzzySearch, area, averagePrice, constructionYear, ...values }) => ({
    ...toPlace(codes),
    fuzzySearch,
    houseArea: joined(area),
    saleAveragePrice: joined(averagePrice),
    constructionYear: yearsOf(constructionYear),
    propertyType: joined(values.propertyType),
    decorateType: joined(values.decorateType),
    buildHeight: joined(values.buildHeight),
    sort: joined(values.sort),
  }),
};

/** Turns a range of ages into one of years of construction. */
function yearsOf([ages]: OptionId[] = []): string | undefined {
  // No chosen age means no limit on the years. Options after the first are ignored.
  if (!ages) return;
  const [from, to] = String(ages).split('|');
  // The ends swap places, since the greater age gives the earlier year: in 2025 the ages '3|5'
  // become 2025 - 5 = 2020 and 2025 - 3 = 2022, so '2020|2022'.
  const now = dayjs().year();
  return `${now - Number(to)}|${now - Number(from)}`;
}
