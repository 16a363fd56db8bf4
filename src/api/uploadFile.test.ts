/**
 * Forms can be read back only in the plain environment.
 * @jest-environment node
 */
import axios from 'axios';
import { File } from 'expo-file-system';
import { AppState } from 'react-native';
import { files } from '@/platform/files';
import { sendFromDisk } from '@/platform/files/sendFromDisk';
import { Toast } from './toast';
import { uploadFile } from './uploadFile';

/**
 * What the mocked `request` answers: undefined grants a signature, an object goes to `fail`, and
 * 'expired' calls nothing but `final(false)`. Jest lifts the mock factory above this line and lets
 * it use the variable only because the name starts with "mock".
 */
let mockRefusal: object | 'expired' | undefined;
jest.mock('./request', () => ({
  ...jest.requireActual('./request'),
  request({ success, fail, final }: Record<'success' | 'fail' | 'final', (answer: unknown) => void>) {
    if (!mockRefusal) success({ host: 'https://oss', dir: 'img/2024/', policy: 'p', accessId: 'i', signature: 's' });
    else if (mockRefusal !== 'expired') fail(mockRefusal);
    final(!mockRefusal);
  },
}));
jest.mock('@/platform/random', () => ({ random: { fill: jest.requireActual('node:crypto').randomFillSync } }));

// With an empty object `files.send` is undefined, so uploads go through axios until a test assigns
// `sendFromDisk`. An assignment outlasts its test, which is why the later ones set it themselves.
jest.mock('@/platform/files', () => ({ files: {} }));
const disk = jest.spyOn(File.prototype, 'upload');
const post = jest.spyOn(axios, 'post').mockResolvedValue({});
/**
 * Turns the callbacks into a promise for the stored address. The file carries a blob, so the form
 * takes that and not the record that phones use.
 */
const upload = (name: string) =>
  new Promise<string>((success, fail) =>
    uploadFile({ file: { name, uri: '', type: 'image/png', file: new Blob(['x']) }, success, fail }),
  );

test.each(['a.jpg', '户型 #2?.png', '100%.pdf', '../../x#?%.html', '..'])(
  'the address of %s leads to the object that was stored',
  async (name) => {
    const urls = [await upload(name), await upload(name)];
    const objects = post.mock.calls.slice(-2).map(([, form]) => (form as FormData).get('key'));
    // Encoding has to be undone exactly once to reach the key. An unescaped `#` or `?` would end
    // the path early, and a bare ".." would be resolved away, so that name is stored as "file".
    expect(urls.map((url) => decodeURIComponent(new URL(url).pathname))).toEqual(objects.map((object) => `/${object}`));
    // Cuts off the file name and leaves the folder, which must differ between two uploads of the
    // same name.
    const [folder, another] = objects.map((object) => String(object).replace(/\/[^/]*$/, ''));
    expect(folder).toMatch(/^img\/2024\/\w+$/);
    expect(folder).not.toBe(another);
  },
);

test.each([
  ['', undefined],
  [' from the disk', sendFromDisk],
])('an upload%s that no longer moves has failed', async (_from, send) => {
  jest.useFakeTimers();
  files.send = send;
  // A transfer that never ends by itself: it reports progress once, after 50 s, and rejects only
  // when its signal is aborted.
  const stall = (signal: unknown, move: () => void) =>
    new Promise<never>((_, reject) => {
      (signal as AbortSignal).addEventListener('abort', () => reject(new Error('aborted')));
      setTimeout(move, 50_000);
    });
  post.mockImplementation((_address, _form, settings) =>
    stall(settings?.signal, () => settings?.onUploadProgress?.({ loaded: 1, total: 2 } as never)),
  );
  disk.mockImplementation((_url, options) =>
    stall(options?.signal, () => options?.onProgress?.({ bytesSent: 1, totalBytes: 2 })),
  );
  const failed = jest.fn();
  upload('a.jpg').catch(failed);
  // The progress at 50 s sets the count of quiet looks back to zero, so the sixth quiet look comes
  // at 110 s. At 100 s the upload must still be alive, at 120 s it must have failed; without the
  // reset it would have ended at 60 s.
  await jest.advanceTimersByTimeAsync(100_000);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(failed).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test.each([
  ['', undefined],
  [' from the disk', sendFromDisk],
])('an upload%s that lost its connection is sent once more on return, under the same name', async (_from, send) => {
  jest.useFakeTimers();
  files.send = send;
  // Almost stalled by then: the time until the user comes back doesn't count.
  const lose = () =>
    new Promise<never>((_, reject) => {
      // Five quiet looks have passed by 59 s, one short of the abort. The error carries no
      // response, so it counts as a lost connection and allows a second try.
      setTimeout(reject, 59_000, new Error('Network Error'));
    });
  post.mockReset().mockImplementationOnce(lose).mockResolvedValue({});
  disk.mockReset().mockImplementationOnce(lose).mockResolvedValue({ status: 200, body: '', headers: {} });
  AppState.currentState = 'background';
  const url = upload('a.jpg');
  // Far longer than the stall limit: had the timer outlived the failed attempt, the signal would
  // be aborted by now.
  await jest.advanceTimersByTimeAsync(200_000);
  // An aborted signal shows up as true in place of the key, so comparing the keys also proves that
  // neither attempt was aborted.
  const keys = () =>
    send
      ? disk.mock.calls.map(([, options]) => options?.signal?.aborted || options?.parameters?.key)
      : post.mock.calls.map(([, form, options]) => options?.signal?.aborted || (form as FormData).get('key'));
  expect(keys()).toHaveLength(1);
  // Plays the return to the app by calling the listener that was registered last; only then may
  // the second attempt start.
  jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active');
  const key = new URL(await url).pathname.slice(1);
  // The object name is chosen before the first attempt, so the retry writes to the same place and
  // the address stays right.
  expect(keys()).toEqual([key, key]);
  AppState.currentState = 'active';
  jest.useRealTimers();
});

test('iPhones send from the disk, where a refusal counts as an answer', async () => {
  files.send = sendFromDisk;
  const progress = jest.fn();
  const send = () =>
    new Promise<string>((success, fail) =>
      uploadFile({ file: { name: '1.mp4', uri: 'file:///1.mp4', type: 'video/mp4' }, progress, success, fail }),
    );
  disk.mockImplementation(async (_url, options) => {
    options?.onProgress?.({ bytesSent: 1, totalBytes: 4 });
    return { status: 200, body: '', headers: {} };
  });
  const key = new URL(await send()).pathname.slice(1);
  const parameters = {
    name: '1.mp4',
    key,
    policy: 'p',
    OSSAccessKeyId: 'i',
    success_action_status: '200',
    signature: 's',
  };
  const sent = { uploadType: 1, fieldName: 'file', mimeType: 'video/mp4', parameters };
  expect(disk).toHaveBeenLastCalledWith('https://oss', expect.objectContaining(sent));
  // One of four bytes sent is reported as 25 percent, followed by the two counts.
  expect(progress.mock.calls).toEqual([[25, 1, 4]]);
  for (const status of [204, 403]) {
    // Only the first attempt gets this status. A second try would meet the standing 200 and
    // resolve, so the rejection also shows that a refusal isn't sent again. Even 204 is refused,
    // since the form asks for 200.
    disk.mockResolvedValueOnce({ status, body: '', headers: {} });
    await expect(send()).rejects.toBeInstanceOf(Error);
  }
});

test('a refusal is told in the backend’s words; without an answer the upload has failed like any other', async () => {
  const told = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  mockRefusal = { code: 40300, message: '40300:无权上传' };
  // With a code, the very object that the backend sent reaches the caller, after its message was
  // shown.
  await expect(upload('a.jpg')).rejects.toBe(mockRefusal);
  // Without a code the message is wrapped in an Error and no toast appears.
  mockRefusal = { message: '网络异常，请稍后重试' };
  await expect(upload('a.jpg')).rejects.toBeInstanceOf(Error);
  // Here only `final` reports the end, and the caller gets a plain empty object.
  mockRefusal = 'expired';
  await expect(upload('a.jpg')).rejects.not.toBeInstanceOf(Error);
  // Three failures, one toast.
  expect(told.mock.calls).toEqual([['40300:无权上传']]);
});
