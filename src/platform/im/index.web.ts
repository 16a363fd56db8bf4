import { listeners } from './listeners';
import type { ImMessage, ImProfile, InstantMessages } from './types';

interface Received {
  message?: ImMessage;
  unread?: number;
  /** Of the question that `answer` belongs to. */
  id?: number;
  answer?: unknown;
}

const messages = listeners<ImMessage>();
const unreadCounts = listeners<number>();
const answered = listeners<Received>();
const reconnectedAfter = 3000;

let socket: WebSocket | undefined;
let asked = 0;

/** The sandbox plays the messaging service over a web socket. */
function connect() {
  const opened = new WebSocket(`${location.origin.replace('http', 'ws')}/partners/im`);
  opened.onmessage = ({ data }) => {
    const received: Received = JSON.parse(data);
    if (received.message) messages.tell(received.message);
    else if (received.unread !== undefined) unreadCounts.tell(received.unread);
    else answered.tell(received);
  };
  return opened;
}

function ask<Answer>(question: string, value?: unknown) {
  const id = ++asked;
  return new Promise<Answer>((resolve) => {
    const stop = answered.add((received) => {
      if (received.id !== id) return;
      stop();
      resolve(received.answer as Answer);
    });
    socket?.send(JSON.stringify({ id, ask: question, value }));
  });
}

export const im: InstantMessages = {
  signIn(userId, signature) {
    const opened = connect();
    socket = opened;
    return new Promise((resolve) => {
      opened.onopen = () => resolve(ask('signIn', { userId, signature }));
      opened.onclose = () => {
        resolve(false);
        setTimeout(() => socket === opened && void im.signIn(userId, signature), reconnectedAfter);
      };
    });
  },
  async signOut() {
    const leaving = socket;
    socket = undefined;
    leaving?.close();
  },
  onSignatureExpired: () => () => {},
  onMessage: messages.add,
  profile: () => ask<ImProfile>('profile'),
  setProfile: (profile) => ask('setProfile', profile),
  unreadCount: async () => (socket?.readyState === WebSocket.OPEN ? ask<number>('unreadCount') : 0),
  onUnreadCount: unreadCounts.add,
};
