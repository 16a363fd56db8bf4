/**
 * Everything that differs between deployments, as texts. A build takes them from its environment
 * (`.env.example` tells what each is for); in a browser the serving host may replace any of them
 * through `/settings.js`, which runs before the app.
 */
const built = {
  APP_SYSTEM: process.env.EXPO_PUBLIC_APP_SYSTEM,
  BACKEND_URL: process.env.EXPO_PUBLIC_BACKEND_URL,
  BACKEND_URL_DEV: process.env.EXPO_PUBLIC_BACKEND_URL_DEV,
  BACKEND_URL_DEV1: process.env.EXPO_PUBLIC_BACKEND_URL_DEV1,
  PUSH_TO_ANDROID: process.env.EXPO_PUBLIC_PUSH_TO_ANDROID,
  PUSH_TO_IOS: process.env.EXPO_PUBLIC_PUSH_TO_IOS,
  IS_APPROVAL: process.env.EXPO_PUBLIC_IS_APPROVAL,
  PLATFORM_PUBLIC_KEY: process.env.EXPO_PUBLIC_PLATFORM_PUBLIC_KEY,
  CLIENT_PRIVATE_KEY: process.env.EXPO_PUBLIC_CLIENT_PRIVATE_KEY,
  IMAGE_BUCKET: process.env.EXPO_PUBLIC_IMAGE_BUCKET,
  FRONT_HOST: process.env.EXPO_PUBLIC_FRONT_HOST,
  STORAGE_HOST: process.env.EXPO_PUBLIC_STORAGE_HOST,
  MAP_ANDROID_KEY: process.env.EXPO_PUBLIC_MAP_ANDROID_KEY,
  MAP_IOS_KEY: process.env.EXPO_PUBLIC_MAP_IOS_KEY,
  MAP_SERVICE_URL: process.env.EXPO_PUBLIC_MAP_SERVICE_URL,
  MAP_SERVICE_KEY: process.env.EXPO_PUBLIC_MAP_SERVICE_KEY,
  MAP_MARKER_URL: process.env.EXPO_PUBLIC_MAP_MARKER_URL,
  CRAWL_SERVICE_URL: process.env.EXPO_PUBLIC_CRAWL_SERVICE_URL,
  IMPORT_SERVICE_URL: process.env.EXPO_PUBLIC_IMPORT_SERVICE_URL,
  WECHAT_APP_ID: process.env.EXPO_PUBLIC_WECHAT_APP_ID,
  WECHAT_UNIVERSAL_LINK: process.env.EXPO_PUBLIC_WECHAT_UNIVERSAL_LINK,
  WECHAT_MINI_PROGRAM_ID: process.env.EXPO_PUBLIC_WECHAT_MINI_PROGRAM_ID,
  CONSUMER_SITE: process.env.EXPO_PUBLIC_CONSUMER_SITE,
  RECRUITMENT_PICTURE: process.env.EXPO_PUBLIC_RECRUITMENT_PICTURE,
  DOUYIN_MINI_APP_ID: process.env.EXPO_PUBLIC_DOUYIN_MINI_APP_ID,
  DOUYIN_REDIRECT_URL: process.env.EXPO_PUBLIC_DOUYIN_REDIRECT_URL,
  CARRIER_APP_ID: process.env.EXPO_PUBLIC_CARRIER_APP_ID,
  CARRIER_APP_KEY: process.env.EXPO_PUBLIC_CARRIER_APP_KEY,
  UPDATE_ANDROID_APP_ID: process.env.EXPO_PUBLIC_UPDATE_ANDROID_APP_ID,
  UPDATE_ANDROID_APP_KEY: process.env.EXPO_PUBLIC_UPDATE_ANDROID_APP_KEY,
  UPDATE_IOS_APP_ID: process.env.EXPO_PUBLIC_UPDATE_IOS_APP_ID,
  UPDATE_IOS_APP_KEY: process.env.EXPO_PUBLIC_UPDATE_IOS_APP_KEY,
  IM_APP_ID: process.env.EXPO_PUBLIC_IM_APP_ID,
  PUSH_APPLE_ID: process.env.EXPO_PUBLIC_PUSH_APPLE_ID,
  PUSH_HUAWEI_ID: process.env.EXPO_PUBLIC_PUSH_HUAWEI_ID,
  PUSH_HONOR_ID: process.env.EXPO_PUBLIC_PUSH_HONOR_ID,
  PUSH_VIVO_ID: process.env.EXPO_PUBLIC_PUSH_VIVO_ID,
  PUSH_XIAOMI_ID: process.env.EXPO_PUBLIC_PUSH_XIAOMI_ID,
  PUSH_XIAOMI_APP_ID: process.env.EXPO_PUBLIC_PUSH_XIAOMI_APP_ID,
  PUSH_XIAOMI_APP_KEY: process.env.EXPO_PUBLIC_PUSH_XIAOMI_APP_KEY,
  PUSH_OPPO_ID: process.env.EXPO_PUBLIC_PUSH_OPPO_ID,
  PUSH_OPPO_APP_KEY: process.env.EXPO_PUBLIC_PUSH_OPPO_APP_KEY,
  PUSH_OPPO_APP_SECRET: process.env.EXPO_PUBLIC_PUSH_OPPO_APP_SECRET,
  CTI_SIGN: process.env.EXPO_PUBLIC_CTI_SIGN,
  CTI_PORT: process.env.EXPO_PUBLIC_CTI_PORT,
  SIP_PORT: process.env.EXPO_PUBLIC_SIP_PORT,
  FALLBACK_POSITION: process.env.EXPO_PUBLIC_FALLBACK_POSITION,
  PLATFORM_COMPANY_NAME: process.env.EXPO_PUBLIC_PLATFORM_COMPANY_NAME,
  REVIEW_DEMO_ACCOUNT: process.env.EXPO_PUBLIC_REVIEW_DEMO_ACCOUNT,
  HOTLINE: process.env.EXPO_PUBLIC_HOTLINE,
  HOTLINE_NUMBER: process.env.EXPO_PUBLIC_HOTLINE_NUMBER,
  UTC_OFFSET: process.env.EXPO_PUBLIC_UTC_OFFSET,
  TIME_SERVICE: process.env.EXPO_PUBLIC_TIME_SERVICE,
  FOOTPRINT_COMPANY: process.env.EXPO_PUBLIC_FOOTPRINT_COMPANY,
  LOOKUP_EXEMPT_EMPLOYEES: process.env.EXPO_PUBLIC_LOOKUP_EXEMPT_EMPLOYEES,
  WATERMARK_EXEMPT_DEVICES: process.env.EXPO_PUBLIC_WATERMARK_EXEMPT_DEVICES,
  /** For the sandbox alone, so no build can switch them on. */
  OPEN_SCREENS: undefined,
  TEXT_SCALE: undefined,
};

/**
 * The names are the keys of `built`, so a new setting begins with a line there, and a misspelt
 * name in a call of `setting` or `switched` doesn't compile. A key whose value is undefined counts
 * as a name too.
 */
type SettingName = keyof typeof built;
/**
 * Every name may be left out, and every value is a text: ports, switches and lists arrive as
 * strings, and whoever asks for them has to read them as what they are.
 */
export type Settings = Partial<Record<SettingName, string>>;

/**
 * Taken once, when this module loads, so the global must be set before the first import; an object
 * assigned to it later goes unnoticed. Where nobody sets it, as in a build without a serving host,
 * this is undefined and the values of the build stand.
 */
const served = (globalThis as { tesmoraSettings?: Settings }).tesmoraSettings;

/**
 * The served value goes first, then the build's, then an empty text, so callers never get
 * undefined. Only null and undefined are passed over: an empty text that is served hides the
 * build's value. With `SIP_PORT` built as 5061 and served as an empty text, this answers the empty
 * text, and `startUserAgent` then takes its own 7443.
 */
export const setting = (name: SettingName): string => served?.[name] ?? built[name] ?? '';

/** A switch reads "on" or "off"; left empty it stands as the build's default. */
export const switched = (name: SettingName, byDefault: boolean): boolean => {
  // Read through `setting`, so a host can turn a switch as well as a build can, and by serving an
  // empty text it can bring back the default of the calling code.
  const value = setting(name);
  // Only the exact text "on" switches on; "ON" or "true" count as off, even where the default is
  // true. `holdLine` asks for `IS_APPROVAL` with true: unset gives true, "off" gives false.
  return value === '' ? byDefault : value === 'on';
};
