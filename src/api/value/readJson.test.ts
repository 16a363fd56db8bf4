/*
 * Checks that null is dropped from parsed records and their lists, and that unusable input reads
 * as empty.
 */
import { readJson, readList } from './readJson';

test.each<[string, string, unknown]>([
  ['fields', '{"name":null,"sex":"女","base":{"id":1,"phone":null}}', { sex: '女', base: { id: 1 } }],
  ['rows', '{"list":[null,{"id":1},null],"only":[null]}', { list: [{ id: 1 }], only: [] }],
  ['plain values, by their place', '{"prices":[1,null,3]}', { prices: [1, null, 3] }],
  ['what only looks empty', '{"a":0,"b":"","c":false,"d":[],"e":{}}', { a: 0, b: '', c: false, d: [], e: {} }],
])('null is missing: %s', (_, text, expected) => {
  const content = readJson(text);
  // Strict, because `toEqual` would also accept a field that is present but undefined.
  expect(content).toStrictEqual(expected);
});

test.each(['', '{"a":', 'null', '7', undefined, null])('%j holds nothing', (text) => {
  expect(readJson(text)).toEqual({});
  expect(readList(text)).toEqual([]);
});
