/*
 * Runs `removeLeft` against a cache played by `mockDisk`, a map from path to age in milliseconds.
 * Deleting a mock file removes its entry, so what is left in the map is the result.
 */
import { removeLeft } from './removeLeft';

const hour = 3600_000;
/** How old each file is, by its path within the cache. */
const mockDisk = new Map<string, number>();
// Real classes are needed, since `removeLeft` tells files from folders by `instanceof`.
jest.mock('expo-file-system', () => {
  class File {
    name: string;
    modificationTime: number;
    constructor(path: string) {
      this.name = path;
      this.modificationTime = Date.now() - (mockDisk.get(path) ?? 0);
    }
    delete() {
      mockDisk.delete(this.name);
    }
  }
  class Directory {
    name: string;
    constructor(name: string) {
      this.name = name;
    }
    list() {
      return [...mockDisk.keys()].filter((path) => path.startsWith(`${this.name}/`)).map((path) => new File(path));
    }
  }
  const list = () => {
    const folders = new Set([...mockDisk.keys()].map((path) => path.split('/')[0] ?? ''));
    // A first path segment that is itself a key is a single file, any other a folder.
    return [...folders].map((name) => (mockDisk.has(name) ? new File(name) : new Directory(name)));
  };
  return { File, Directory, Paths: { cache: { list } } };
});

test('copies that an earlier run has left go once nobody can need them, and nothing of others', async () => {
  const left = [
    'ImagePicker/a.mp4',
    'Audio/a.aac',
    'uploads/b',
    '17350000001234.jpg',
    'ReactNative-snapshot-image1.jpg',
  ];
  // The first has a matching folder but is younger than 24 hours; the other two are old, but their
  // names don't match.
  const kept = { 'ImagePicker/new.jpg': hour, 'http-cache/c': 900 * hour, 'journal.db': 900 * hour };
  for (const path of left) mockDisk.set(path, 30 * hour);
  for (const [path, age] of Object.entries(kept)) mockDisk.set(path, age);
  await removeLeft();
  expect(Object.fromEntries(mockDisk)).toEqual(kept);
});
