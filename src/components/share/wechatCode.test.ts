/*
 * Checks that wechatCode gives a code only for an answer with its own state, runs once at a time,
 * and tells the user why there is no code. WeChat and the random source are mocked, and the toast
 * is spied on.
 */
import { Toast } from '@/api/toast';
import { wechat } from '@/platform/wechat';
import { wechatCode } from './wechatCode';

jest.mock('@/platform/wechat', () => ({ wechat: { isInstalled: jest.fn(), authorise: jest.fn() } }));
jest.mock('@/platform/random', () => ({ random: { fill: (bytes: Uint8Array) => bytes.map(() => 1) } }));

const installed = jest.mocked(wechat.isInstalled);
const authorise = jest.mocked(wechat.authorise);
const told = jest.spyOn(Toast, 'show');
beforeEach(() => told.mockReset());

// The first mock echoes the state it was given, so it matches; the second answers with a fixed
// one, so its code is refused.
test('only the answer to its own request signs in', async () => {
  installed.mockResolvedValue(true);
  authorise.mockImplementation(async (_, state) => ({ code: 'mine', state }));
  expect(await wechatCode()).toBe('mine');
  expect(told).not.toHaveBeenCalled();

  authorise.mockResolvedValue({ code: 'of a stranger', state: 'guessed' });
  expect(await wechatCode()).toBeUndefined();
  expect(told).toHaveBeenCalledWith('操作失败');
});

test('a double tap opens WeChat once', async () => {
  installed.mockResolvedValue(true);
  // The reset clears the calls of the test before, which would spoil the count below.
  authorise.mockReset().mockImplementation(async (_, state) => ({ code: 'mine', state }));
  // The second call comes while the first is pending and gets undefined at once instead of a
  // second code.
  expect(await Promise.all([wechatCode(), wechatCode()])).toEqual(['mine', undefined]);
  expect(authorise).toHaveBeenCalledTimes(1);
});

test.each([
  ['请安装微信', false],
  ['操作失败', true],
])('%s', async (message, isInstalled) => {
  installed.mockResolvedValue(isInstalled);
  authorise.mockRejectedValue(new Error('refused'));
  expect(await wechatCode()).toBeUndefined();
  // Comparing the whole list of calls proves that just one toast appeared. In the first row
  // authorise would fail as well, but it isn't reached.
  expect(told.mock.calls).toEqual([[message]]);
});
