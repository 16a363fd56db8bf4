/*
 * Checks `page` on three rows: a table of parameters with the ids expected from each, then the
 * total. The cases also show how filters are written, such as "|" between the ends of a range and
 * "*" for an open end.
 */
import { type Filters, page } from './paging';

/**
 * The prices differ in their number of digits on purpose of the range cases: as texts, "1000"
 * would come before "90".
 */
const rows = [
  {
    id: 1,
    city: '320500',
    price: 90,
    from: 50,
    to: 90,
    name: '湖滨苑',
    tags: '1|2',
    updateTime: '2026-03-01 10:00:00',
  },
  {
    id: 2,
    city: '320500',
    price: 100,
    from: 90,
    to: 120,
    name: '湖东公馆',
    tags: '3',
    updateTime: '2026-03-03 10:00:00',
  },
  {
    id: 3,
    city: '320200',
    price: 1000,
    from: 130,
    to: 200,
    name: '蠡湖香颂',
    tags: '',
    updateTime: '2026-03-02 10:00:00',
  },
];
const filters: Filters<(typeof rows)[number]> = {
  oneOf: ['city', 'tags'],
  between: ['price', 'updateTime'],
  overlap: [['from', 'to']],
  text: { keyword: ['name'] },
};

// The ids are compared in order, so the cases check sorting as well. For the range from 90 to 110,
// row 1 counts because it ends at exactly 90, while row 3 starts at 130 and drops out.
test.each([
  ['nothing asked', {}, [1, 2, 3]],
  ['an empty value narrows nothing', { city: '', price: null, keyword: '' }, [1, 2, 3]],
  ['one of several values', { city: '320200,320100' }, [3]],
  ['a field that holds several values', { tags: '2|9' }, [1]],
  ['a field without a value', { tags: 'esNotExistFlag' }, [3]],
  ['a field with any value', { tags: 'esExistFlag' }, [1, 2]],
  ['ranges that have something in common', { from: '90', to: '110' }, [1, 2]],
  ['a range of numbers, ends included', { price: '90|100' }, [1, 2]],
  ['a range open below', { price: '*|99' }, [1]],
  ['a range open above compares by size, not by letters', { price: '100|*' }, [2, 3]],
  ['a range of times', { updateTime: '2026-03-02 00:00:00|2026-03-02 23:59:59' }, [3]],
  ['text', { keyword: ' 湖东 ' }, [2]],
  ['sort text', { sort: 'city:asc|id:desc' }, [3, 2, 1]],
  ['database columns', { orders: [{ asc: false, column: '`update_time`' }] }, [2, 3, 1]],
  ['orders that came in a query', { orders: [{ asc: 'true', column: 'price' }] }, [1, 2, 3]],
  ['second page', { current: 2, size: 2 }, [3]],
  ['second page of a search index, as texts', { pageIndex: '2', pageSize: '1' }, [2]],
  ['past the end', { current: 9 }, []],
])('%s', (_case, params, ids) => {
  expect(page(rows, params, filters).records.map(({ id }) => id)).toEqual(ids);
});

test('the total counts what the filters leave, not the page', () => {
  // Two rows are in this city but the page holds one, so a total of 1 would mean that it was
  // counted after the cut.
  expect(page(rows, { city: '320500', size: 1 }, filters)).toMatchObject({ total: 2, current: 1, pageIndex: 1 });
});
