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
 * Prepares the position service and asks for its permissions. When none is granted, the callback gets "denied", and
 * `openSettings` opens the phone's settings. A call without arguments also starts to report the position every few
 * minutes, until the user signs out.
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

/** Reads the position once and stores it, which also reports it. Does nothing without all location permissions. */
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

/** Reads the position once, for a step that needs it; rejects when it takes too long, or with `refused`. */
export async function positionNow(): Promise<PositionInfo> {
  if (!(await requestInUse())) throw refused;
  return location.current();
}

/** The user doesn't let the app know where they are. */
export const refused = new Error('no permission for the position');
