import * as Updates from 'expo-updates';
import type { Updates as Service } from './types';

/** The package checks hashes and signatures itself, and confirms a start that came through. */
export const updates: Service = {
  isFirstTime: false,
  isRolledBack: Updates.isEmergencyLaunch,
  markSuccess() {},
  async check(appKey) {
    if (!Updates.isEnabled) return { upToDate: true };
    await Updates.setExtraParamAsync('app-key', appKey);
    const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
    if (!isAvailable) return { upToDate: true };
    // Where the service wants a whole new package, it says so beside the files of the update.
    const downloadUrl = 'extra' in manifest && (manifest.extra as { fullPackage?: string } | undefined)?.fullPackage;
    return downloadUrl ? { expired: true, downloadUrl } : { update: manifest };
  },
  async download() {
    const { isNew, manifest } = await Updates.fetchUpdateAsync();
    return isNew ? manifest.id : undefined;
  },
  switchNow: () => void Updates.reloadAsync(),
  // What is downloaded starts next time anyway.
  switchAtNextStart() {},
};
