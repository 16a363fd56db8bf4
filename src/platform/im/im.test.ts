import { im } from '.';

type Listener = (event: { data: unknown }) => void;

/** Plays the service's library, which keeps a login until the service has answered the logout. */
const mockChat = {
  user: '',
  listeners: {} as Record<string, Listener>,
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
    mockChat.user ||= userID;
  },
  logout: () =>
    new Promise<void>((resolve) => {
      mockChat.answerLogout = () => {
        mockChat.user = '';
        resolve();
      };
    }),
  getConversationList: async () => ({
    data: { conversationList: [{ type: 'C2C', userProfile: { userID: `partner of ${mockChat.user}` } }] },
  }),
  getMessageList: async () => ({
    data: {
      messageList: [
        { ID: 'M0', status: 'success' },
        { ID: 'M1', status: 'fail' },
      ],
      isCompleted: true,
    },
  }),
  createTextMessage: () => ({ ID: 'M1' }),
  sendMessage: async () => ({ data: { message: { ID: 'M1', from: mockChat.user } } }),
};
jest.mock('./loadLibrary', () => ({
  loadLibrary: async () => [
    {
      default: {
        create: () => mockChat,
        EVENT: { MESSAGE_RECEIVED: 'message', NET_STATE_CHANGE: 'network' },
        TYPES: { NET_STATE_CONNECTED: 'connected' },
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

  void im.signOut();
  const next = im.signIn('EP2', 'signature');
  mockChat.listeners.message?.({ data: [{ ID: 'M2', from: 'EP4' }] });
  expect(heard).toEqual(['EP3']);
  expect(await partners()).toBeUndefined();
  expect((await im.send('EP3', '您好', push)).message).toBeUndefined();

  mockChat.answerLogout();
  expect(await next).toBe(true);
  expect(await partners()).toEqual(['partner of EP2']);
  expect((await im.send('EP3', '您好', push)).message?.sender).toBe('EP2');
});

test('what could not be sent is no part of a chat', async () => {
  const { messages } = await im.history('EP3');
  expect(messages.map(({ msgID }) => msgID)).toEqual(['M0']);
});

test('whoever waits for the service hears that the connection is back', () => {
  const ready = jest.fn();
  im.onReady(ready);
  mockChat.listeners.network?.({ data: { state: 'disconnected' } });
  expect(ready).not.toHaveBeenCalled();
  mockChat.listeners.network?.({ data: { state: 'connected' } });
  expect(ready).toHaveBeenCalled();
});
