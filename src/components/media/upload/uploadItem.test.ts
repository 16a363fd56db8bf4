/*
 * Runs `uploadItem` with the sending and the frame capture replaced by fakes, so that what is
 * sent, in which order, and the record that results can be compared. The helper `upload` sets up
 * both fakes and merges the told changes as a caller would. The last table checks `progressAt` by
 * itself, which needs no fakes.
 */
import { uploadFile } from '@/api/uploadFile';
import { firstFrame } from '@/platform/video';
import { progressAt, type UploadFileItem, uploadItem } from './uploadItem';

jest.mock('@/api/uploadFile', () => ({ uploadFile: jest.fn() }));
jest.mock('@/platform/video', () => ({ firstFrame: jest.fn() }));

const picture = { name: 'a.png', uri: 'file:a', type: 'image/png' };
const video = { ...picture, name: 'a.mp4', type: 'video/mp4' };
/**
 * Equals `largest` in `uploadItem.ts`, 500 * 1024 * 1024, which isn't exported; the two must
 * change together.
 */
const limit = 524288000;

async function upload(item: UploadFileItem, frame: string | undefined = 'file:frame') {
  jest.mocked(firstFrame).mockImplementation(async () => ({ uri: frame }));
  const sent: string[] = [];
  jest.mocked(uploadFile).mockImplementation(({ file, progress, success }) => {
    sent.push(`${file.type} ${file.uri}`);
    // The progress comes before the success, so the 99 that `progressAt` makes of 100 must be
    // overwritten by the final change.
    progress?.(100, 10, 10);
    success?.(`https://${file.name.replace(/\w{16}/, 'ID')}`);
  });
  let result: Partial<UploadFileItem> = {};
  await uploadItem(item, (change) => {
    result = { ...result, ...change };
  });
  return { sent, result };
}

test('a picture is stored as itself, a video after its cover', async () => {
  // A size exactly at the limit still passes, since the check is `>`; the next test adds one byte.
  const one = await upload({ ...picture, size: limit });
  expect(one.sent).toEqual(['image/png file:a']);
  expect(one.result).toMatchObject({ imageUrl: 'https://ID_a.png', progress: 100, finished: true });
  const two = await upload(video);
  expect(two.sent).toEqual(['image/jpeg file:frame', 'video/mp4 file:a']);
  expect(two.result).toMatchObject({ cover: 'file:frame', imageUrl: 'https://ID', videoUrl: 'https://ID' });
});

test('what can’t be stored finishes as failed, with the reason where there is one', async () => {
  const large = await upload({ ...picture, size: limit + 1 });
  expect(large).toEqual({ sent: [], result: { finished: true, fail: true, failMessage: '文件过大' } });
  expect((await upload(video, '')).result.failMessage).toBe('封面截取失败');
  // Here the promise in `store` rejects, and the `catch` of `uploadItem` tells a failure without
  // passing on the error's text.
  jest.mocked(uploadFile).mockImplementation(({ fail }) => fail?.(new Error('refused')));
  const told = jest.fn();
  await uploadItem(picture, told);
  expect(told).toHaveBeenLastCalledWith({ finished: true, fail: true, failMessage: undefined });
});

// Row one: 2048 bytes in 1 s are 2 KB/s with nothing left, and 100 is capped to 99. Row two:
// nothing loaded counts as 1 byte/s, so 20000 s are left, which is over 9999 and shown as a dash.
// Row three: 1024 bytes in 0.5 s are 2048 a second, so the other 2048 take 1 s.
test.each([
  [100, 2048, 2048, 1, { progress: 99, leftSeconds: '0', speed: 2 }],
  [1, 0, 20000, 1, { progress: 1, leftSeconds: '—', speed: 0 }],
  [50, 1024, 3072, 0.5, { progress: 50, leftSeconds: '1', speed: 2 }],
])('%d %% at %d of %d bytes', (percent, loaded, total, seconds, shown) => {
  expect(progressAt(percent, loaded, total, seconds)).toEqual(shown);
});
