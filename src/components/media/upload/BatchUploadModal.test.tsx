/*
 * Drives the upload dialog through sending, registering, failing, retrying and leaving. Both
 * outside partners are played by the tests: a mocked uploadFile stores or refuses files, and
 * `registered` keeps each call to the backend until a test answers it. A test therefore opens the
 * dialog, lets uploads finish, answers, and then reads the texts on screen. `sent` and
 * `registered` are shared by the tests and emptied by store and open.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { uploadFile } from '@/api/uploadFile';
import { files } from '@/platform/files';
import { playedScreen } from '@/testing/playedScreen';
import { BatchUploadModal } from './BatchUploadModal';
import type { UploadFileItem } from './uploadItem';

jest.mock('@/api/uploadFile', () => ({ uploadFile: jest.fn() }));
jest.mock('@/platform/files', () => ({ files: { remove: jest.fn() } }));
// Gives each video a cover with an address of its own, `a.jpg` for `a`, so that covers and videos
// can be told apart among the uploads.
jest.mock('@/platform/video', () => ({ firstFrame: async (uri: string) => ({ uri: `${uri}.jpg` }) }));

const video = (uri: string) => ({ name: `${uri}.mp4`, uri, type: 'video/mp4', duration: 9 });
const videos = ['a', 'b', 'c'].map(video);
const sent: string[] = [];
const onClose = jest.fn();
/**
 * `done` is kept with the stored items, so a test decides when and how the backend answers.
 */
const registered: { stored: UploadFileItem[]; done(ok: boolean, isUnanswered?: boolean): void }[] = [];

/** Stores every file but the broken one. */
function store(broken?: string) {
  // Emptied each time, so after a second store() the list holds only what a retry sends.
  sent.length = 0;
  jest.mocked(uploadFile).mockImplementation(({ file, success, fail }) => {
    sent.push(file.uri);
    if (file.uri === broken) fail?.(new Error('refused'));
    else success?.(`https://${file.uri}`);
  });
}

/**
 * `show` tells whether the dialog's screen is in front, through the navigation given to it in
 * open.
 */
const { navigation, ...played } = playedScreen();
const show = (isShown: boolean) => act(async () => played.show(isShown));

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

/**
 * With `upload` given, it takes the place of what store has set up, and nothing is added to
 * `sent`.
 */
async function open(broken?: string, upload?: typeof uploadFile, picked = videos) {
  store(broken);
  if (upload) jest.mocked(uploadFile).mockImplementation(upload);
  registered.length = 0;
  render(
    <NavigationContext value={navigation}>
      <BatchUploadModal
        visible
        files={picked}
        kind="video"
        label="小区解读"
        register={(stored, done) => registered.push({ stored, done })}
        onClose={onClose}
      />
    </NavigationContext>,
  );
  // Lets waiting promises finish, so that uploads which succeed at once are already registered
  // when open returns.
  await act(async () => {});
}
/**
 * Answers the latest registration only.
 */
const answer = (ok: boolean) => act(() => registered.at(-1)?.done(ok));
const retry = () => act(async () => fireEvent.press(screen.getByText('重新上传')));
const addresses = () => registered.at(-1)?.stored.map(({ imageUrl, videoUrl }) => [imageUrl, videoUrl]);

// Refusing `b` hits the video and not its cover `b.jpg`. The other two are registered without
// waiting for a retry.
test('what failed is sent again by itself, and registered by itself', async () => {
  await open('b');
  expect(addresses()).toEqual([
    ['https://a.jpg', 'https://a'],
    ['https://c.jpg', 'https://c'],
  ]);
  expect(screen.getByText('上传进度')).toBeTruthy();
  answer(true);
  expect(screen.getByText('已成功上传2条，有1条上传失败！')).toBeTruthy();

  store();
  await retry();
  // Only the video is sent again: its cover is stored already.
  expect(sent).toEqual(['b']);
  expect(addresses()).toEqual([['https://b.jpg', 'https://b']]);
  answer(true);
  expect(screen.getByText('全部视频已上传成功')).toBeTruthy();
});

test('what the backend didn’t take counts as failed, and is only registered again', async () => {
  await open();
  answer(false);
  expect(screen.getByText('已成功上传0条，有3条上传失败！')).toBeTruthy();
  store();
  await retry();
  // The files are stored already, so the retry makes a second registration with all three and
  // uploads nothing.
  expect(sent).toEqual([]);
  expect(registered).toHaveLength(2);
  expect(addresses()).toHaveLength(3);
  answer(true);
  expect(screen.getByText('恭喜您')).toBeTruthy();
});

test('what the backend didn’t answer isn’t said to have failed', async () => {
  await open();
  // The second argument says that no answer came. The files may have been registered, so the
  // dialog must not count them as failed.
  act(() => registered.at(-1)?.done(false, true));
  expect(screen.getByText('可能已经成功，请核对后再重新上传')).toBeTruthy();
  expect(screen.queryByText(/上传失败/)).toBeNull();
  await retry();
  // After the retry a plain refusal counts as a failure again: the doubt belongs to one answer.
  answer(false);
  expect(screen.getByText('已成功上传0条，有3条上传失败！')).toBeTruthy();
});

test('what is stored after the dialog was left isn’t registered', async () => {
  const late: (() => void)[] = [];
  await open(undefined, ({ success }) => late.push(() => success?.('https://late')));
  expect(late).toHaveLength(3);
  fireEvent.press(screen.getByText('取消'));
  expect(onClose).toHaveBeenCalledWith(false);
  // Two rounds, as a video's own upload could only begin after its cover was answered.
  for (const _ of ['cover', 'video'])
    await act(async () => {
      // `splice(0)` empties the list before answering, so uploads begun by these answers wait for
      // the next round.
      for (const answerNow of late.splice(0)) answerNow();
    });
  expect(registered).toHaveLength(0);
  screen.unmount();
  expect(
    jest
      .mocked(files.remove)
      .mock.calls.slice(-3)
      .map(([{ uri }]) => uri),
  ).toEqual(['a', 'b', 'c']);
});

test('three are sent at a time, and none once the dialog was left', async () => {
  const running: (() => void)[] = [];
  const begun: string[] = [];
  const send: typeof uploadFile = ({ file, success }) => {
    begun.push(file.uri);
    running.push(() => success?.('https://stored'));
  };
  // Pictures need no cover, so each file is one upload and `begun` shows their order directly.
  const photos = ['1', '2', '3', '4', '5'].map((uri) => ({ ...video(uri), type: 'image/png' }));
  await open(undefined, send, photos);
  expect(begun).toEqual(['1', '2', '3']);
  // One finished upload makes room for exactly one more.
  await act(async () => running.shift()?.());
  expect(begun).toEqual(['1', '2', '3', '4']);
  fireEvent.press(screen.getByText('取消'));
  await act(async () => running.shift()?.());
  expect(begun).toHaveLength(4);
});

test('uploads go on, once, while another screen is in front', async () => {
  const late: (() => void)[] = [];
  await open(undefined, ({ file, success }) => late.push(() => success?.(`https://${file.uri}`)));
  await show(false);
  for (const _ of ['cover', 'video'])
    await act(async () => {
      for (const answerNow of late.splice(0)) answerNow();
    });
  answer(true);
  // From here on uploads are noted in `sent` again, so a batch that started over on return would
  // show up there.
  store();
  await show(true);
  expect(screen.getByText('恭喜您')).toBeTruthy();
  expect(sent).toEqual([]);
  expect(registered).toHaveLength(1);
});
