import { useSyncExternalStore } from 'react';
import { unsaved } from '@/store/unsaved';

const listeners = new Set<() => void>();

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** The text that an employee has typed to a partner and not sent; it stays when the chat is closed. */
export function draftOf(employeeId: string, partner: string) {
  const key = JSON.stringify([employeeId, 'Chat', partner]);
  const get = () => {
    const text = unsaved.get(key);
    return typeof text === 'string' ? text : '';
  };
  const set = (text: string) => {
    if (text) unsaved.set(key, text);
    else unsaved.remove(key, unsaved.get(key));
    for (const tell of listeners) tell();
  };
  return {
    get,
    set,
    /** Returns the text to send, and clears it. */
    take() {
      const text = get();
      set('');
      return text;
    },
    /** Puts back a text that couldn't be sent, before anything typed since. */
    putBack: (text: string) => set([text, get()].filter(Boolean).join('\n')),
  };
}

export const useDraft = ({ get }: ReturnType<typeof draftOf>): string => useSyncExternalStore(listen, get);
