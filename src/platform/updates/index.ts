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
    return isAvailable ? { update: manifest } : { upToDate: true };
  },
  async download() {
    const { isNew, manifest } = await Updates.fetchUpdateAsync();
    return isNew ? manifest.id : undefined;
  },
  switchNow: () => void Updates.reloadAsync(),
  // What is downloaded starts next time anyway.
  switchAtNextStart() {},
};
