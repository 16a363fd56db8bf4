import type { Settings } from '@/platform/settings';
import { wuxi } from './areas/organization/companies';
import { password } from './areas/organization/employees';
import { keys } from './keys';

/** Goes with every message to the call centre. */
export const ctiSign = 'c2FuZGJveA'.repeat(6).slice(0, 56);

/** `{origin}` is the address from which the browser loaded the app, `{port}` its port. */
const settings: Settings = {
  APP_SYSTEM: 'android',
  BACKEND_URL: '{origin}',
  BACKEND_URL_DEV: '{origin}',
  BACKEND_URL_DEV1: '{origin}',
  PUSH_TO_ANDROID: 'off',
  PUSH_TO_IOS: 'off',
  IS_APPROVAL: 'off',
  PLATFORM_PUBLIC_KEY: keys.platform.publicKey,
  CLIENT_PRIVATE_KEY: keys.client.privateKey,
  IMAGE_BUCKET: '/oss/',
  FRONT_HOST: '{origin}/oss/front',
  STORAGE_HOST: '{origin}/oss',
  MAP_ANDROID_KEY: 'sandbox',
  MAP_IOS_KEY: 'sandbox',
  MAP_SERVICE_URL: '{origin}/map',
  MAP_SERVICE_KEY: 'sandbox',
  MAP_MARKER_URL: '{origin}/map/marker.svg',
  CRAWL_SERVICE_URL: '{origin}/partners/crawling',
  IMPORT_SERVICE_URL: '{origin}/partners/importing',
  WECHAT_APP_ID: 'sandbox',
  WECHAT_UNIVERSAL_LINK: '{origin}/',
  WECHAT_MINI_PROGRAM_ID: 'gh_sandbox',
  CONSUMER_SITE: '{origin}/partners/site',
  RECRUITMENT_PICTURE: '{origin}/oss/house/settled-tob.webp',
  DOUYIN_MINI_APP_ID: 'sandbox',
  DOUYIN_REDIRECT_URL: '{origin}/partners/douyin/open',
  CARRIER_APP_ID: 'sandbox',
  CARRIER_APP_KEY: 'sandbox',
  UPDATE_ANDROID_APP_ID: '10001',
  UPDATE_ANDROID_APP_KEY: 'sandbox-android',
  UPDATE_IOS_APP_ID: '10002',
  UPDATE_IOS_APP_KEY: 'sandbox-ios',
  IM_APP_ID: '1400000000',
  CTI_SIGN: ctiSign,
  CTI_PORT: '{port}',
  SIP_PORT: '{port}',
  FALLBACK_POSITION: '120.585315,31.298886,江苏省苏州市姑苏区人民路',
  PLATFORM_COMPANY_NAME: 'Tesmora平台运营中心',
  HOTLINE: '400-820-6016',
  HOTLINE_NUMBER: '4008206016',
  FOOTPRINT_COMPANY: wuxi,
  UTC_OFFSET: String(-new Date().getTimezoneOffset()),
  TIME_SERVICE: '{origin}/time',
  OPEN_SCREENS: 'on',
  /** How many times larger the played phone draws texts. */
  TEXT_SCALE: '1',
  REVIEW_DEMO_ACCOUNT: `100001,${password}`,
};

/** The same for a build, as lines of `.env`. `address` is where a phone finds this sandbox. */
export const settingsLines = ({ origin, port }: URL, overrides: Settings = {}): string =>
  Object.entries({ ...settings, ...overrides })
    .map(([name, value]) => `EXPO_PUBLIC_${name}=${value}\n`)
    .join('')
    .replaceAll('{origin}', origin)
    .replaceAll('{port}', port);

/** The script that a page loads before the app. */
export function settingsScript(overrides: Settings = {}): string {
  const text = JSON.stringify(JSON.stringify({ ...settings, ...overrides }));
  return `globalThis.tesmoraSettings = JSON.parse(${text}.replaceAll('{origin}', location.origin).replaceAll('{port}', location.port));`;
}
