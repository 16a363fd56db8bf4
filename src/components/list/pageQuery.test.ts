/*
 * Checks both directions of a paged list request: `pageQuery` turns what a screen asks for into
 * paging and order fields, and `readPage` finds rows and total in answers of different shapes.
 */
import { pageQuery, readPage } from './pageQuery';

const orders = [{ asc: true, column: '`price`' }];

test.each([
  ['a search index by last change', {}, { isEs: true }, { sort: 'updateTime:desc|id:desc' }],
  ['a search index as asked', { sort: 'createTime:desc', orders }, { isEs: true }, { sort: 'createTime:desc|id:desc' }],
  ['a table by last change', { sort: 'x:asc' }, {}, { orders: [{ asc: false, column: '`update_time`' }] }],
  ['a table as asked', { orders }, {}, { orders }],
  ['nothing', { sort: 'x:asc', orders }, { hiddenSort: true }, {}],
  ['its own page size', { size: 50 }, { hiddenSort: true }, { size: 50 }],
])('orders %s', (_, params, kind, expected) => {
  // The parameters are spread over the paging, so `size: 50` replaces `size` alone and `pageSize`
  // stays 15.
  expect(pageQuery(params, { page: 2, size: 15, ...kind })).toEqual({
    pageIndex: 2,
    current: 2,
    size: 15,
    pageSize: 15,
    ...expected,
  });
});

// Given key names replace the usual ones without falling back to them: `records` is ignored when
// `logs` is asked for. `pages` comes through only where the answer has no total.
test.each([
  [{ records: [1], total: 3 }, {}, { rows: [1], total: 3 }],
  [{ data: [1], totalNum: '3' }, {}, { rows: [1], total: 3 }],
  [
    { logs: [1], sum: 3, records: [2], total: 9 },
    { resultKey: 'logs', totalKey: 'sum' },
    { rows: [1], total: 3 },
  ],
  [
    { records: [2], total: 9 },
    { resultKey: 'logs', totalKey: 'sum' },
    { rows: [], total: 0 },
  ],
  [[], {}, { rows: [], total: 0 }],
  [{ records: [1], pages: 3 }, {}, { rows: [1], total: 0, pages: 3 }],
  [{ records: [1], pages: 3, total: 1 }, {}, { rows: [1], total: 1 }],
])('reads a page from %j', (data, keys, expected) => {
  expect(readPage(data, keys)).toEqual(expected);
});
