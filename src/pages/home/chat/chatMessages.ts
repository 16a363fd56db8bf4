import type { ImHistoryPage, ImMessage } from '@/platform/im/types';

/** The loaded messages of a chat, newest first. */
export interface ChatHistory {
  messages: ImMessage[];
  /** Where the next older page begins; missing once all messages are loaded. */
  next?: string;
}

/** Joins two lists that may share messages. Within the same second, those of `newer` count as newer. */
export function joined(newer: readonly ImMessage[], older: readonly ImMessage[]): ImMessage[] {
  const all = new Map<string, ImMessage>();
  for (const message of [...newer, ...older]) if (!all.has(message.msgID)) all.set(message.msgID, message);
  return [...all.values()].sort((one, other) => other.time - one.time);
}

/** Adds the newest page to a loaded chat, in which messages may be newer still. */
export function renewed(before: ChatHistory | undefined, page: ImHistoryPage): ChatHistory {
  const [newest] = page.messages;
  if (!before || !newest) return { messages: joined(before?.messages ?? [], page.messages), next: page.next };
  const known = new Set(page.messages.map(({ msgID }) => msgID));
  const meets = !page.next || before.messages.some(({ msgID }) => known.has(msgID));
  const arrived = before.messages.filter(({ msgID, time }) => time >= newest.time && !known.has(msgID));
  // If there is a gap between the page and the loaded messages, these are dropped, and load again after the page.
  const messages = joined([...arrived, ...page.messages], meets ? before.messages : []);
  const reachesBack = known.has(messages.at(-1)?.msgID ?? '');
  return { messages, next: reachesBack ? page.next : before.next };
}

const pause = 600;

/** Whether the time shows above a message: above the first, and after a pause of more than ten minutes. */
export const isTimed = ({ time }: ImMessage, before?: ImMessage) => !before || time - before.time > pause;
