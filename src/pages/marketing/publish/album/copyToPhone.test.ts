/*
 * Checks what `copyToPhone` returns, reports and leaves behind, with the phone's file functions
 * replaced by mocks. The mocks share `there`, the set of files that exist at the moment, and
 * `broken`, the one address whose copy fails. Each test therefore asserts on the files left as
 * well as on the result.
 */
import type { PickedMedia } from '@/api/record/marketing/pickedMedia';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import type { CopyOptions } from '@/platform/files/types';
import { type CopyProgress, copyToPhone } from './copyToPhone';

const picture = (uri: string): PickedMedia => ({ label: '客厅', uri, type: 'image' });
/**
 * The second address has no ending, to test the one chosen in its place.
 */
const medias = [picture('https://a/1.png'), picture('https://a/2'), picture('https://a/3.jpg')];

const there = new Set<string>();
let broken = '';

beforeEach(() => {
  there.clear();
  broken = '';
  // The mock reports half of the copy before it can fail, and returns the source address as that
  // of the copy, so `remove` finds the same entry in `there`.
  jest.spyOn(files, 'copy').mockImplementation(async (url: string, name: string, { onProgress }: CopyOptions = {}) => {
    onProgress?.(0.5);
    if (url === broken) throw new Error('404');
    there.add(url);
    return { uri: url, name, type: 'image/jpeg' };
  });
  jest.spyOn(files, 'keep').mockImplementation(async ({ uri }) => `entry of ${uri}`);
  jest.spyOn(files, 'remove').mockImplementation(({ uri }) => void there.delete(uri));
});

test('Android is handed files, one after the other; none stays when one can’t be had or the run is ended', async () => {
  const run = new AbortController();
  const told: CopyProgress[] = [];
  const uris = medias.map(({ uri }) => uri);
  await expect(copyToPhone(medias, run.signal, (now) => told.push(now))).resolves.toEqual(uris);
  // Each medium reports twice: halfway through its copy, then as finished. The second gives 1 +
  // 0.5 and 2 + 0.
  expect(told.map(({ finished, part }) => finished + part)).toEqual([0.5, 1, 1.5, 2, 2.5, 3]);
  const endings = jest.mocked(files.copy).mock.calls.map(([, name]) => name.split('.').at(-1));
  expect(endings).toEqual(['png', 'jpg', 'jpg']);

  there.clear();
  broken = 'https://a/2';
  jest.mocked(files.copy).mockClear();
  await expect(copyToPhone(medias, run.signal, () => {})).rejects.toThrow('404');
  // The second copy fails, so the third is never begun, and the first is deleted again.
  expect(files.copy).toHaveBeenCalledTimes(2);
  expect(there.size).toBe(0);

  broken = '';
  // The first report has `finished` 0 and passes; the next has 1 and aborts. The mock ignores the
  // signal, so the second copy still completes, and both must be deleted.
  const ended = copyToPhone(medias, run.signal, ({ finished }) => finished && run.abort());
  await expect(ended).rejects.toThrow();
  expect(there.size).toBe(0);
});

test('an iPhone is handed entries of its album, and keeps no copies', async () => {
  jest.replaceProperty(device, 'system', 'ios');
  const entries = await copyToPhone(medias, new AbortController().signal, () => {});
  expect(entries[0]).toBe('entry of https://a/1.png');
  // The copy is removed once the album has its entry, even though the run succeeds.
  expect(there.size).toBe(0);
});
