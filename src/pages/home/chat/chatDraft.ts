import { useSyncExternalStore } from 'react';
import type { ImMessage } from '@/platform/im/types';
import { unsaved } from '@/store/unsaved';

interface Sent {
  text: string;
  /** Missing until the messaging service has named it. */
  msgID?: string;
}

interface Kept {
  typed: string;
  /** Oldest first: what has been sent and not arrived, as far as anybody knows. */
  sent: Sent[];
}

/** The messages on their way since the app was started. */
const onTheWay = new Set<Sent>();
const listeners = new Set<() => void>();

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * What an employee has typed to a partner; it stays when the chat is closed. A message belongs to it until it has
 * arrived: what couldn't be sent, or was on its way when the app closed, comes back once nothing else is being sent.
 */
export function draftOf(employeeId: string, partner: string) {
  const key = JSON.stringify([employeeId, 'Chat', partner]);
  const kept = () => (unsaved.get(key) as Kept | undefined) ?? { typed: '', sent: [] };
  const keep = (typed: string, sent: Sent[]) => {
    if (typed || sent.length) unsaved.set(key, { typed, sent });
    else unsaved.remove(key);
    for (const tell of listeners) tell();
  };

  const isSending = () => kept().sent.some((message) => onTheWay.has(message));
  const get = () => {
    const { typed, sent } = kept();
    return isSending() ? typed : [...sent.map(({ text }) => text), typed].filter(Boolean).join('\n');
  };
  const set = (text: string) => {
    const { sent } = kept();
    if (isSending()) return keep(text, sent);
    // Unless the user changes the unsent messages above the new text, `arrived` can still remove them.
    const back = sent.map((message) => `${message.text}\n`).join('');
    if (text.startsWith(back)) keep(text.slice(back.length), sent);
    else keep(text, []);
  };
  return {
    get,
    set,
    isSending,
    /** Removes messages that did arrive, from those that were sent and got no answer. */
    arrived(messages: readonly ImMessage[]) {
      const { typed, sent } = kept();
      const missing = sent.filter(({ msgID }) => !messages.some((message) => message.msgID === msgID));
      if (missing.length < sent.length) keep(typed, missing);
    },
    /** Makes a message of the text, if there is any, and clears it; `end` tells how the sending went. */
    take() {
      const message: Sent = { text: get() };
      if (!message.text) return;
      const before = isSending() ? kept().sent : [];
      onTheWay.add(message);
      keep('', [...before, message]);
      const named = (msgID: string) => {
        message.msgID = msgID;
        const { typed, sent } = kept();
        keep(typed, sent);
      };
      const end = (hasArrived: boolean) => {
        onTheWay.delete(message);
        const { typed, sent } = kept();
        keep(typed, hasArrived ? sent.filter((one) => one !== message) : sent);
      };
      return { text: message.text, named, end };
    },
  };
}

export const useDraft = ({ get, isSending }: ReturnType<typeof draftOf>) => ({
  text: useSyncExternalStore(listen, get),
  isSending: useSyncExternalStore(listen, isSending),
});
