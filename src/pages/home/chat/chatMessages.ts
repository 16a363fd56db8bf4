import type { ImHistoryPage, ImMessage } from '@/platform/im/types';

/** What is loaded of a chat, newest first. */
export interface ChatHistory {
  messages: ImMessage[];
  /** Where older ones go on; missing once all are there. */
  next?: string;
}

/** Joins messages of which some may be the same; of one second, the newer list's are the newer. */
export function joined(newer: readonly ImMessage[], older: readonly ImMessage[]): ImMessage[] {
  const all = new Map<string, ImMessage>();
  for (const message of [...newer, ...older]) if (!all.has(message.msgID)) all.set(message.msgID, message);
  return [...all.values()].sort((one, other) => other.time - one.time);
}

/** Takes in the newest page, which may have been loaded before the last messages arrived. */
export function renewed(before: ChatHistory | undefined, page: ImHistoryPage): ChatHistory {
  const [newest] = page.messages;
  if (!before || !newest) return { messages: joined(before?.messages ?? [], page.messages), next: page.next };
  const known = new Set(page.messages.map(({ msgID }) => msgID));
  const meets = !page.next || before.messages.some(({ msgID }) => known.has(msgID));
  // Where messages are missing between the page and the older ones, the way back starts from the page.
  const kept = meets ? before.messages : before.messages.filter(({ time }) => time >= newest.time);
  const messages = joined(kept, page.messages);
  const reachesBack = known.has(messages.at(-1)?.msgID ?? '');
  return { messages, next: reachesBack ? page.next : before.next };
}

const pause = 600;

/** The time stands above the first message and above each that comes more than ten minutes after the one before it. */
export const isTimed = ({ time }: ImMessage, before?: ImMessage) => !before || time - before.time > pause;
