import { useEffect } from 'react';
import { AppState } from 'react-native';
import { push } from '@/platform/push';
import { openPush } from './openPush';

/** Takes the notification that led here out of the number at the app's icon. */
async function lowerBadge() {
  const count = await push.badge();
  if (count > 0) await push.setBadge(count - 1);
}

/** Notifications for the employee: sent while the app isn't in front, carried out when tapped. */
export function usePush(signedIn: boolean) {
  useEffect(() => {
    lowerBadge().catch((error) => console.log('push', error));
    const subscription = AppState.addEventListener('change', (state) => push.reportForeground(state === 'active'));
    return () => {
      subscription.remove();
      // What was meant for this employee isn't for the next user's eyes, nor for their taps.
      push.clear().catch((error) => console.log('push', error));
    };
  }, []);

  useEffect(() => {
    if (!signedIn) return;
    // The tap that started the app waits until the chat it may open can be read.
    void push.launchedBy().then(openPush);
    return push.register(openPush);
  }, [signedIn]);
}
