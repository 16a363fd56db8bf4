import dayjs from 'dayjs';
import 'dayjs/locale/zh-cn';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';
import { androidKey, iosKey, pushToAndroid } from '@/api/appConfig';
import { session } from '@/api/session';
import { onBackPress } from '@/platform/backButton';
import { device } from '@/platform/device';
import { location } from '@/platform/location';
import { onNetwork } from '@/platform/network';
import { quickPass } from '@/platform/quickPass';
import { setting } from '@/platform/settings';
import { updates } from '@/platform/updates';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { navigationRef } from './navigationRef';
import { registerWechat } from './registerWechat';

dayjs.locale('zh-cn');

/** What the app does once when it starts, and what waits for the user's consent. */
export function useStartUp() {
  const isPrivacy = useAppInfo((info) => info.isPrivacy);
  const isAgree = useAppInfo((info) => info.isAgree);

  useEffect(() => {
    session.chatId = '';
    if (updates.isFirstTime) updates.markSuccess();
    else if (updates.isRolledBack) console.log('刚刚更新失败了，版本被回滚.');
    void SplashScreen.hideAsync();
    // The navigator itself hears the back button on phones only.
    return onBackPress(() => {
      const can = navigationRef.isReady() && navigationRef.canGoBack();
      if (can) navigationRef.goBack();
      return can;
    });
  }, []);

  useEffect(() => {
    if (!isPrivacy) return;
    if (pushToAndroid) registerWechat();
    // Starting the map service tells it that the user agreed.
    location.init(device.system === 'ios' ? iosKey : androidKey).catch((error) => console.error('amapinit', error));
    // The phone's number is personal too: the carrier is asked only now.
    quickPass
      .prefetch(setting('CARRIER_APP_ID'), setting('CARRIER_APP_KEY'))
      .catch(() => false)
      .then((preFetchPhone) => store.dispatch(updateInfo({ preFetchPhone })));
  }, [isPrivacy]);

  useEffect(() => {
    if (!isAgree) return;
    return onNetwork((netType) => {
      session.netType = netType;
    });
  }, [isAgree]);
}
