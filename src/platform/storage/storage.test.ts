/*
 * Saves texts of several sizes under one key in an in-memory AsyncStorage and expects each back
 * unchanged, with every row below 2,000,000 bytes.
 */
import { storage } from './index';

const mockRows = new Map<string, string>();
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (name: string) => mockRows.get(name) ?? null,
  multiSet: async (rows: [string, string][]) => {
    for (const [name, part] of rows) mockRows.set(name, part);
  },
  getAllKeys: async () => [...mockRows.keys()],
  multiRemove: async (names: string[]) => {
    for (const name of names) mockRows.delete(name);
  },
}));

test('a text of any length comes back whole, from rows that Android can read', async () => {
  await storage.set('other', 'kept');
  const letters = '部门'.repeat(700_000);
  // `letters` is 1,400,000 characters of 3 bytes, 4.2 MB in UTF-8. The leading `a` puts the
  // emoji's surrogate pairs at odd indexes, so a cut at an even one would split a pair.
  for (const text of [letters, `a${'🏠'.repeat(600_000)}`, letters.slice(0, 500_000), 'short', '']) {
    await storage.set('state', text);
    expect((await storage.get('state')) === text).toBe(true);
    for (const row of mockRows.values()) expect(Buffer.byteLength(row)).toBeLessThan(2_000_000);
  }
  await storage.remove('state');
  expect(await storage.get('state')).toBeNull();
  expect(await storage.get('other')).toBe('kept');
  expect([...mockRows.keys()].filter((name) => name.startsWith('state'))).toEqual([]);
});
