/*
 * Checks how editor rows become the changes that are sent, which input is refused, how the typed
 * discount is worked out and how loaded offers are grouped. The helpers are pure, so the tests
 * call them directly with small literal lists.
 */
import { newRow, packageChanges, rowsOf, scopesOf, typedDiscount, wrongRows } from './packageChanges';
import { scopeGroups } from './scopeGroups';

const offer = { resourceNum: '10', price: '80', originPrice: '100' };
/**
 * The id passed in is a local one, which the tests below expect to be absent from what is sent.
 */
const added = (id: string, price = '80') => ({ ...newRow(id), ...offer, price });

// Two offers for three scopes make six changes: the one at 80 for all three, then the one at 70.
test('each new offer goes to every city, then to every company', () => {
  const scopes = scopesOf([{ id: '320500' }, { id: '320200' }], [{ id: 'AC1' }]);
  const changes = packageChanges([added('1'), added('2', '70')], scopes);
  const to = ['320500', '320200', 'AC1'];
  expect(changes.map((one) => 'typeId' in one && [one.price, one.typeId, one.id])).toEqual(
    ['80', '70'].flatMap((price) => to.map((typeId) => [price, typeId, undefined])),
  );
});

// RC1 is flagged and RC2 is kept, so its numbers go back as received. The row at 70 is unknown to
// `stored` and goes without an id. RC3 is missing from the rows, so its deletion comes last.
test('stored offers are removed or written again, and new ones are made', () => {
  const scope = { type: 2, typeId: '320500' } as const;
  const stored = rowsOf([1, 2, 3].map((id) => ({ id: `RC${id}`, resourceNum: 10, price: 80, originPrice: 100 })));
  const [first, second] = stored;
  if (!first || !second) throw new Error();
  expect(packageChanges([{ ...first, deleteFlag: true }, second, added('1', '70')], [scope], stored)).toEqual([
    { id: 'RC1', deleteFlag: true },
    { id: 'RC2', resourceNum: 10, price: 80, originPrice: 100, ...scope },
    { ...offer, price: '70', ...scope },
    { id: 'RC3', deleteFlag: true },
  ]);
});

test('amounts are whole numbers, and offers count where they stand', () => {
  const scopes = scopesOf([{ id: '320500' }], []);
  const rows = ['', '1.5', '-1', ' 1', '0'].map((price, at) => added(String(at), price));
  // The deleted blank row isn't checked but still takes place 1. The four bad prices are therefore
  // reported at 2 to 5, and '0' at place 6 passes.
  expect(wrongRows([{ ...newRow(), deleteFlag: true }, ...rows], scopes)).toEqual(
    [2, 3, 4, 5].map((at) => `资源包${at}填写错误`),
  );
  // A missing scope is reported alone, before the rows are looked at.
  expect(wrongRows(rows, [])).toEqual(['请至少选择一个适用类型']);
});

test.each([
  ['85', '100', 8.5],
  ['100', '100', 0],
  ['120', '100', 0],
  ['8.5', '10', 0],
  ['', '100', 0],
])('%s of %s is a discount of %s', (price, originPrice, discount) =>
  expect(typedDiscount({ ...newRow(), price, originPrice })).toBe(discount),
);

// 310100 comes before 320500, and in the latter 20 comes before 100. Codes that aren't numeric
// share the last place and keep their order.
test('cities stand before companies, by their codes, and offers by their size', () => {
  const offers = [
    { id: '1', type: 1, typeId: 'AC2', resourceNum: 30 },
    { id: '2', type: 2, typeId: '320500', typeIdName: '苏州', resourceNum: 100 },
    { id: '3', type: 2, typeId: '310100', typeIdName: '上海' },
    { id: '4', type: 1, typeId: 'SZ_000' },
    { id: '5', type: 2, typeId: '320500', typeIdName: '苏州', resourceNum: 20 },
  ] as const;
  expect(scopeGroups(offers).map(({ name, childs }) => [name, ...childs.map(({ id }) => id)])).toEqual([
    ['上海', '3'],
    ['苏州', '5', '2'],
    ['未知', '1'],
    ['平台', '4'],
  ]);
});
