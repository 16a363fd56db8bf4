import { packageChanges, scopesOf, typedDiscount } from './packageChanges';
import { scopeGroups } from './scopeGroups';

const offer = { resourceNum: '10', price: '80', originPrice: '100' };
const scopes = scopesOf([{ id: '320500' }, { id: '320200' }], [{ id: 'AC1' }]);

test('each new offer goes to every city, then to every company', () => {
  const { errors, changes } = packageChanges(
    [
      { tempId: 1, ...offer },
      { tempId: 2, ...offer, price: '70' },
    ],
    scopes,
  );
  expect(errors).toEqual([]);
  const to = ['320500', '320200', 'AC1'];
  expect(changes.map((one) => 'typeId' in one && [one.price, one.typeId])).toEqual(
    ['80', '70'].flatMap((price) => to.map((typeId) => [price, typeId])),
  );
  expect(packageChanges([offer], [])).toEqual({ errors: ['请至少选择一个适用类型'], changes: [] });
});

test('stored offers are removed or written again, and count where they stand', () => {
  const scope = { type: 2, typeId: '320500' } as const;
  const stored = { id: 'RC2', ...offer, price: 0 };
  const { errors, changes } = packageChanges([{ id: 'RC1', ...offer, deleteFlag: true }, stored], [scope]);
  expect(errors).toEqual([]);
  expect(changes).toEqual([
    { id: 'RC1', deleteFlag: true },
    { ...stored, ...scope },
  ]);
  expect(
    packageChanges([stored, { ...stored, id: 'RC3', price: '0' }], [scope], [{ ...stored, price: 90 }]).changes,
  ).toEqual([stored, { ...stored, id: 'RC3', price: '0' }].map((one) => ({ ...one, ...scope })));
  expect(packageChanges([stored], [scope], [{ ...stored, resourceNum: 10 }]).changes).toEqual([]);
  const wrong = ['', '1.5', '-1', ' 1'].map((price) => ({ ...offer, price }));
  expect(packageChanges([{ id: 'RC1', deleteFlag: true }, ...wrong], [scope]).errors).toEqual(
    [2, 3, 4, 5].map((at) => `资源包${at}填写错误`),
  );
});

test.each([
  ['85', '100', 8.5],
  [80, 100, 8],
  ['100', '100', 0],
  ['120', '100', 0],
  ['8.5', '10', 0],
  ['', '100', 0],
])('%s of %s is a discount of %s', (price, originPrice, discount) =>
  expect(typedDiscount({ price, originPrice })).toBe(discount),
);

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
