/*
 * Pages through a mocked two-page list to show that a row beyond the first page is found, and that
 * a row on neither page is reported as a failure once.
 */
import type { RequestOptions } from '@/api/request';
import { resolveReadFirst, rowFirst } from './readFirst';

/**
 * With 99 rows a page, 99 < 150 asks for page 2, and 198 ends the search.
 */
const mockPages: Record<number, object> = {
  1: { records: [{ id: '1', dealPrice: 1 }], total: 150 },
  2: { records: [{ id: '2', dealPrice: 2 }], total: 150 },
};
jest.mock('@/api/request', () => ({
  request({ params, success, final }: RequestOptions<'dealList'>) {
    success?.(mockPages[(params as { current: number }).current] as never, {});
    final?.(true);
  },
}));

test.each([
  ['on a later page', '2', [{ dealPrice: 2 }], 0],
  ['that is gone', '3', [undefined], 1],
])('a row %s', (_, id, sent, failures) => {
  const [fail, done] = [jest.fn(), jest.fn()];
  const first = rowFirst(
    'dealList',
    { houseNo: 'BNH1' },
    (row) => row.id === id,
    ({ dealPrice }) => ({ dealPrice }),
  );
  resolveReadFirst(first, fail, done);
  expect(done.mock.calls.map(([change]) => change)).toEqual(sent);
  expect(fail).toHaveBeenCalledTimes(failures);
});
