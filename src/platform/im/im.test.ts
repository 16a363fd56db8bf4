/*
 * Tests the chat module against a played service library, and the network monitor on its own.
 * `mockChat` holds the signed-in user; the tests fire events through its `listeners`, answer its
 * logout and change what it returns. They share one `im` and one `mockChat`, so their order
 * matters: the first test leaves EP2 signed in, and the last one empties `user`.
 */
import type { addEventListener } from '@react-native-community/netinfo';
import { im } from '.';
import { listeners } from './listeners';
import { networkMonitor } from './networkMonitor';

type Listener = (event: { data: unknown }) => void;

/** Plays the service's library, which keeps a login until the service has answered the logout. */
const mockChat = {
  user: '',
  listeners: {} as Record<string, Listener>,
  // Does nothing until `logout` replaces it; calling it then ends the login and resolves the
  // waiting promise.
  answerLogout: () => {},
  setLogLevel: () => {},
  registerPlugin: () => {},
  on: (event: string, listener: Listener) => {
    mockChat.listeners[event] = listener;
  },
  off: () => {},
  isReady: () => mockChat.user !== '',
  getLoginUser: () => mockChat.user,
  /** Whoever is still signed in stays so, and that counts as a success. */
  login: async ({ userID }: { userID: string }) => {
    // A login for EP2 while EP1 is still there leaves EP1 in place and yet resolves, so success
    // alone doesn't prove who is signed in.
    mockChat.user ||= userID;
  },
  logout: () =>
    new Promise<void>((resolve) => {
      mockChat.answerLogout = () => {
        mockChat.user = '';
        resolve();
      };
    }),
  /** At first the library knows only some conversations, or none. */
  isSyncCompleted: false,
  conversationsOf: (user: string) => [{ type: 'C2C', userProfile: { userID: `partner of ${user}` } }],
  getConversationList: async () => ({
    data: { conversationList: mockChat.conversationsOf(mockChat.user), isSyncCompleted: mockChat.isSyncCompleted },
  }),
  /** Every answer has new ids for what came from clients that don't tell their time. */
  answers: 0,
  // Plays two pages: without a time the messages have the times 18 and 19 and point on to 18, and
  // from 18 they have 16 and 17 and the history is complete.
  getMessageListHopping: async ({ time }: { conversationID: string; time?: number }) => {
    const madeUp = `0-${++mockChat.answers}-7`;
    const page = [
      { ID: madeUp, flow: 'in', from: 'EP3', random: 7, sequence: 1, time: (time ?? 20) - 2 },
      { ID: `own${time}`, flow: 'out', from: 'EP2', random: 8, sequence: 2, time: (time ?? 20) - 1 },
    ];
    return { data: { messageList: page, isCompleted: time === 18, nextMessageTime: time === 18 ? '' : 18 } };
  },
  getTotalUnreadMessageCount: () => 0,
  createTextMessage: () => ({ ID: 'M1' }),
  // The sender is whoever the library holds at that moment, which shows under whose name a message
  // would really leave.
  sendMessage: async () => ({ data: { message: { ID: 'M1', from: mockChat.user } } }),
};
jest.mock('./loadLibrary', () => ({
  loadLibrary: async () => [
    {
      default: {
        create: () => mockChat,
        EVENT: {
          SDK_READY: 'ready',
          MESSAGE_RECEIVED: 'message',
          NET_STATE_CHANGE: 'network',
          KICKED_OUT: 'kickedOut',
        },
        TYPES: { NET_STATE_CONNECTED: 'connected', KICKED_OUT_USERSIG_EXPIRED: 'expired' },
      },
    },
    { default: {} },
    {},
  ],
}));

const push = () => ({ title: '', desc: '', disablePush: true, ext: '' });
const partners = async () => (await im.conversations())?.map(({ userId }) => userId);

test('nobody reads, hears or writes in the chats of a former user, however late the service answers the logout', async () => {
  const heard: string[] = [];
  im.onMessage(({ sender }) => heard.push(sender));
  await im.signIn('EP1', 'signature');
  mockChat.listeners.message?.({ data: [{ ID: 'M1', from: 'EP3' }] });
  expect(await partners()).toEqual(['partner of EP1']);

  // Not awaited, because the logout stays open until `answerLogout` is called further down. What
  // lies between plays the time in which the library still holds EP1.
  void im.signOut();
  const next = im.signIn('EP2', 'signature');
  mockChat.listeners.message?.({ data: [{ ID: 'M2', from: 'EP4' }] });
  expect(heard).toEqual(['EP3']);
  // Undefined means that the chats aren't known; an empty list would claim that there are none.
  expect(await partners()).toBeUndefined();
  expect((await im.send('EP3', '您好', push)).message).toBeUndefined();

  mockChat.answerLogout();
  // The sign-in may succeed only after the logout was answered, or the library would have kept
  // EP1.
  expect(await next).toBe(true);
  expect(await partners()).toEqual(['partner of EP2']);
  expect((await im.send('EP3', '您好', push)).message?.sender).toBe('EP2');
});

test('a chat is read from the service page by page, and a message keeps its id', async () => {
  const idsFrom = async (from?: string) => {
    const { messages, next } = await im.history('EP3', from);
    return [...messages.map(({ msgID }) => msgID), next];
  };
  // Newest first, the reverse of the library's page. The incoming message gets an id made of
  // sender, random, sequence and time, as the library's own id for it changes with each answer.
  const newest = ['ownundefined', 'EP3-7-1-18', '18'];
  expect(await idsFrom()).toEqual(newest);
  // Asked a second time, since the library now gives the incoming message another id while the
  // result must stay the same.
  expect(await idsFrom()).toEqual(newest);
  expect(await idsFrom('18')).toEqual(['own18', 'EP3-7-1-16', undefined]);
});

test('what was read elsewhere before a sign-in counts as read here', () => {
  const counts: number[] = [];
  im.onUnreadCount((count) => counts.push(count));
  // No message has to arrive: the library's being ready is enough for the count of 0 to be told.
  mockChat.listeners.ready?.({ data: undefined });
  expect(counts).toEqual([0]);
});

test('nobody is told that there are no chats before the service has answered', async () => {
  // Stays replaced for the tests that follow, as does `isSyncCompleted` below.
  mockChat.conversationsOf = () => [];
  expect(await partners()).toBeUndefined();
  mockChat.isSyncCompleted = true;
  expect(await partners()).toEqual([]);
});

test('the library hears of a changed network, but not of the one that it starts with', () => {
  const network = listeners<{ type: string; isConnected: boolean }>();
  const monitor = networkMonitor({ addEventListener: network.add as typeof addEventListener });
  const heard: string[] = [];
  monitor.addEventListener(({ type }) => heard.push(type));
  const change = (type: string) => network.tell({ type, isConnected: type !== 'none' });
  for (const type of ['none', 'wifi', 'cellular', 'wifi']) change(type);
  // The library listens anew after each sign-in, and still knows the last name.
  monitor.addEventListener(({ type }) => heard.push(type));
  change('wifi');
  // Five changes give six entries, as the last one reaches both listeners. Wifi is told as
  // `online`, the others under their own names.
  expect(heard).toEqual(['none', 'online', 'cellular', 'online', 'online', 'online']);
});

test('whoever waits for the service hears that the connection is back', () => {
  const ready = jest.fn();
  im.onReady(ready);
  // Losing the connection must not count as ready; only the return does.
  mockChat.listeners.network?.({ data: { state: 'disconnected' } });
  expect(ready).not.toHaveBeenCalled();
  mockChat.listeners.network?.({ data: { state: 'connected' } });
  expect(ready).toHaveBeenCalled();
});

test('whoever has signed in elsewhere can be signed in again as soon as they use a chat', async () => {
  const ends: boolean[] = [];
  im.onSignedOut((renewable) => ends.push(renewable));
  // Plays the library's side of being kicked out: nobody is signed in any more.
  mockChat.user = '';
  mockChat.listeners.kickedOut?.({ data: { type: 'multipleDevice' } });
  await im.conversations();
  await im.markRead('EP3');
  // The kick itself is told as not renewable, and neither reading the chats nor marking one as
  // read adds anything. Only the try to send reports true, so two devices don't keep signing each
  // other out just by showing chats.
  expect(ends).toEqual([false]);
  expect((await im.send('EP3', '您好', push)).message).toBeUndefined();
  expect(ends).toEqual([false, true]);
});
