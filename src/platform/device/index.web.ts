/*
 * Plays a phone in the browser: the settings choose Android or iOS, and the fixed levels and names
 * follow from that choice. What a page can't do, such as ending the app, becomes a notice to the
 * user.
 */
import { setting } from '@/platform/settings';
import { siteData } from '@/platform/siteData.web';
import { notify } from '@/platform/standIn.web';
import type { Device } from './types';

const system = setting('APP_SYSTEM') === 'ios' ? 'ios' : 'android';

/** One id a browser profile, as one installation has one on a phone. */
function uniqueId(): string {
  // A new id is a random 64-bit number in hex. `toString` drops leading zeros, so 255 gives `ff`,
  // which is padded to 16 digits.
  const kept = siteData.getItem('device') ?? crypto.getRandomValues(new BigUint64Array(1))[0]?.toString(16) ?? '';
  const id = kept.padStart(16, '0');
  siteData.setItem('device', id);
  return id;
}

export const device: Device = {
  system,
  systemLevel: system === 'ios' ? 18 : 35,
  describe: async () => ({
    macAddress: uniqueId(),
    systems: system === 'ios' ? 'Apple' : 'Google',
    brand: navigator.userAgent.match(/(Edg|Chrome|Firefox|Safari)/)?.[0] ?? '',
    operatingSystem: system === 'ios' ? 'iOS' : 'Android',
    systemVersion: system === 'ios' ? '18' : '15',
    version: '1.0.0',
    hardwareNum: navigator.userAgent,
    operator: '',
  }),
  exit: () => notify('应用已退出。重新载入此页即可再次打开。'),
  openSettings: () => notify('请在浏览器的网站设置中更改权限，然后回到此页。'),
};
