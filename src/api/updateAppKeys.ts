import { setting } from '@/platform/settings';

/** The app at the update service, by system; `appKey` is what the service asks for. */
export const updateAppKeys = {
  ios: { appId: setting('UPDATE_IOS_APP_ID'), appKey: setting('UPDATE_IOS_APP_KEY') },
  android: { appId: setting('UPDATE_ANDROID_APP_ID'), appKey: setting('UPDATE_ANDROID_APP_KEY') },
};
