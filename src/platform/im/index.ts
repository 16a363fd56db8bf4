import type { ChatSDK, Message } from '@tencentcloud/chat';
import { setting } from '@/platform/settings';
import { listeners } from './listeners';
import type { ImMessage, InstantMessages } from './types';

const messages = listeners<ImMessage>();
const unreadCounts = listeners<number>();
const expired = listeners<void>();

const readyWithin = 30_000;
let starting: Promise<ChatSDK> | undefined;

/** The library is large: it is loaded for the first sign-in. */
async function start(): Promise<ChatSDK> {
  const [{ default: Chat }, { default: upload }, network] = await Promise.all([
    import('@tencentcloud/chat'),
    import('tim-upload-plugin'),
    import('@react-native-community/netinfo'),
  ]);
  const { EVENT, TYPES } = Chat;
  const kinds = new Map<Message['type'], ImMessage['kind']>([
    [TYPES.MSG_TEXT, 'text'],
    [TYPES.MSG_CUSTOM, 'custom'],
  ]);
  const received = ({ ID, from, nick, type, payload }: Message): ImMessage => ({
    msgID: ID,
    sender: from,
    nickName: nick,
    kind: kinds.get(type) ?? 'other',
    text: payload.text,
    data: payload.data,
    description: payload.description,
  });

  const chat = Chat.create({ SDKAppID: Number(setting('IM_APP_ID')) });
  const silent = 4;
  chat.setLogLevel(silent);
  // On phones it learns only from the second one that the network is back.
  chat.registerPlugin({ 'tim-upload-plugin': upload, 'chat-network-monitor': network });
  chat.on(EVENT.MESSAGE_RECEIVED, ({ data }: { data: Message[] }) => {
    for (const message of data) messages.tell(received(message));
  });
  chat.on(EVENT.TOTAL_UNREAD_MESSAGE_COUNT_UPDATED, ({ data }: { data?: number }) => unreadCounts.tell(data ?? 0));
  chat.on(EVENT.KICKED_OUT, ({ data }: { data: { type: string } }) => {
    if (data.type === TYPES.KICKED_OUT_USERSIG_EXPIRED) expired.tell();
  });
  return chat;
}

/** After a sign-in the library needs a moment before it answers anything else. Nobody waits for ever: the next user signs in after this one. */
const ready = (chat: ChatSDK) =>
  new Promise<void>((resolve) => {
    const end = () => {
      chat.off('sdkStateReady', end);
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(end, readyWithin);
    chat.on('sdkStateReady', end);
    if (chat.isReady()) end();
  });

export const im: InstantMessages = {
  async signIn(userID, userSig) {
    starting ??= start();
    const chat = await starting;
    try {
      await chat.login({ userID, userSig });
    } catch {
      return false;
    }
    await ready(chat);
    return true;
  },
  async signOut() {
    const chat = await starting;
    if (chat?.getLoginUser()) await chat.logout();
  },
  onSignatureExpired: expired.add,
  onMessage: messages.add,
  async profile() {
    const chat = await starting;
    const answer = await chat?.getMyProfile();
    return answer && { userId: answer.data.userID, nickName: answer.data.nick, faceUrl: answer.data.avatar };
  },
  async setProfile({ nickName, faceUrl }) {
    const chat = await starting;
    await chat?.updateMyProfile({ nick: nickName, ...(faceUrl && { avatar: faceUrl }) });
  },
  async unreadCount() {
    const chat = await starting;
    return chat?.isReady() ? chat.getTotalUnreadMessageCount() : 0;
  },
  onUnreadCount: unreadCounts.add,
};
