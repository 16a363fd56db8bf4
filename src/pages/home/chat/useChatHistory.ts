import { useEffect, useRef, useState } from 'react';
import { im } from '@/platform/im';
import type { ImMessage } from '@/platform/im/types';
import { type ChatHistory, joined, renewed } from './chatMessages';

const markRead = (partner: string) => im.markRead(partner).catch((error) => console.log('im', error));

const withNew = (message: ImMessage, kept?: ChatHistory): ChatHistory => ({
  ...kept,
  messages: joined([message], kept?.messages ?? []),
});

/** The messages with a partner: older ones load page by page, new ones are added as they arrive. */
export function useChatHistory(partner: string) {
  const [history, setHistory] = useState<ChatHistory>();
  const [state, setState] = useState<'loading' | 'failed'>();
  const loading = useRef(false);
  /** Where the last load began, to try it again if it failed. */
  const asked = useRef<string>(undefined);

  /** Loads the newest page, or the one that begins at `from`. */
  const load = async (from?: string) => {
    if (loading.current) return;
    loading.current = true;
    asked.current = from;
    setState('loading');
    try {
      const page = await im.history(partner, from);
      setHistory((kept) =>
        from && kept ? { messages: joined(kept.messages, page.messages), next: page.next } : renewed(kept, page),
      );
      setState(undefined);
    } catch (error) {
      console.log('im', error);
      setState('failed');
    }
    loading.current = false;
  };
  const add = (message: ImMessage) => setHistory((kept) => withNew(message, kept));

  const latest = useRef(load);
  useEffect(() => {
    latest.current = load;
  });
  useEffect(() => {
    const open = () => {
      void markRead(partner);
      void latest.current();
    };
    open();
    const stops = [
      im.onReady(open),
      im.onMessage((message) => {
        // Written on another device of the employee's, perhaps to this partner.
        if (message.isSelf) return void latest.current();
        if (message.sender !== partner) return;
        void markRead(partner);
        setHistory((kept) => withNew(message, kept));
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [partner]);

  return {
    messages: history?.messages,
    more: Boolean(history?.next),
    state,
    loadOlder: () => void (history?.next && state !== 'failed' && load(history.next)),
    again: () => void load(asked.current),
    add,
  };
}
