import { androidKey, iosKey } from '@/api/appConfig';
import { device } from '@/platform/device';
import { location } from '@/platform/location';
import type { PositionInfo } from '@/platform/location/types';
import { checkLocation, requestInUse, requestLocation } from '@/platform/permissions/locationGrants';
import { repeat } from '@/platform/timer';
import { setInfo } from './section/positionInfo';
import { store } from './store';

const reportedEvery = 300_000;
let stopReporter = () => {};

/**
 * Prepares the position service and asks for its permissions. The callback hears "denied" when none
 * was granted; `openSettings` then leads the user there. A call without either starts the reporter,
 * which ends with the sign-in.
 */
export async function initGeo(callback?: (denied?: 'denied') => void, openSettings = false): Promise<void> {
  await location.init(device.system === 'ios' ? iosKey : androidKey).catch((error) => console.error('amapinit', error));
  const { all, foreground } = await requestLocation();
  if (!foreground) {
    callback?.('denied');
    if (openSettings) device.openSettings();
    return;
  }
  callback?.();
  void getPosition();
  if (callback || openSettings || !store.getState().loginInfo) return;
  reportUntilSignOut();
  if (all) location.keepAwake().catch((error) => console.log('position', error));
}

function reportUntilSignOut() {
  stopReporter();
  const stopTimer = repeat(() => void getPosition(), reportedEvery);
  const stopListening = store.subscribe(() => {
    if (store.getState().loginInfo) return;
    stopReporter();
    location.rest().catch((error) => console.log('position', error));
  });
  stopReporter = () => {
    stopTimer();
    stopListening();
  };
}

/** Takes one fix into the store, from where it is reported; none unless the app may always know the position. */
export async function getPosition({ ask = false } = {}): Promise<PositionInfo | undefined> {
  try {
    const { all } = await (ask ? requestLocation() : checkLocation());
    if (!all) return;
    const position = await location.current();
    store.dispatch(setInfo(position));
    return position;
  } catch (error) {
    console.log('position', error);
  }
}

/** One fix for a step that can't be taken without it; fails where the user refuses it or it doesn't come in time. */
export async function positionNow(): Promise<PositionInfo> {
  if (!(await requestInUse())) throw new Error('no permission for the position');
  return location.current();
}
