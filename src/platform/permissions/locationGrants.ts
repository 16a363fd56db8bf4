import { device } from '@/platform/device';
import { switched } from '@/platform/settings';
import { permissions } from './index';
import type { Permission } from './types';

/** How much of the location permissions the user has granted. */
export interface LocationGrants {
  /** Every one that the running system knows: only then are fixes taken. */
  all: boolean;
  /** At least one of them. */
  any: boolean;
  /** While the app is in use, if only roughly. */
  foreground: boolean;
  /** Also while the app isn't in use. */
  background: boolean;
}

const isIos = device.system === 'ios';
const inUse: Permission[] = ['fineLocation', 'coarseLocation'];

/** The permissions to read the position while the app isn't in use. */
function alwaysPermissions(): Permission[] {
  // Builds for store review don't ask for it.
  if (switched('IS_APPROVAL', true)) return [];
  if (isIos) return ['alwaysLocation'];
  // Before Android 10 the permissions above held for the background too.
  return device.systemLevel >= 29 ? ['backgroundLocation'] : [];
}
const always = alwaysPermissions();

function grantsOf(front: boolean[], back: boolean[]): LocationGrants {
  const foreground = front.some(Boolean);
  const background = always.length ? back.every(Boolean) : foreground;
  return {
    all: front.every(Boolean) && background,
    any: isIos ? background : foreground || background,
    foreground,
    background,
  };
}

export const checkLocation = async (): Promise<LocationGrants> =>
  grantsOf(await permissions.check(inUse), await permissions.check(always));

/** For a single fix: nobody has to be followed while the app isn't in use. */
export const requestInUse = async () => (await permissions.request(inUse)).some(Boolean);

/** Asks twice: since Android 11 the system ignores a request that includes the background. */
export async function requestLocation(): Promise<LocationGrants> {
  const front = await permissions.request(inUse);
  return grantsOf(front, front.some(Boolean) ? await permissions.request(always) : always.map(() => false));
}
