import { useEffect } from 'react';
import { device } from '@/platform/device';
import { setDeviceInfo } from '@/store/section/deviceInfo';
import { store } from '@/store/store';

/** Stores once for each installation what the phone tells about itself. */
export function DeviceInfoCollector() {
  useEffect(() => {
    if (store.getState().deviceInfo.macAddress) return;
    device.describe().then(
      (info) => store.dispatch(setDeviceInfo(info)),
      (error) => console.error('device', error),
    );
  }, []);
  return null;
}
