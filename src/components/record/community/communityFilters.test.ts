/*
 * Checks how the values of the filter bar become search parameters, with a fixed clock because
 * ages are turned into years of construction.
 */
import { communityFilters } from './communityFilters';

// Months count from 0, so 5 is June; mid-year the year is the same in every time zone.
beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 5, 1) }));
afterAll(() => jest.useRealTimers());

test('filters read in the terms of the search', () => {
  const params = communityFilters.formatFilter(
    {
      codes: '320500|320571',
      fuzzySearch: '湖',
      area: ['70|90'],
      averagePrice: ['15000|20000'],
      constructionYear: ['3|5'],
      propertyType: ['KV1', 'KV2'],
      sort: ['createTime:asc'],
    },
    'me',
  );
  expect(params).toEqual({
    cityCode: '320500',
    areaCode: '320571',
    fuzzySearch: '湖',
    houseArea: '70|90',
    saleAveragePrice: '15000|20000',
    constructionYear: '2020|2022',
    propertyType: 'KV1,KV2',
    sort: 'createTime:asc',
  });
  // `toEqual` ignores keys that are undefined, so the filters left out needn't be listed.
  expect(communityFilters.formatFilter({ constructionYear: ['10|100'] }, 'me')).toEqual({
    constructionYear: '1925|2015',
  });
});
