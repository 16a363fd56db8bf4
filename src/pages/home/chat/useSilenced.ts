import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { session } from '@/api/session';

/** While the screen is in front, no banner announces the messages of this partner, or with "all" those of any; nothing is silenced by an empty one. */
export function useSilenced(chatId: string) {
  useFocusEffect(
    useCallback(() => {
      session.chatId = chatId;
      return () => {
        // The next screen may have named its own already.
        if (session.chatId === chatId) session.chatId = '';
      };
    }, [chatId]),
  );
}
