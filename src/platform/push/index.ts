import * as Notifications from 'expo-notifications';
import { NativeModules } from 'react-native';
import { device } from '@/platform/device';
import { setting } from '@/platform/settings';
import type { Push, PushData } from './types';

/** The messaging service's own module, which builds for stores without it leave out. */
interface OfflinePush {
  /** `vendorToken` tells a token of the messaging service's own channel from one of the system's. */
  setOfflinePushConfig(businessId: string, token: string, vendorToken: boolean): void;
  configure(channels: Record<string, string>): void;
  doForeground(unread: number): void;
  doBackground(unread: number): void;
}

const offlinePush: Partial<OfflinePush> | undefined = NativeModules.OfflinePush;
const isIos = device.system === 'ios';

// iPhones would also show the system's notices while the app is in front, which tells by itself what comes.
Notifications.setNotificationHandler(null);

const channels = () => ({
  huaweiBusinessId: setting('PUSH_HUAWEI_ID'),
  honorBusinessId: setting('PUSH_HONOR_ID'),
  vivoBusinessId: setting('PUSH_VIVO_ID'),
  xiaomiBusinessId: setting('PUSH_XIAOMI_ID'),
  xiaomiAppId: setting('PUSH_XIAOMI_APP_ID'),
  xiaomiAppKey: setting('PUSH_XIAOMI_APP_KEY'),
  oppoBusinessId: setting('PUSH_OPPO_ID'),
  oppoAppKey: setting('PUSH_OPPO_APP_KEY'),
  oppoAppSecret: setting('PUSH_OPPO_APP_SECRET'),
});

/** The messaging service puts `ext` beside the system's own fields, not into the notification's data. */
function dataOf({ notification }: Notifications.NotificationResponse): PushData {
  const { trigger, content } = notification.request;
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return (payload?.ext ? payload : content.data) as PushData;
}

function registerIos(onTap: (data: PushData) => void) {
  let stopped = false;
  const taps = Notifications.addNotificationResponseReceivedListener((response) => onTap(dataOf(response)));
  Notifications.requestPermissionsAsync()
    .then(Notifications.getDevicePushTokenAsync)
    .then(({ data }) => {
      if (!stopped) offlinePush?.setOfflinePushConfig?.(setting('PUSH_APPLE_ID'), data, false);
    })
    .catch((error) => console.log('push', error));
  return () => {
    stopped = true;
    taps.remove();
  };
}

export const push: Push = {
  register(onTap) {
    if (isIos) return registerIos(onTap);
    if (offlinePush) {
      offlinePush.configure?.(channels());
      // Since Android 13 the system shows none without the user's leave.
      Notifications.requestPermissionsAsync().catch((error) => console.log('push', error));
    }
    return () => {};
  },
  async launchedBy() {
    const response = isIos ? Notifications.getLastNotificationResponse() : null;
    if (!response) return undefined;
    Notifications.clearLastNotificationResponse();
    return dataOf(response);
  },
  badge: async () => (isIos ? Notifications.getBadgeCountAsync() : 0),
  async setBadge(count) {
    await Notifications.setBadgeCountAsync(count);
  },
  async clear() {
    if (isIos) Notifications.clearLastNotificationResponse();
    await Notifications.dismissAllNotificationsAsync();
    await push.setBadge(0);
  },
  reportForeground(inFront) {
    if (isIos) return;
    if (inFront) offlinePush?.doForeground?.(0);
    else offlinePush?.doBackground?.(0);
  },
};
