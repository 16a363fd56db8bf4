import { setting, switched } from '@/platform/settings';
import version from './version.json';

export const versionName = `V${version.versionName}`;

/** Build for the Android stores: without instant messages, clocking in and some other features. */
export const pushToAndroid = switched('PUSH_TO_ANDROID', true);
/** Build for the App Store: neither WeChat nor Douyin among the other ways to sign in. */
export const pushToIos = switched('PUSH_TO_IOS', false);
/** Build for the reviewers of the stores: few features, and sign-in by account only. */
export const isApproval = switched('IS_APPROVAL', true);

/** Base addresses of the backend; `ppe` is production. */
export const urlConfig = {
  ppe: setting('BACKEND_URL'),
  dev: setting('BACKEND_URL_DEV'),
  dev1: setting('BACKEND_URL_DEV1'),
};

export const androidKey = setting('MAP_ANDROID_KEY');
export const iosKey = setting('MAP_IOS_KEY');

/** Menu ids of the features that a menu right guards. */
export const menuConfig = {
  department: 'MU1544249997968515074',
  employee: 'MU1544250620235456514',
  role: 'MU1547086734009368578',
  login: 'MU1547086764741033985',
  kv: 'MU1550014068118855681',
  settleCompany: 'MU1550014208024059906',
  companyDetail: 'MU1550014318552358913',
  otherKv: 'MU1550015169463394306',
  newHouse: 'MU1574281088546697218',
  bill: 'MU1603587501828251650',
  marketing: 'MU1609074375451947010',
  report: 'MU1665999875656196097',
  takeLook: 'MU1668897322734641153',
  cornucopia: 'MU1611258327459360770',
  teamAttendance: 'MU1713833309244866560',
  customerList: 'MU1597093358621167618',
  customerDetail: 'MU1615603268635856897',
  secondHouseDetail: 'MU1648612531203133441',
  /** Its rights decide which employees can join a group of attendance, or come along on a viewing. */
  attendanceMembers: 'MU1678634996077211649',
  douyin: 'MU1712771150263992320',
};

/** The company that runs the platform. */
export const platformCompanyId = 'SZ_000';
export const platformCompanyName = setting('PLATFORM_COMPANY_NAME');
/** The company of the personal edition; its members are single agents. */
export const soloCompanyId = 'AC732685944074797056583';
/** Identifies this app among the clients that sign in. */
export const appLoginType = 'KV732667838426251264791';

const [longitude = '', latitude = '', ...fallbackAddress] = setting('FALLBACK_POSITION').split(',');
/** Sent with a platform sign-in that has no position. */
export const fallbackPosition = {
  longitude: Number(longitude) || '',
  latitude: Number(latitude) || '',
  address: fallbackAddress.join(','),
};

const [demoAccount = '', demoPassword = ''] = setting('REVIEW_DEMO_ACCOUNT').split(',');
export const reviewDemoAccount = { account: demoAccount, password: demoPassword };

export const watermarkExemptDevices = setting('WATERMARK_EXEMPT_DEVICES').split(',').filter(Boolean);
