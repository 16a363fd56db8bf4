import dayjs from 'dayjs';
import 'dayjs/locale/zh-cn';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';
import { androidKey, iosKey } from '@/api/appConfig';
import { backendClock } from '@/api/backendClock';
import { session } from '@/api/session';
import { onBackPress } from '@/platform/backButton';
import { device } from '@/platform/device';
import { douyinModule } from '@/platform/douyin';
import { removeLeft } from '@/platform/files/removeLeft';
import { location } from '@/platform/location';
import { onNetwork } from '@/platform/network';
import { quickPass } from '@/platform/quickPass';
import { setting } from '@/platform/settings';
import { updates } from '@/platform/updates';
import { wechat } from '@/platform/wechat';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { navigationRef } from './navigationRef';

dayjs.locale('zh-cn');
dayjs.extend(backendClock);

/** What the app does once when it starts. The partners' services start only with the user's consent. */
export function useStartUp() {
  const isAgree = useAppInfo((info) => info.isAgree);
  // Users who declined at first can still agree to the same texts, by the tick on the sign-in screens.
  const consented = useAppInfo((info) => Boolean(info.isPrivacy || info.isAgree));

  useEffect(() => {
    session.chatId = '';
    if (updates.isFirstTime) updates.markSuccess();
    else if (updates.isRolledBack) console.log('刚刚更新失败了，版本被回滚.');
    void SplashScreen.hideAsync();
    removeLeft().catch((error) => console.log('files', error));
    // The navigator itself handles the back button on phones only.
    return onBackPress(() => {
      const can = navigationRef.isReady() && navigationRef.canGoBack();
      if (can) navigationRef.goBack();
      return can;
    });
  }, []);

  useEffect(() => {
    if (!consented) return;
    wechat.register(setting('WECHAT_APP_ID'), setting('WECHAT_UNIVERSAL_LINK'));
    douyinModule?.register();
    quickPass.initialize();
    // Starting the map service tells it that the user agreed.
    location.init(device.system === 'ios' ? iosKey : androidKey).catch((error) => console.error('amapinit', error));
    quickPass
      .prefetch(setting('CARRIER_APP_ID'), setting('CARRIER_APP_KEY'))
      .catch(() => false)
      .then((preFetchPhone) => store.dispatch(updateInfo({ preFetchPhone })));
  }, [consented]);

  useEffect(() => {
    if (!isAgree) return;
    return onNetwork((netType) => {
      session.netType = netType;
    });
  }, [isAgree]);
}
