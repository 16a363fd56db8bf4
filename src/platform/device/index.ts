import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Info from 'expo-device';
import { BackHandler, Linking, Platform, StatusBar } from 'react-native';
import type { Device } from './types';

const isAndroid = Platform.OS === 'android';

const uniqueId = async () =>
  (isAndroid ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()) ?? '';

export const device: Device = {
  system: isAndroid ? 'android' : 'ios',
  systemLevel: Number.parseInt(String(Platform.Version), 10),
  barHeight: () => (isAndroid ? StatusBar.currentHeight : Constants.statusBarHeight) ?? 0,
  describe: async () => ({
    macAddress: await uniqueId(),
    systems: Info.manufacturer ?? '',
    brand: Info.brand ?? '',
    operatingSystem: Info.osName ?? '',
    systemVersion: Info.osVersion ?? '',
    version: `${Application.nativeApplicationVersion}.${Application.nativeBuildVersion}`,
    hardwareNum: (await Constants.getWebViewUserAgentAsync()) ?? '',
    // No package tells the carrier's name any more; iOS itself stopped telling it.
    operator: '',
  }),
  exit: () => BackHandler.exitApp(),
  openSettings: () => void Linking.openSettings(),
};
