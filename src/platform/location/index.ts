import { device } from '@/platform/device';
import { runDue } from '@/platform/timer';
import type { Location, PositionInfo } from './types';

const wokenEvery = 60_000;
const fixedWithin = 10_000;
const isIos = device.system === 'ios';
let following = false;
let updates: { remove(): void } | undefined;
let fix: Promise<PositionInfo> | undefined;

const load = async () => (await import('expo-gaode-map')).ExpoGaodeMapModule;

/** The service may never answer, and every later caller would wait with the first one. */
function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error('no position in time')), fixedWithin);
  });
  return Promise.race([answer, limit]).finally(() => clearTimeout(timer));
}

/** While it follows the phone, the service on iOS leaves the question for a single fix unanswered. */
async function takeFix(): Promise<PositionInfo> {
  const sdk = await load();
  if (isIos && following) sdk.stop();
  try {
    return { ...(await inTime(sdk.getCurrentLocation())) } as PositionInfo;
  } finally {
    if (isIos && following) sdk.start();
  }
}

export const location: Location = {
  async init(key) {
    const sdk = await load();
    if (sdk.isSDKInitialized()) return;
    sdk.setPrivacyConfig({ hasShow: true, hasContainsPrivacy: true, hasAgree: true });
    sdk.initSDK({ androidKey: key, iosKey: key });
    sdk.setLocatingWithReGeocode(true);
  },
  current() {
    fix ??= takeFix().finally(() => {
      fix = undefined;
    });
    return fix;
  },
  async keepAwake() {
    if (following) return;
    following = true;
    const sdk = await load();
    sdk.setAllowsBackgroundLocationUpdates(true);
    sdk.setInterval(wokenEvery);
    updates = sdk.addLocationListener(runDue);
    // On iOS a fix under way starts the updates itself when it is done.
    if (!isIos || !fix) sdk.start();
  },
  async rest() {
    if (!following) return;
    following = false;
    const sdk = await load();
    updates?.remove();
    sdk.stop();
  },
};
