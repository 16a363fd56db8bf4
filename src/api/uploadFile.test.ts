/**
 * Forms can be read back only in the plain environment.
 * @jest-environment node
 */
import axios from 'axios';
import { Toast } from './toast';
import { uploadFile } from './uploadFile';

let mockRefusal: object | undefined;
jest.mock('./request', () => ({
  request: ({ success, fail }: Record<'success' | 'fail', (answer: object) => void>) =>
    mockRefusal ? fail(mockRefusal) : success({ host: 'https://oss', dir: 'img/2024/' }),
}));
jest.mock('@/platform/random', () => ({ random: { fill: jest.requireActual('node:crypto').randomFillSync } }));

const post = jest.spyOn(axios, 'post').mockResolvedValue({});
const upload = (name: string) =>
  new Promise<string>((success, fail) =>
    uploadFile({ file: { name, uri: '', type: 'image/png', file: new Blob(['x']) }, success, fail }),
  );

test.each(['a.jpg', '户型 #2?.png', '100%.pdf', '../../x#?%.html', '..'])(
  'the address of %s leads to the object that was stored',
  async (name) => {
    const urls = [await upload(name), await upload(name)];
    const objects = post.mock.calls.slice(-2).map(([, form]) => (form as FormData).get('key'));
    expect(urls.map((url) => decodeURIComponent(new URL(url).pathname))).toEqual(objects.map((object) => `/${object}`));
    const [folder, another] = objects.map((object) => String(object).replace(/\/[^/]*$/, ''));
    expect(folder).toMatch(/^img\/2024\/\w+$/);
    expect(folder).not.toBe(another);
  },
);

test('an upload that no longer moves has failed', async () => {
  jest.useFakeTimers();
  post.mockImplementationOnce(
    (_address, _form, settings) =>
      new Promise((_, reject) => {
        settings?.signal?.addEventListener?.('abort', () => reject(new Error('aborted')));
        setTimeout(() => settings?.onUploadProgress?.({ loaded: 1, total: 2 } as never), 50_000);
      }),
  );
  const failed = jest.fn();
  upload('a.jpg').catch(failed);
  await jest.advanceTimersByTimeAsync(100_000);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(failed).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a refusal is told in the backend’s words; without an answer the upload has failed like any other', async () => {
  const told = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  mockRefusal = { code: 40300, message: '40300:无权上传' };
  await expect(upload('a.jpg')).rejects.toBe(mockRefusal);
  mockRefusal = { message: '网络异常，请稍后重试' };
  await expect(upload('a.jpg')).rejects.toBeInstanceOf(Error);
  expect(told.mock.calls).toEqual([['40300:无权上传']]);
});
