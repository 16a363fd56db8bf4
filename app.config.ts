import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

const env = (name: string, otherwise: string) => process.env[name] || otherwise;

const uses = {
  camera: '用于拍摄照片',
  microphone: '用于录音和通话',
  photos: '用于选择照片',
  savePhotos: '用于保存照片',
  contacts: '用于选择联系人',
  location: '用于显示所在位置',
  backgroundLocation: '用于上报工作位置',
  motion: '用于提高定位精度',
  face: '用于保护登录信息',
};

/** Through this address WeChat answers on iOS. */
const wechatLink = process.env.EXPO_PUBLIC_WECHAT_UNIVERSAL_LINK;

/** On Android the package forgets to send what its answer is recognised by, and every sign-in would be refused. */
const withWechatState: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = 'node_modules/expo-native-wechat/android/src/main/java/expo/modules/nativewechat';
      const file = join(mod.modRequest.projectRoot, folder, 'ExpoNativeWechatModule.kt');
      const source = readFileSync(file, 'utf8').replace('req.state = req.state', 'req.state = params.state');
      if (!source.includes('req.state = params.state')) throw new Error(`${file} sends no state`);
      writeFileSync(file, source);
      return mod;
    },
  ]);

/** What a build is; `.env.example` lists the values that it takes from its environment. */
const config: ExpoConfig = {
  name: 'dizuzudazi',
  slug: 'tesmora',
  version: env('APP_VERSION', '1.0.0'),
  runtimeVersion: { policy: 'appVersion' },
  scheme: ['tesmora', env('EXPO_PUBLIC_WECHAT_APP_ID', 'wx0000000000000000')],
  icon: './src/asset/img/brand/icon.png',
  userInterfaceStyle: 'light',
  orientation: 'portrait',
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: './src/asset/img/brand/favicon.png' },
  android: {
    package: env('ANDROID_PACKAGE', 'com.tesmora.client'),
    adaptiveIcon: { foregroundImage: './src/asset/img/brand/adaptive.png', backgroundColor: '#ffffff' },
  },
  ios: {
    bundleIdentifier: env('IOS_BUNDLE_ID', 'com.tesmora.client'),
    associatedDomains: wechatLink ? [`applinks:${new URL(wechatLink).host}`] : undefined,
    infoPlist: {
      CFBundleDevelopmentRegion: 'zh_CN',
      LSApplicationQueriesSchemes: ['weixin', 'weixinULAPI', 'weixinURLParamsAPI'],
      UIBackgroundModes: ['location', 'audio', 'remote-notification'],
    },
  },
  updates: {
    enabled: Boolean(process.env.UPDATE_URL),
    // The app itself asks for new code, when the backend no longer serves the running version.
    checkAutomatically: 'NEVER',
    url: process.env.UPDATE_URL,
    codeSigningCertificate: process.env.UPDATE_CERTIFICATE,
    codeSigningMetadata: process.env.UPDATE_CERTIFICATE ? { keyid: 'main', alg: 'rsa-v1_5-sha256' } : undefined,
  },
  plugins: [
    ['expo-build-properties', { android: { minSdkVersion: 26 } }],
    ['expo-splash-screen', { backgroundColor: '#ffffff', image: './src/asset/img/brand/splash.png', imageWidth: 160 }],
    ['expo-camera', { cameraPermission: uses.camera, microphonePermission: uses.microphone, recordAudioAndroid: true }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: uses.location,
        locationAlwaysAndWhenInUsePermission: uses.backgroundLocation,
        motionUsagePermission: uses.motion,
        isAndroidBackgroundLocationEnabled: true,
        isIosBackgroundLocationEnabled: true,
      },
    ],
    ['expo-image-picker', { photosPermission: uses.photos }],
    ['expo-media-library', { photosPermission: uses.photos, savePhotosPermission: uses.savePhotos }],
    ['expo-contacts', { contactsPermission: uses.contacts }],
    ['expo-audio', { microphonePermission: uses.microphone }],
    'expo-video',
    ['expo-notifications', { icon: './src/asset/img/brand/notification.png', color: '#0090FF' }],
    ['expo-secure-store', { faceIDPermission: uses.face }],
    'expo-updates',
    ['@config-plugins/react-native-webrtc', { cameraPermission: uses.camera, microphonePermission: uses.microphone }],
    [
      'expo-gaode-map',
      {
        androidKey: env('EXPO_PUBLIC_MAP_ANDROID_KEY', 'android-key'),
        iosKey: env('EXPO_PUBLIC_MAP_IOS_KEY', 'ios-key'),
        locationDescription: uses.location,
        enableBackgroundLocation: true,
      },
    ],
    'expo-native-wechat',
  ],
};

export default withWechatState(config);
