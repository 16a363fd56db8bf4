/*
 * Renders the listener over the real store while messaging, push, sound and requests are mocked,
 * so that a test plays the service itself. The mocked service keeps the callbacks it is given in
 * `mockIm`, and `hear`, `notice` and `endSignIn` call them as the service would. Results are read
 * from the screen, from the lists of recorded calls and from the store's signals. Time is faked
 * and moves only through `wait` and its like. The ids of notices already shown outlive a test, so
 * a test that expects a banner needs a `pushId` no earlier one has used.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { session } from '@/api/session';
import { ToastHost } from '@/components/ui/dialog/ToastHost';
import type { ImMessage } from '@/platform/im/types';
import { login } from '@/store/section/loginInfo';
import { update } from '@/store/section/systemInfo';
import { store } from '@/store/store';
import { ImMessageListener } from './ImMessageListener';

/**
 * The name has to start with "mock": Jest lifts `jest.mock` above the imports and lets its factory
 * use outer variables only under such names.
 */
const mockIm = {
  calls: [] as string[],
  hear: undefined as ((message: ImMessage) => void) | undefined,
  // Does nothing until the sign-in hook has registered its listener. True stands for an expired
  // sign-in, false for one ended by signing in elsewhere.
  endSignIn: (_expired: boolean) => {},
  accepts: true,
};
jest.mock('@/platform/im', () => ({
  im: {
    signIn: async (userId: string) => {
      mockIm.calls.push(`in ${userId}`);
      return mockIm.accepts;
    },
    signOut: async () => void mockIm.calls.push('out'),
    onSignedOut: (listener: (expired: boolean) => void) => {
      mockIm.endSignIn = listener;
      return () => {};
    },
    onMessage: (listener: (message: ImMessage) => void) => {
      mockIm.hear = listener;
      return () => {
        // Forgetting the listener here lets a test see that unmounting has really unsubscribed.
        mockIm.hear = undefined;
      };
    },
    profile: async () => undefined,
  },
}));
jest.mock('@/platform/push', () => ({
  push: {
    badge: async () => 0,
    launchedBy: async () => undefined,
    register: () => () => {},
    reportForeground: () => {},
    clear: async () => void mockIm.calls.push('cleared'),
  },
}));
const mockPlay = jest.fn();
// Wrapped in a function, so that `mockPlay` is read when a sound plays and not when the module is
// mocked, which may be before the line above has run.
jest.mock('@/platform/sound', () => ({ playSound: () => mockPlay() }));

const mockSent: string[] = [];
jest.mock('@/api/request', () => ({
  ...jest.requireActual('@/api/request'),
  // Answers at once and always with success. A request without params is noted by its bare name,
  // as `JSON.stringify(undefined)` gives no text.
  request: ({ fetchName, params, success }: { fetchName: string; params?: object; success?(data: string): void }) => {
    mockSent.push(`${fetchName} ${JSON.stringify(params) ?? ''}`.trim());
    success?.('signature');
  },
}));

async function signIn(eId = 'EP1') {
  store.dispatch(login({ token: '', userInfo: { employeeId: eId, name: '', departmentId: '', companyId: '' } }));
  render(
    <Provider store={store}>
      <ImMessageListener eId={eId} />
      <ToastHost />
    </Provider>,
  );
  // Lets the promise of the sign-in settle; before that no message listener is registered and
  // `hear` would reach nobody.
  await act(async () => {});
}

/**
 * By default a text from EP2 to the user. Without a registered listener it does nothing.
 */
const hear = (message: Partial<ImMessage>) =>
  act(() =>
    mockIm.hear?.({ msgID: 'M', sender: 'EP2', isSelf: false, time: 0, nickName: '陈浩', kind: 'text', ...message }),
  );
/**
 * A text is passed on unchanged, so that damaged JSON can be sent too.
 */
const notice = (data: object | string) =>
  hear({ sender: 'administrator', kind: 'custom', data: typeof data === 'string' ? data : JSON.stringify(data) });
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
/**
 * Reads a signal and resets it, so that a second true proves a second emit.
 */
const signal = (key: 'unReadCount' | 'navigation') => {
  const value = store.getState().systemInfo[key];
  store.dispatch(update({ [key]: false }));
  return value;
};

const listen = jest.spyOn(AppState, 'addEventListener');
/** The app goes away or comes back. */
const become = (state: 'active' | 'background') =>
  act(async () => {
    Object.assign(AppState, { currentState: state });
    // Calls every change listener added since the last `mockClear`, even one removed meanwhile.
    // The list is copied, so that a listener added during the change isn't told of it as well.
    for (const [kind, listener] of [...listen.mock.calls]) if (kind === 'change') listener(state);
  });

// The store, the mounted module's set of shown notices and the time of the last sound aren't reset
// here.
beforeEach(() => {
  jest.useFakeTimers();
  session.chatId = '';
  mockIm.accepts = true;
  mockIm.calls = [];
  mockSent.length = 0;
  listen.mockClear();
});

test('the former user is signed out before the next one signs in; one who is refused hears nothing', async () => {
  await signIn('EP1');
  screen.unmount();
  mockIm.accepts = false;
  await signIn('EP2');
  expect(mockIm.calls).toEqual(['in EP1', 'out', 'cleared', 'in EP2']);
  // Unmounting cleared the first listener, and a refused sign-in never registers another.
  expect(mockIm.hear).toBeUndefined();
});

test('a sign-in that fails is tried again', async () => {
  mockIm.accepts = false;
  await signIn();
  mockIm.accepts = true;
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(mockIm.calls.filter((call) => call === 'in EP1')).toHaveLength(2);
  expect(mockIm.hear).toBeDefined();
});

// The count of sign-ins tells the story: an expired one is renewed at once (2), one lost to
// another device waits for the return from the background (3).
test('whoever has signed in elsewhere is signed in here once they come back', async () => {
  await signIn();
  const signIns = () => mockIm.calls.filter((call) => call === 'in EP1').length;
  const endSignIn = (expired: boolean) => act(async () => mockIm.endSignIn(expired));
  await endSignIn(true);
  expect(signIns()).toBe(2);
  await endSignIn(false);
  expect(signIns()).toBe(2);
  await become('background');
  await become('active');
  expect(signIns()).toBe(3);

  // What has happened while the app was away is only told then.
  await endSignIn(false);
  // Directly after the return a loss is renewed at once (4), but a minute later it no longer is.
  expect(signIns()).toBe(4);
  wait(60_000);
  await endSignIn(false);
  expect(signIns()).toBe(4);
  // They use a chat here, and needn't be signed in once more when they come back.
  await endSignIn(true);
  await become('background');
  await become('active');
  expect(signIns()).toBe(5);
});

// The five seconds start with the return, so the minute away doesn't count: the banner is there
// after 4900 ms and gone after 5000.
test('what arrives while the app is away is there for five seconds when it comes back', async () => {
  await signIn();
  await become('background');
  notice({ type: 9, pushId: 'PS8', title: '公告' });
  wait(60_000);
  await become('active');
  wait(4900);
  expect(screen.getByText('公告')).toBeTruthy();
  wait(100);
  expect(screen.queryByText('公告')).toBeNull();
});

test('a notice gets one banner, whose tap marks it read and opens its record', async () => {
  await signIn();
  notice({ type: 10, pushId: 'PS1', title: '新的预约用户', data: { appointmentNo: 'A1', poolNo: 'P1' } });
  expect(signal('unReadCount')).toBe(true);
  // The repeated id renews the unread count again but adds no banner; `getByText` below would
  // throw if it found two.
  notice({ type: 10, pushId: 'PS1', title: '新的预约用户' });
  expect(signal('unReadCount')).toBe(true);
  // Drops what signing in has sent, so that only the request of the tap is compared.
  mockSent.length = 0;

  fireEvent.press(screen.getByText('新的预约用户'));
  expect(mockSent).toEqual(['readOrDelete {"id":"PS1","validStatus":0}']);
  expect(signal('navigation')).toEqual({
    path: 'CornucopiaDetail',
    params: { relatedNo: 'A1', poolNo: 'P1', type: 'subscribe', keyType: '2-0', title: '预约用户' },
  });
  expect(screen.queryByText('新的预约用户')).toBeNull();
});

test('an announcement is marked read by its number, and opens nothing', async () => {
  await signIn();
  notice({ type: 9, pushId: 71, title: '公告' });
  mockSent.length = 0;
  // Clears what an earlier test may have left in the shared store; otherwise the last check could
  // see an old route.
  signal('navigation');
  fireEvent.press(screen.getByText('公告'));
  expect(mockSent).toEqual(['readOrDelete {"id":"71","validStatus":0}']);
  expect(signal('navigation')).toBe(false);
});

// Types must be whole numbers from 1 to 12, so 13 and the text "1" are refused, and damaged JSON
// yields no type at all. The counts are renewed before the notice is parsed.
test.each([
  ['an unknown type', { type: 13, pushId: 'PS2', title: '横幅' }],
  ['a type that is a text', { type: '1', pushId: 'PS3', title: '横幅' }],
  ['damaged data', '{"type":1,'],
])('%s only renews the unread counts', async (_, data) => {
  await signIn();
  notice(data);
  expect(signal('unReadCount')).toBe(true);
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test('a notice with values of another kind shows what it can', async () => {
  await signIn();
  notice({ type: 9, pushId: 'PS6', title: { text: '标题' }, desc: ['一'], data: 'none' });
  // Checked before the next notice comes, since that one has no description either and would show
  // the same fallback a second time.
  expect(screen.getByText('描述信息')).toBeTruthy();
  notice({ type: 9, pushId: 'PS7', title: '下一条' });
  expect(screen.getByText('下一条')).toBeTruthy();
});

test('of a burst of chat messages the last is shown, but none of the open chat and none by the user', async () => {
  await signIn();
  hear({ text: '一' });
  wait(100);
  // Comes 100 ms after the first and restarts the 200 ms timer, so the first never gets a banner.
  // The empty name and the kind "other" give the fallbacks expected below.
  hear({ text: undefined, kind: 'other', nickName: '', msgID: 'M2' });
  wait(200);
  expect(screen.queryByText('一')).toBeNull();
  expect(screen.getByText('匿名用户')).toBeTruthy();
  expect(screen.getByText('—')).toBeTruthy();

  // An open chat silences its own sender, while "all" silences every chat.
  for (const chatId of ['EP2', 'all']) {
    session.chatId = chatId;
    hear({ text: '三', msgID: 'M3' });
    wait(200);
  }
  session.chatId = '';
  hear({ text: '三', msgID: 'M4', sender: 'EP1', isSelf: true });
  wait(200);
  expect(screen.queryByText('三')).toBeNull();
});

// The first lives from 0 to 5000 ms and the second from 3000 to 8000, so at 5000 only the second
// is left.
test('each banner leaves after its own five seconds', async () => {
  await signIn();
  notice({ type: 9, pushId: 'PS4', title: '先到' });
  wait(3000);
  notice({ type: 9, pushId: 'PS5', title: '后到' });
  wait(2000);
  expect(screen.queryByText('先到')).toBeNull();
  expect(screen.getByText('后到')).toBeTruthy();
  wait(3000);
  expect(screen.queryByText('后到')).toBeNull();
});

test('of a burst of notices the newest three show, with one sound', async () => {
  Object.assign(AppState, { currentState: 'active' });
  await signIn();
  mockPlay.mockClear();
  // Gets past the 3000 ms after a sound that an earlier test may have played; otherwise the first
  // notice here could be silent.
  wait(3000);
  for (const one of ['一', '二', '三', '四', '五']) notice({ type: 12, pushId: `B${one}`, title: one });
  expect(['一', '二', '三', '四', '五'].filter((one) => screen.queryByText(one))).toEqual(['三', '四', '五']);
  expect(mockPlay).toHaveBeenCalledTimes(1);
  wait(3000);
  // Exactly 3000 ms after the last sound, which is just enough for the next one.
  notice({ type: 12, pushId: 'B6', title: '六' });
  expect(mockPlay).toHaveBeenCalledTimes(2);
});
