import { runDue } from '../timer';
import type { Location, PositionInfo } from './types';

const wokenEvery = 60_000;
let awake = false;

const load = async () => (await import('expo-gaode-map')).ExpoGaodeMapModule;

export const location: Location = {
  async init(key) {
    const sdk = await load();
    sdk.setPrivacyConfig({ hasShow: true, hasContainsPrivacy: true, hasAgree: true });
    sdk.initSDK({ androidKey: key, iosKey: key });
    sdk.setLocatingWithReGeocode(true);
  },
  current: async () => ({ ...(await (await load()).getCurrentLocation()) }) as PositionInfo,
  async keepAwake() {
    if (awake) return;
    awake = true;
    const sdk = await load();
    sdk.setAllowsBackgroundLocationUpdates(true);
    sdk.setInterval(wokenEvery);
    sdk.addLocationListener(runDue);
    sdk.start();
  },
};
