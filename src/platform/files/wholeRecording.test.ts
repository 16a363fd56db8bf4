/*
 * Checks that `wholeRecording` joins the pieces of a recording, even after failed tries.
 * `mockDisk` maps names to contents, with characters in place of bytes, and `mockFull.after` sets
 * the offset from which writing fails.
 */
import { File } from 'expo-file-system';
import { wholeRecording } from './wholeRecording';

const mockDisk = new Map<string, string>();
const mockFull = { after: Number.POSITIVE_INFINITY };
jest.mock('expo-file-system', () => {
  class File {
    name: string;
    extension = '.aac';
    parentDirectory = { list: () => [...mockDisk.keys()].map((name) => ({ name })) };
    constructor(...path: unknown[]) {
      this.name = String(path.at(-1));
    }
    get uri() {
      return this.name;
    }
    get exists() {
      return mockDisk.has(this.name);
    }
    get size() {
      return mockDisk.get(this.name)?.length;
    }
    delete() {
      mockDisk.delete(this.name);
    }
    open() {
      const { name } = this;
      return {
        offset: 0,
        async readBytes() {
          // Hands out two characters at a time, whatever size is asked for, so that one piece
          // needs several writes.
          const read = mockDisk.get(name)?.slice(this.offset, this.offset + 2) ?? '';
          this.offset += read.length;
          return read;
        },
        async writeBytes(bytes: string) {
          if (this.offset >= mockFull.after) throw new Error('the disk is full');
          const there = mockDisk.get(name) ?? '';
          mockDisk.set(name, there.slice(0, this.offset) + bytes + there.slice(this.offset + bytes.length));
          this.offset += bytes.length;
        },
        close() {},
      };
    }
  }
  return { File, FileMode: {} };
});

test('a recording with pauses becomes one file, in order, also after tries that broke off', async () => {
  // Listed out of order on purpose: the longer name comes before the shorter, and `b.aac` belongs
  // to another recording.
  const parts = { 'b.aac': '其他', 'a---.aac': '再见', 'a-.aac': '客户说的话', 'a.aac': '你好' };
  for (const [name, sound] of Object.entries(parts)) mockDisk.set(name, sound);
  // The first two characters of `a-.aac` still fit at offset 2, and the next write fails at 4,
  // which leaves half a piece behind.
  mockFull.after = 4;
  await expect(wholeRecording(new File('a.aac'))).rejects.toThrow('full');
  // The second try must start at 2 again, the length remembered from before the first, or the half
  // piece would stay in the recording. The final size is 2 + 5 + 2 = 9.
  await expect(wholeRecording(new File('a.aac'))).rejects.toThrow('full');
  mockFull.after = Number.POSITIVE_INFINITY;
  expect((await wholeRecording(new File('a.aac'))).size).toBe(9);
  expect(Object.fromEntries(mockDisk)).toEqual({ 'b.aac': '其他', 'a.aac': '你好客户说的话再见' });
});
