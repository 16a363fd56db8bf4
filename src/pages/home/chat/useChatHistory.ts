import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { im } from '@/platform/im';
import type { ImMessage } from '@/platform/im/types';
import { type ChatHistory, joined, renewed } from './chatMessages';

const withNew = (message: ImMessage, kept?: ChatHistory): ChatHistory => ({
  ...kept,
  messages: joined([message], kept?.messages ?? []),
});

/**
 * Marks what a partner has written as read while the user can see it. The service marks only chats that it has told of, and
 * after a start it tells of them late.
 */
function useMarkRead(partner: string) {
  useFocusEffect(
    useCallback(() => {
      const mark = () => {
        if (AppState.currentState === 'background') return;
        im.markRead(partner).catch((error) => console.log('im', error));
      };
      mark();
      const returning = AppState.addEventListener('change', mark);
      const stops = [im.onReady(mark), im.onConversations(mark), () => returning.remove()];
      return () => {
        for (const stop of stops) stop();
      };
    }, [partner]),
  );
}

/** The messages with a partner: older ones load page by page, new ones are added as they arrive. */
export function useChatHistory(partner: string) {
  useMarkRead(partner);
  const [history, setHistory] = useState<ChatHistory>();
  const [state, setState] = useState<'loading' | 'failed'>();
  const loading = useRef(false);
  /** Something new was asked for during a load, whose answer may lack it. */
  const outdated = useRef(false);
  /** Where the last load began, to try it again if it failed. */
  const asked = useRef<string>(undefined);

  /** Loads the newest page, or the one that begins at `from`. */
  const load = async (from?: string) => {
    if (loading.current) {
      if (!from) outdated.current = true;
      return;
    }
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
    if (!outdated.current) return;
    outdated.current = false;
    void load();
  };
  const add = (message: ImMessage) => setHistory((kept) => withNew(message, kept));

  const latest = useRef(load);
  useEffect(() => {
    latest.current = load;
  });
  useEffect(() => {
    const renew = () => void latest.current();
    renew();
    const stops = [
      im.onReady(renew),
      im.onMessage((message) => {
        // Written on another device of the employee's, perhaps to this partner.
        if (message.isSelf) return renew();
        if (message.sender === partner) setHistory((kept) => withNew(message, kept));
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
