import type { Conversation, Message } from '@tencentcloud/chat';
import type { ImConversation, ImMessage } from './types';

const kinds: Record<string, ImMessage['kind'] | undefined> = { TIMTextElem: 'text', TIMCustomElem: 'custom' };

/** A message as the library tells it. */
export interface Received extends Message {
  /** Chosen by the sender's client; the library's types leave it out. */
  random: number;
}

/**
 * The time of the sender's client is part of an `ID`; where it is missing, the library takes that of the answer, so that a
 * message would show again with each load. The user's own messages keep theirs, which they have before they are sent.
 */
const idOf = ({ flow, ID, from, random, sequence, time }: Omit<Received, 'payload'>) =>
  flow === 'out' ? ID : [from, random, sequence, time].join('-');

/** A message as the app knows it. */
export const known = ({ payload, ...message }: Received): ImMessage => ({
  msgID: idOf(message),
  sender: message.from,
  isSelf: message.flow === 'out',
  nickName: message.nick,
  faceUrl: message.avatar,
  time: message.time,
  kind: kinds[message.type] ?? 'other',
  text: payload?.text,
  data: payload?.data,
  description: payload?.description,
  cloudCustomData: message.cloudCustomData,
});

export const conversation = ({ userProfile, unreadCount, lastMessage }: Conversation): ImConversation => ({
  userId: userProfile.userID,
  name: userProfile.nick,
  faceUrl: userProfile.avatar,
  unread: unreadCount,
  last: lastMessage?.lastTime && {
    time: lastMessage.lastTime,
    text: lastMessage.payload?.text,
    description: lastMessage.payload?.description,
  },
});
