/*
 * Runs `enrich` on one row at a time and checks the names and records that it writes into that
 * same row.
 */
import { enrich } from './enrich';
import { women } from './value/toUri';

/**
 * RD1 has no `name`: alone it gives an undefined `noName`, while among several its
 * `residentialQuartersName` fills the name in `noInfo`.
 */
const names = {
  EP1: { name: '王芳', photo: 'https://x/1.png' },
  EP2: { name: '李娜', gender: '女' },
  RD1: { residentialQuartersName: '湖畔花园' },
  KV1: { name: '精装' },
  '320500': { name: '苏州' },
};

// A value with several ids gives a list even if one is found: of EP9|EP2 only EP2 remains, still
// in an array.
test.each<[string, Record<string, unknown>, string, Record<string, unknown>]>([
  [
    'one employee',
    { by: 'EP1' },
    'by',
    { byName: '王芳', byInfo: { name: '王芳', photo: { uri: 'https://x/1.png' } } },
  ],
  ['a dictionary entry', { kind: 'KV1' }, 'kind', { kindName: '精装' }],
  ['a number', { city: 320500 }, 'city', { cityName: '苏州' }],
  ['an unknown id', { by: 'EP9' }, 'by', {}],
  ['one community, which keeps its own name', { no: 'RD1' }, 'no', { noName: undefined }],
  [
    'several, one unknown',
    { by: 'EP9|EP2' },
    'by',
    { byName: '李娜', byInfo: [{ name: '李娜', gender: '女', photo: women }] },
  ],
  ['a community among several', { no: 'RD1|KV1' }, 'no', { noName: '精装', noInfo: [{ name: '湖畔花园' }] }],
  [
    'records listed in a field',
    { list: [{ by: 'EP2' }, { by: 'EP9' }] },
    'list|by',
    { list: [{ by: 'EP2', byName: '李娜' }, { by: 'EP9' }] },
  ],
  ['a nested record', { bean: { city: '320500' } }, 'bean|city', { bean: { city: '320500', cityName: '苏州' } }],
])('names %s', (_, row, key, expected) => {
  // The empty `records` is passed over, so the rows come from `data`.
  const payload = { records: [], data: [row] };
  enrich(payload, names, [key]);
  expect(row).toMatchObject(expected);
  // `toMatchObject` ignores extra fields, so this catches a `byName` written for an unknown id.
  expect('byName' in row).toBe('byName' in expected);
});
