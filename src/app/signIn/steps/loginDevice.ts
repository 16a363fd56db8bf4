import type { LoginDevice } from '@/api/record/app/signIn';
import { store } from '@/store/store';

/** Where and on which device somebody signs in or registers now. */
export function loginDevice(): LoginDevice {
  const { positionInfo, deviceInfo } = store.getState();
  const { longitude = '', latitude = '', address = '' } = positionInfo ?? {};
  return { deviceType: 'APP', longitude, latitude, address, ...deviceInfo };
}
