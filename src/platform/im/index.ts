import type { ChatSDK, Conversation, Message } from '@tencentcloud/chat';
import { setting } from '@/platform/settings';
import { listeners } from './listeners';
import { loadLibrary } from './loadLibrary';
import { conversation, known, type Received } from './received';
import type { ImMessage, InstantMessages } from './types';

const messages = listeners<ImMessage>();
const unreadCounts = listeners<number>();
const signedOut = listeners<boolean>();
const readied = listeners<void>();
const conversationChanges = listeners<void>();

const readyWithin = 30_000;
let starting: Promise<ChatSDK> | undefined;
/** Whose chats the app may read and write. The library keeps a login until the service has answered the logout. */
let user = '';
/** The last sign-in or sign-out; the next one waits for it. */
let last: Promise<unknown> = Promise.resolve();

function inTurn<Result>(step: () => Promise<Result>): Promise<Result> {
  const result = last.then(step);
  last = result.catch(() => {});
  return result;
}

/** What the library calls a conversation between two. */
const betweenTwo = 'C2C';

/** The library once the user is signed in. */
async function signedIn(): Promise<ChatSDK | undefined> {
  const chat = await starting;
  return chat?.isReady() && chat.getLoginUser() === user ? chat : undefined;
}

/** The same user has signed in elsewhere. */
let isElsewhere = false;

/** The library, for what nobody asks but a user who opens a chat or writes in one. */
async function inUse(): Promise<ChatSDK> {
  const chat = await signedIn();
  if (chat) return chat;
  if (isElsewhere) signedOut.tell(true);
  throw new Error('聊天尚未连接，请稍后重试');
}

async function start(): Promise<ChatSDK> {
  const [{ default: Chat }, { default: upload }, network] = await loadLibrary();
  const { EVENT, TYPES } = Chat;
  const chat = Chat.create({ SDKAppID: Number(setting('IM_APP_ID')) });
  const silent = 4;
  chat.setLogLevel(silent);
  // On phones the library needs the second plugin to notice that the network is back.
  chat.registerPlugin({ 'tim-upload-plugin': upload, 'chat-network-monitor': network });
  const isUsers = () => chat.getLoginUser() === user;
  chat.on(EVENT.MESSAGE_RECEIVED, ({ data }: { data: Received[] }) => {
    if (isUsers()) for (const message of data) messages.tell(known(message));
  });
  chat.on(EVENT.TOTAL_UNREAD_MESSAGE_COUNT_UPDATED, ({ data }: { data?: number }) => {
    if (isUsers()) unreadCounts.tell(data ?? 0);
  });
  chat.on(EVENT.CONVERSATION_LIST_UPDATED, () => conversationChanges.tell());
  chat.on(EVENT.SDK_READY, () => {
    // It counts anew after each sign-in, and doesn't tell that all was read on another device meanwhile.
    if (isUsers()) unreadCounts.tell(chat.getTotalUnreadMessageCount());
    readied.tell();
  });
  // It stays ready while the connection is lost.
  chat.on(EVENT.NET_STATE_CHANGE, ({ data }: { data: { state: string } }) => {
    if (data.state === TYPES.NET_STATE_CONNECTED && chat.isReady()) readied.tell();
  });
  chat.on(EVENT.KICKED_OUT, ({ data }: { data: { type: string } }) => {
    const isExpired = data.type === TYPES.KICKED_OUT_USERSIG_EXPIRED;
    isElsewhere = !isExpired;
    signedOut.tell(isExpired);
  });
  return chat;
}

/**
 * After a sign-in the library needs a moment before it answers anything else. The wait has a limit, since the next user
 * signs in only after it.
 */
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
  signIn(userID, userSig) {
    user = userID;
    return inTurn(async () => {
      if (user !== userID) return false;
      starting ??= start();
      const chat = await starting;
      try {
        await chat.login({ userID, userSig });
      } catch {
        return false;
      }
      await ready(chat);
      return true;
    });
  },
  signOut() {
    user = '';
    isElsewhere = false;
    return inTurn(async () => {
      const chat = await starting;
      if (chat?.getLoginUser()) await chat.logout();
    });
  },
  onSignedOut: signedOut.add,
  onReady: readied.add,
  onMessage: messages.add,
  async profile() {
    const chat = await signedIn();
    const answer = await chat?.getMyProfile();
    return answer && { userId: answer.data.userID, nickName: answer.data.nick, faceUrl: answer.data.avatar };
  },
  async setProfile({ nickName, faceUrl }) {
    const chat = await signedIn();
    await chat?.updateMyProfile({ nick: nickName, ...(faceUrl && { avatar: faceUrl }) });
  },
  async unreadCount() {
    const chat = await signedIn();
    return chat?.getTotalUnreadMessageCount() ?? 0;
  },
  onUnreadCount: unreadCounts.add,
  async conversations() {
    const chat = await signedIn();
    if (!chat) return;
    const { data } = await chat.getConversationList();
    const all: Conversation[] = data.conversationList ?? [];
    const chats = all.filter(({ type }) => String(type) === betweenTwo);
    // After a start the library answers before the service has told it everything.
    return chats.length || data.isSyncCompleted ? chats.map(conversation) : undefined;
  },
  onConversations: conversationChanges.add,
  async history(partner, from) {
    const chat = await inUse();
    // Asks the service. `getMessageList` answers from memory, which lacks what came or arrived during a lost connection.
    const time = from === undefined ? undefined : Number(from);
    const { data } = await chat.getMessageListHopping({ conversationID: betweenTwo + partner, time });
    const page: Received[] = data.messageList;
    // Missing too where nobody has written anything.
    const next = data.nextMessageTime ? String(data.nextMessageTime) : undefined;
    return { messages: page.map(known).reverse(), next };
  },
  async send(partner, text, pushOf) {
    try {
      const chat = await inUse();
      const conversationType = betweenTwo as unknown as Message['conversationType'];
      const created = chat.createTextMessage({ to: partner, conversationType, payload: { text } });
      const { title, desc, disablePush, ext } = pushOf(created.ID);
      const offlinePushInfo = { title, description: desc, disablePush, extension: ext };
      const { data } = await chat.sendMessage(created, { offlinePushInfo });
      return { message: known(data.message) };
    } catch (error) {
      const { code, message } = error as { code?: number; message?: string };
      return { code, reason: message };
    }
  },
  async markRead(partner) {
    const chat = await signedIn();
    await chat?.setMessageRead({ conversationID: betweenTwo + partner });
  },
  async markAllRead() {
    const chat = await signedIn();
    const scope = 'readAllC2CMessage' as Parameters<ChatSDK['setAllMessageRead']>[0]['scope'];
    await chat?.setAllMessageRead({ scope });
  },
};
