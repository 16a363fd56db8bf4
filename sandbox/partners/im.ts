/*
 * Plays a messaging service over web sockets, with its messages and profiles held in memory. A
 * socket has to sign in first; after that, a question names one of the answers, and the result
 * goes back under the question's id. New messages come from the firm's own events or from a user's
 * send, and both meet in one delivery step that stores the message and then informs the receiver's
 * sockets. Chats and profiles belong to one call of the partner, while arrivals and refusals are
 * looked up by firm, so code outside can reach them.
 */
import { EventEmitter } from 'node:events';
import type { WebSocket } from 'ws';
import {
  type ImConversation,
  type ImHistoryPage,
  type ImMessage,
  type ImProfile,
  type ImSending,
  unknownReceiver,
} from '@/platform/im/types';
import { records } from '../backend/records';
import { consumers, firstChats, type KeptMessage } from './chats';
import type { Partner } from './partner';

/** System notices come from this user; the backend counts and keeps them itself. */
const administrator = 'administrator';
const pageSize = 20;

/** Tells who has just signed in to the messaging service. */
export const arrivals = records(() => new EventEmitter<{ signIn: [userId: string] }>());

/** What the next messages that somebody sends are refused with, one after the other. */
export const refusals = records((): { code: number; reason: string }[] => []);

/**
 * The sender chooses the msgID, which is kept as it is; messages from the firm's events get theirs
 * from the firm.
 */
interface NewMessage {
  to: string;
  msgID: string;
  text: string;
}

export const im: Partner = ({ firm }) => {
  // New messages go in front. Times are whole seconds, and the stable sort in said leaves messages
  // of the same second in this order, so the later one still comes first.
  const messages: KeptMessage[] = [];
  const profiles = new Map<string, ImProfile>();
  // Keyed by socket, so one user can be signed in on several at once.
  const online = new Map<WebSocket, { user: string; origin: string }>();
  const greeted = new Set<string>();

  // A saved profile replaces the employee's or consumer's data as a whole. Since setProfile saves
  // a full copy, later changes to the employee no longer show for that user.
  const profileOf = (userId: string): ImProfile => {
    const employee = firm.employees.find((one) => one.employeeId === userId);
    const known = { userId, nickName: employee?.name ?? consumers[userId], faceUrl: employee?.photo };
    return profiles.get(userId) ?? known;
  };
  const isKnown = (userId: string) => userId in consumers || firm.employees.some((one) => one.employeeId === userId);
  const isUnread = (user: string) => (one: KeptMessage) => one.to === user && !one.isRead;
  const unreadBy = (user: string) => messages.filter(isUnread(user)).length;
  const partnerOf = (user: string, { sender, to }: KeptMessage) => (sender === user ? to : sender);
  /** All messages from and to a user, the newest first. */
  const said = (user: string) =>
    messages.filter(({ sender, to }) => user === sender || user === to).sort((one, other) => other.time - one.time);
  // Leaves out the receiver and the read mark. Name and picture are looked up at each call, so a
  // changed profile also shows on old messages.
  const seenBy = (user: string, { to, isRead, ...message }: KeptMessage): ImMessage => {
    const { nickName, faceUrl } = profileOf(message.sender);
    return { ...message, isSelf: message.sender === user, nickName, faceUrl };
  };

  /** Records name stored files as "oss://…", without their address. */
  const write = (socket: WebSocket, origin: string, event: object) =>
    socket.send(JSON.stringify(event).replaceAll('oss://', `${origin}/oss/`));
  const tell = (userId: string, event: object) => {
    for (const [socket, { user, origin }] of online) if (user === userId) write(socket, origin, event);
  };
  const renew = (user: string) => {
    tell(user, { unread: unreadBy(user) });
    tell(user, { changed: true });
  };
  // Administrator messages are passed on but not stored, so they appear in neither history nor
  // unread counts here. Storing comes before renew, whose count has to include the new message.
  const deliver = (message: KeptMessage) => {
    if (message.sender !== administrator) messages.unshift(message);
    tell(message.to, { message: seenBy(message.to, message) });
    renew(message.to);
  };

  firm.im.on('message', ({ from, to, text, custom }) =>
    deliver({
      msgID: firm.newId('IM'),
      sender: from,
      to,
      time: Math.floor(Date.now() / 1000),
      kind: custom ? 'custom' : 'text',
      text,
      isRead: false,
      ...custom,
    }),
  );

  // Sends events only if something was unread, so repeating the call stays silent.
  const markRead = (user: string, isMeant: (message: KeptMessage) => boolean) => {
    const unread = messages.filter((one) => isUnread(user)(one) && isMeant(one));
    for (const message of unread) message.isRead = true;
    if (unread.length) renew(user);
  };

  /** What a signed-in user can ask; the answer goes back under the question's id. */
  const answers = {
    profile: profileOf,
    setProfile: (user: string, profile: Partial<ImProfile>) => {
      // The userId stands last so that the given profile can't replace it.
      profiles.set(user, { ...profileOf(user), ...profile, userId: user });
    },
    unreadCount: unreadBy,
    conversations: (user: string): ImConversation[] => {
      const all = said(user);
      // A Set keeps the order of first appearance: messages with B, A, B, newest first, give the
      // conversations B, A.
      return [...new Set(all.map((one) => partnerOf(user, one)))].map((partner) => {
        const { nickName: name, faceUrl } = profileOf(partner);
        const unread = all.filter((one) => one.sender === partner && isUnread(user)(one)).length;
        return { userId: partner, name, faceUrl, unread, last: all.find((one) => partnerOf(user, one) === partner) };
      });
    },
    history: (user: string, { partner, from }: { partner: string; from?: string }): ImHistoryPage => {
      const all = said(user).filter((one) => partnerOf(user, one) === partner);
      // A missing or unknown id gives -1 + 1 = 0, the first page. With 45 messages the pages start
      // at 0, 20 and 40; the last holds 5 and has no next, as 40 + 20 is not below 45.
      const start = all.findIndex(({ msgID }) => msgID === from) + 1;
      const page = all.slice(start, start + pageSize);
      const next = start + pageSize < all.length ? page.at(-1)?.msgID : undefined;
      return { messages: page.map((one) => seenBy(user, one)), next };
    },
    send: (user: string, { to, msgID, text }: NewMessage): ImSending => {
      // Each attempt uses up one refusal, even if the receiver is unknown too.
      const refusal = refusals(firm).shift();
      if (refusal) return refusal;
      if (!isKnown(to)) return { code: unknownReceiver, reason: 'receiver does not exist' };
      const time = Math.floor(Date.now() / 1000);
      const message: KeptMessage = { msgID, sender: user, to, time, kind: 'text', text, isRead: false };
      deliver(message);
      tell(user, { changed: true });
      return { message: seenBy(user, message) };
    },
    markRead: (user: string, partner: string) => markRead(user, ({ sender }) => sender === partner),
    markAllRead: (user: string) => markRead(user, () => true),
  };
  type Answer = (user: string, value: unknown) => unknown;

  return {
    socket(socket, request) {
      const origin = `http://${request.headers.host}`;
      socket.on('close', () => online.delete(socket));
      socket.on('message', (text) => {
        const { id, ask, value } = JSON.parse(String(text));
        if (ask === 'signIn') {
          const accepted = value.signature === firm.imSignature(value.userId);
          // The answer leaves before the socket counts as online, so it precedes any event. After
          // a refusal the socket stays open for another try.
          socket.send(JSON.stringify({ id, answer: accepted }));
          if (!accepted) return;
          const user: string = value.userId;
          online.set(socket, { user, origin });
          if (!greeted.has(user)) {
            greeted.add(user);
            const partners = new Set(said(user).map((one) => partnerOf(user, one)));
            messages.push(...firstChats(firm, user, (partner) => partners.has(partner)));
          }
          // Runs after the first chats are added, so the count covers them.
          renew(user);
          arrivals(firm).emit('signIn', user);
          return;
        }
        const user = online.get(socket)?.user;
        if (!user || !(ask in answers)) return socket.close();
        // Answers without a result, such as setProfile, send the id alone, because JSON leaves out
        // undefined.
        write(socket, origin, { id, answer: (answers[ask as keyof typeof answers] as Answer)(user, value) });
      });
    },
  };
};
