import { EventEmitter } from 'node:events';
import type { WebSocket } from 'ws';
import type { ImMessage, ImProfile } from '@/platform/im/types';
import { records } from '../backend/records';
import type { Firm, ImMessage as SentMessage } from '../firm';
import type { Partner } from './partner';

/** System notices come from this user; the backend counts them itself. */
const administrator = 'administrator';

interface KeptMessage extends ImMessage {
  to: string;
}

/** Tells who has just signed in to the messaging service. */
export const arrivals = records(() => new EventEmitter<{ signIn: [userId: string] }>());

export const im: Partner = ({ firm }) => {
  const messages: KeptMessage[] = [];
  const profiles = new Map<string, ImProfile>();
  const online = new Map<WebSocket, string>();

  const profileOf = (userId: string): ImProfile =>
    profiles.get(userId) ?? { userId, nickName: firm.employees.find((one) => one.employeeId === userId)?.name };
  const unreadBy = (userId: string) =>
    messages.filter((one) => one.to === userId && one.sender !== administrator).length;
  const tell = (userId: string, event: object) => {
    for (const [socket, user] of online) if (user === userId) socket.send(JSON.stringify(event));
  };

  firm.im.on('message', (sent) => {
    const message = kept(sent, firm, profileOf(sent.from).nickName);
    messages.push(message);
    tell(sent.to, { message });
    tell(sent.to, { unread: unreadBy(sent.to) });
  });

  /** What a signed-in user can ask; the answer goes back under the question's id. */
  const answers = {
    profile: profileOf,
    setProfile: (user: string, profile: Partial<ImProfile>) => {
      profiles.set(user, { ...profileOf(user), ...profile, userId: user });
    },
    unreadCount: unreadBy,
  };

  return {
    socket(socket) {
      socket.on('close', () => online.delete(socket));
      socket.on('message', (text) => {
        const { id, ask, value } = JSON.parse(String(text));
        if (ask === 'signIn') {
          const accepted = value.signature === firm.imSignature(value.userId);
          socket.send(JSON.stringify({ id, answer: accepted }));
          if (!accepted) return;
          online.set(socket, value.userId);
          tell(value.userId, { unread: unreadBy(value.userId) });
          arrivals(firm).emit('signIn', value.userId);
          return;
        }
        const user = online.get(socket);
        if (!user || !(ask in answers)) return socket.close();
        socket.send(JSON.stringify({ id, answer: answers[ask as keyof typeof answers](user, value) }));
      });
    },
  };
};

const kept = ({ from, to, text, custom }: SentMessage, firm: Firm, nickName?: string): KeptMessage => ({
  msgID: firm.newId('IM'),
  sender: from,
  nickName,
  to,
  kind: custom ? 'custom' : 'text',
  text,
  ...custom,
});
