import { device } from '@/platform/device';
import { runDue } from '@/platform/timer';
import { whenActive } from '@/platform/whenActive';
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

/**
 * iPhones halt an app in the background that waits for its user to move, so there the service tells every position, but
 * looks up no address for it.
 */
function follow(sdk: Awaited<ReturnType<typeof load>>) {
  // The service on iOS heeds this only while it rests, so not during a fix.
  sdk.setAllowsBackgroundLocationUpdates(true);
  if (isIos) {
    sdk.setDistanceFilter(-1);
    sdk.setLocatingWithReGeocode(false);
  }
  sdk.start();
}

/** While it follows the phone, the service on iOS leaves the question for a single fix unanswered. */
async function takeFix(): Promise<PositionInfo> {
  const sdk = await load();
  if (isIos && following) sdk.stop();
  if (isIos) sdk.setLocatingWithReGeocode(true);
  try {
    return { ...(await inTime(sdk.getCurrentLocation())) } as PositionInfo;
  } finally {
    if (isIos && following) follow(sdk);
  }
}

export const location: Location = {
  async init(key) {
    const sdk = await load();
    if (sdk.isSDKInitialized()) return;
    sdk.setPrivacyConfig({ hasShow: true, hasContainsPrivacy: true, hasAgree: true });
    sdk.initSDK({ androidKey: key, iosKey: key });
    sdk.setLocatingWithReGeocode(true);
    // On iOS a fix that is less exact than wanted comes only after this time, which must end before ours.
    sdk.setLocationTimeout(5);
    sdk.setReGeocodeTimeout(3);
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
    sdk.setInterval(wokenEvery);
    updates = sdk.addLocationListener(runDue);
    if (isIos) {
      // A fix under way starts the updates itself when it is done.
      if (!fix) follow(sdk);
      return;
    }
    // Android starts no service from the background.
    whenActive(() => {
      if (following) follow(sdk);
    });
  },
  async rest() {
    if (!following) return;
    following = false;
    const sdk = await load();
    updates?.remove();
    sdk.stop();
  },
};
