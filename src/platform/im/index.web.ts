/*
 * Carries chat over one web socket, with JSON in both directions. A question goes out with a
 * number from a shared counter, and the answer bearing that number settles its promise; news that
 * nobody asked for goes straight to the listeners. Signing in opens the socket on which the other
 * calls then ask. When a socket closes, its waiting questions fail, and a new one is opened after
 * a pause if it was still the current one.
 */
import { listeners } from './listeners';
import type { ImMessage, ImProfile, ImSending, InstantMessages } from './types';

interface Received {
  message?: ImMessage;
  unread?: number;
  /** A conversation has changed. */
  changed?: true;
  /** The id of the question that `answer` belongs to. */
  id?: number;
  answer?: unknown;
}

const messages = listeners<ImMessage>();
const unreadCounts = listeners<number>();
const answered = listeners<Received>();
const readied = listeners<void>();
const conversationChanges = listeners<void>();
const lost = listeners<WebSocket>();
const reconnectedAfter = 3000;

let socket: WebSocket | undefined;
let asked = 0;

/** The sandbox plays the messaging service over a web socket. */
function connect() {
  const opened = new WebSocket(`${location.origin.replace('http', 'ws')}/partners/im`);
  opened.onmessage = ({ data }) => {
    const received: Received = JSON.parse(data);
    // The first field found decides who is told. An unread count of 0 is news as well, hence the
    // test against undefined.
    if (received.message) messages.tell(received.message);
    else if (received.unread !== undefined) unreadCounts.tell(received.unread);
    else if (received.changed) conversationChanges.tell();
    else answered.tell(received);
  };
  return opened;
}

/** Fails when the connection is lost before the answer. */
function ask<Answer>(question: string, value?: unknown) {
  const id = ++asked;
  // Kept because `socket` may already hold another connection when this one closes.
  const asking = socket;
  return new Promise<Answer>((resolve, reject) => {
    if (asking?.readyState !== WebSocket.OPEN) return reject(new Error('not connected'));
    const end = () => {
      for (const stop of stops) stop();
    };
    const stops = [
      answered.add((received) => {
        // Every waiting question hears each answer and takes only its own.
        if (received.id !== id) return;
        end();
        resolve(received.answer as Answer);
      }),
      lost.add((closed) => {
        if (closed !== asking) return;
        end();
        reject(new Error('connection lost'));
      }),
    ];
    asking.send(JSON.stringify({ id, ask: question, value }));
  });
}

const isOpen = () => socket?.readyState === WebSocket.OPEN;

export const im: InstantMessages = {
  signIn(userId, signature) {
    const opened = connect();
    socket = opened;
    return new Promise((resolve) => {
      opened.onopen = async () => {
        const accepted = await ask<boolean>('signIn', { userId, signature }).catch(() => false);
        resolve(accepted);
        if (accepted) readied.tell();
      };
      opened.onclose = () => {
        resolve(false);
        lost.tell(opened);
        // `signOut` clears `socket` before closing, and a newer sign-in replaces it, so the end of
        // an old connection starts nothing. An attempt that never connects closes too, and is
        // repeated.
        setTimeout(() => socket === opened && void im.signIn(userId, signature), reconnectedAfter);
      };
    });
  },
  async signOut() {
    const leaving = socket;
    socket = undefined;
    leaving?.close();
  },
  onSignedOut: () => () => {},
  onReady: readied.add,
  onMessage: messages.add,
  profile: () => ask<ImProfile>('profile'),
  setProfile: (profile) => ask('setProfile', profile),
  unreadCount: async () => (isOpen() ? ask<number>('unreadCount') : 0),
  onUnreadCount: unreadCounts.add,
  conversations: async () => (isOpen() ? ask('conversations') : undefined),
  onConversations: conversationChanges.add,
  history: (partner, from) => ask('history', { partner, from }),
  async send(partner, text, pushOf) {
    // The counter keeps two messages of the same millisecond apart; questions just skip the
    // numbers used here.
    const msgID = `IM${Date.now()}-${++asked}`;
    const message = { to: partner, msgID, text, push: pushOf(msgID) };
    // A lost connection gives an empty object, a result without a message, instead of a rejection.
    return ask<ImSending>('send', message).catch(() => ({}));
  },
  markRead: (partner) => ask('markRead', partner),
  markAllRead: async () => {
    if (isOpen()) await ask('markAllRead');
  },
};
