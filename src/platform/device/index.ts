import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { BackHandler, Linking, Platform } from 'react-native';
import type { Device } from './types';

const isAndroid = Platform.OS === 'android';

const uniqueId = async () =>
  (isAndroid ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()) ?? '';

/** The name of the carrier, also while on Wi-Fi; iOS no longer tells it. */
async function carrier(): Promise<string> {
  if (!isAndroid) return '';
  const { fetch } = await import('@react-native-community/netinfo');
  const state = await fetch('cellular');
  return (state.type === 'cellular' && state.details.carrier) || '';
}

export const device: Device = {
  system: isAndroid ? 'android' : 'ios',
  systemLevel: Number.parseInt(String(Platform.Version), 10),
  async describe() {
    // This package reads the phone's name as it loads, for which the user must have agreed.
    const info = await import('expo-device');
    return {
      macAddress: await uniqueId(),
      systems: info.manufacturer ?? '',
      brand: info.brand ?? '',
      operatingSystem: info.osName ?? '',
      systemVersion: info.osVersion ?? '',
      version: `${Application.nativeApplicationVersion}.${Application.nativeBuildVersion}`,
      hardwareNum: (await Constants.getWebViewUserAgentAsync()) ?? '',
      operator: await carrier(),
    };
  },
  exit: () => BackHandler.exitApp(),
  openSettings: () => void Linking.openSettings(),
};
