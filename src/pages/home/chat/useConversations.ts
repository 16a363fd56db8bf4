import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { im } from '@/platform/im';
import type { ImConversation } from '@/platform/im/types';

/** Milliseconds to wait at the app's start for the sign-in to the chat service, before it counts as failed. */
const patience = 8000;

/** All conversations of the signed-in user, loaded again whenever one of them changes. */
export function useConversations() {
  /** Missing until the first answer. */
  const [conversations, setConversations] = useState<ImConversation[]>();
  const [state, setState] = useState<'pulled' | 'failed'>();
  const loads = useRef(0);

  const load = (pulled?: boolean) => {
    const load = ++loads.current;
    if (pulled) setState('pulled');
    const failed = () => {
      if (load !== loads.current) return;
      setState('failed');
      if (pulled) Toast.show('刷新失败，请稍后再试');
    };
    im.conversations()
      .then((all) => {
        if (load !== loads.current) return;
        if (!all) return pulled ? failed() : setTimeout(failed, patience);
        setConversations(all);
        setState(undefined);
      })
      .catch((error) => {
        console.log('im', error);
        failed();
      });
  };

  const latest = useRef(load);
  useEffect(() => {
    latest.current = load;
  });
  useEffect(() => {
    const renew = () => latest.current();
    renew();
    const stops = [im.onReady(renew), im.onConversations(renew)];
    return () => {
      for (const stop of stops) stop();
      loads.current++;
    };
  }, []);

  return { conversations, state, refresh: () => load(true) };
}
