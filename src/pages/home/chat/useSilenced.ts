import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { session } from '@/api/session';

/** While the screen is in front, no banner announces messages of this partner, or with "all" any messages. */
export function useSilenced(chatId: string) {
  useFocusEffect(
    useCallback(() => {
      session.chatId = chatId;
      return () => {
        // The next screen may have set its own id already.
        if (session.chatId === chatId) session.chatId = '';
      };
    }, [chatId]),
  );
}
