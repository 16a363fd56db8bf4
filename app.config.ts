import type { ExpoConfig } from 'expo/config';
import { runtimeVersion, versionName } from './src/api/version.json';

const env = (name: string, otherwise: string) => process.env[name] || otherwise;

/** Apple refuses texts that only name what is used, not what for. */
const uses = {
  camera: '拍摄房源和打卡照片并上传',
  microphone: '录制带看录音和话术录音，监听智慧AI通话',
  photos: '选择房源照片、视频和头像并上传',
  savePhotos: '把房源照片、视频和分享海报保存到相册',
  contacts: '把客户存为联系人，来电时便于识别',
  location: '打卡和带看时记录您所在的位置',
  backgroundLocation: '所属公司启用外勤管理时，在后台上报您的工作位置',
  motion: '根据移动状态更准确地记录打卡和带看的位置',
  face: '用面容ID保护保存在手机里的登录信息',
};

/** Through this address WeChat answers on iOS. */
const wechatLink = process.env.EXPO_PUBLIC_WECHAT_UNIVERSAL_LINK;

/** Hosts on the platform's own network, which have no certificates: iOS allows plain HTTP only to hosts on a list. */
const plainHosts = [process.env.EXPO_PUBLIC_CRAWL_SERVICE_URL, process.env.EXPO_PUBLIC_IMPORT_SERVICE_URL].flatMap(
  (address) => (address?.startsWith('http:') ? new URL(address).hostname : []),
);

const isReview = env('EXPO_PUBLIC_IS_APPROVAL', 'on') === 'on';

/** Permissions that packages bring along and the app never uses. */
const unused = ['RECEIVE_BOOT_COMPLETED', 'SYSTEM_ALERT_WINDOW', 'READ_MEDIA_VISUAL_USER_SELECTED'];
/** In store-review mode the app doesn't follow positions in the background, nor ask for contacts. */
const unusedInReview = [
  'ACCESS_BACKGROUND_LOCATION',
  'FOREGROUND_SERVICE',
  'FOREGROUND_SERVICE_LOCATION',
  'READ_CONTACTS',
  'WRITE_CONTACTS',
  'BLUETOOTH',
];

/** To hear the calls of robots, also in the background. */
const forCalls = ['FOREGROUND_SERVICE_MICROPHONE'];

const roboto = './node_modules/@expo-google-fonts/roboto';

/** What a build is; `.env.example` lists the values that it takes from its environment. */
const config: ExpoConfig = {
  name: 'dizuzudazi',
  slug: 'tesmora',
  version: versionName,
  // An update with all features would ask a build for review for permissions that it lacks, and lock its users out.
  runtimeVersion: isReview ? `${runtimeVersion}-review` : runtimeVersion,
  scheme: ['tesmora', env('EXPO_PUBLIC_WECHAT_APP_ID', 'wx0000000000000000')],
  icon: './src/asset/img/brand/icon.png',
  userInterfaceStyle: 'light',
  orientation: 'portrait',
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: './src/asset/img/brand/favicon.png' },
  android: {
    package: env('ANDROID_PACKAGE', 'com.tesmora.client'),
    versionCode: Number(env('BUILD_NUMBER', '1')),
    // A backup would bring the user's consent to the map service along to a new phone.
    allowBackup: false,
    permissions: isReview ? [] : forCalls.map((name) => `android.permission.${name}`),
    blockedPermissions: [...unused, ...(isReview ? unusedInReview : [])].map((name) => `android.permission.${name}`),
    adaptiveIcon: { foregroundImage: './src/asset/img/brand/adaptive.png', backgroundColor: '#ffffff' },
  },
  ios: {
    bundleIdentifier: env('IOS_BUNDLE_ID', 'com.tesmora.client'),
    buildNumber: env('BUILD_NUMBER', '1'),
    appleTeamId: process.env.IOS_TEAM_ID,
    associatedDomains: wechatLink ? [`applinks:${new URL(wechatLink).host}`] : undefined,
    infoPlist: {
      CFBundleDevelopmentRegion: 'zh_CN',
      LSApplicationQueriesSchemes: ['tel', 'weixin', 'weixinULAPI', 'weixinURLParamsAPI'],
      NSAppTransportSecurity: {
        NSAllowsLocalNetworking: true,
        NSExceptionDomains: Object.fromEntries(
          plainHosts.map((host) => [host, { NSExceptionAllowsInsecureHTTPLoads: true }]),
        ),
      },
      UIBackgroundModes: isReview ? ['remote-notification'] : ['location', 'audio', 'remote-notification'],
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
    './scripts/nativeFixes',
    [
      'expo-build-properties',
      {
        android: {
          minSdkVersion: 26,
          buildArchs: ['armeabi-v7a', 'arm64-v8a'],
          // The call centre has no certificate for its messages, and its address is known only at run time.
          usesCleartextTraffic: true,
          // The map's and WeChat's libraries look up classes by name, which would be gone.
          enableMinifyInReleaseBuilds: false,
        },
      },
    ],
    ['expo-splash-screen', { backgroundColor: '#ffffff', image: './src/asset/img/brand/splash.png', imageWidth: 160 }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: uses.location,
        locationAlwaysAndWhenInUsePermission: uses.backgroundLocation,
        // The text that older systems show.
        locationAlwaysPermission: uses.backgroundLocation,
        motionUsagePermission: uses.motion,
        locationFullAccuracyPermission: false,
        isAndroidBackgroundLocationEnabled: !isReview,
        isIosBackgroundLocationEnabled: !isReview,
      },
    ],
    [
      'expo-image-picker',
      { photosPermission: uses.photos, cameraPermission: uses.camera, microphonePermission: uses.microphone },
    ],
    [
      'expo-media-library',
      { photosPermission: uses.photos, savePhotosPermission: uses.savePhotos, granularPermissions: [] },
    ],
    ['expo-contacts', { contactsPermission: uses.contacts }],
    [
      'expo-audio',
      {
        microphonePermission: uses.microphone,
        // Only controls on the lock screen need it, and the app has none.
        enableBackgroundPlayback: false,
        enableBackgroundRecording: !isReview,
      },
    ],
    [
      'expo-font',
      {
        android: {
          fonts: [
            {
              fontFamily: 'Roboto',
              fontDefinitions: [
                { path: `${roboto}/400Regular/Roboto_400Regular.ttf`, weight: 400 },
                { path: `${roboto}/700Bold/Roboto_700Bold.ttf`, weight: 700 },
              ],
            },
          ],
        },
      },
    ],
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
        enableBackgroundLocation: !isReview,
      },
    ],
    'expo-native-wechat',
  ],
};

export default config;
