import type { CompanyPages } from '../organization/companyDetail';

/** Where a firm shows its houses: a website, its twin for phones, or a mini program. */
export type SiteKind = 'pc' | 'mobile' | MiniProgram;
export type MiniProgram = (typeof miniPrograms)[number]['key'];

export const miniPrograms = [
  { label: '微信小程序', key: 'wechat' },
  { label: '百度小程序', key: 'baidu' },
  { label: '支付宝小程序', key: 'alipay' },
  { label: '头条小程序', key: 'douyin' },
  { label: '快手小程序', key: 'kuaishou' },
  { label: '小红书小程序', key: 'xhs' },
] as const;

export interface ApplicationQuery {
  application: SiteKind;
  companyId: string;
  size?: number;
  /** Only sites that can be promoted. */
  isMarketing?: boolean;
  flag?: true;
  fuzzySearch?: string;
  domain?: string;
  isDomainExists?: true;
  /** Leaves out the domains that this company has. */
  excludeCompanyId?: string;
}

/** A site of a firm; its pages are first copied from the company's. */
export interface ApplicationRecord extends CompanyPages, SiteFiles {
  id: string;
  companyId?: string;
  application?: SiteKind;
  /** For a mini program this is its AppId. */
  domain: string;
  /** "1" where the platform lends a domain of its own: see `isShared`. */
  shareDomain?: string;
  /** 1 is paused. */
  validStatus?: number;
  fullName?: string;
  alias1?: string;
  promotionCompany?: string;
  pushToken?: string;
  /** JSON text of `SiteSettings`, at the site for phones of `CaptureSettings`. */
  commonJson?: string;
  /** JSON text of `AppletKeys`. */
  appletJson?: string;
  /** Percentages joined by "|", the first always 100; empty where fees aren't shared. */
  shareFee?: string;
  /** JSON texts: lists of `PromotionAccount`, at a shared domain of `AccountLimit`. */
  baiduAccount?: string;
  sougouAccount?: string;
  shenmaAccount?: string;
  urlRule?: 'www' | 'city';
  /** Only in the detail of a website: its twin for phones. */
  mobileComApplicationBean?: Partial<ApplicationRecord>;
}

/** Addresses of stored files. */
export interface SiteFiles {
  logo?: string;
  ico?: string;
  bottomLogo?: string;
  telecomLicense?: string;
}

/** Whether the platform has lent the domain. */
export const isShared = ({ shareDomain }: { shareDomain?: string | number }) => Number(shareDomain) === 1;

export interface SiteSettings {
  msgSign?: string;
  msgNum?: string;
  recordInfo?: string;
  recordName?: string;
  recordNum?: string;
  baiduBridge?: string;
  k53?: string;
  copyright?: string;
  hotLine?: string;
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
  detailAddress?: string;
}

/** How the site for phones learns the numbers of its visitors. */
export interface CaptureSettings {
  appId?: string;
  appKey?: string;
  /** Ids of the pages on which it doesn't, joined by "|". */
  disabledPage?: string;
}

/** What a mini program signs in with. */
export interface AppletKeys {
  appId?: string;
  appKey?: string;
  appSecret?: string;
  alipayPublicKey?: string;
  decryptKey?: string;
  appletOriginalId?: string;
}

/** The search engines at which sites are promoted. */
export const engines = [
  { key: 'baiduAccount', label: '百度推广' },
  { key: 'sougouAccount', label: '搜狗推广' },
  { key: 'shenmaAccount', label: '神马推广' },
] as const;

export type Engine = (typeof engines)[number]['key'];

/** Baidu's have the keys from `miniId` on, the others' password and token. */
export interface PromotionAccount {
  account: string;
  isMainAccount?: boolean;
  password?: string;
  token?: string;
  miniId?: string;
  userId?: string;
  appId?: string;
  secretKey?: string;
  accessToken?: string;
  refreshToken?: string;
}

/** How many plans may run under a lent account. */
export interface AccountLimit {
  account: string;
  limit: number;
}

export type NewSite = Partial<Omit<ApplicationRecord, 'id'>> & { application: SiteKind; companyId: string };

/** A domain of the platform for a company, with the accounts that it may use. */
export interface LentDomain extends Partial<Record<Engine, string>> {
  application: 'pc';
  companyId: string;
  domain: string;
  alias1?: string;
  shareDomain: 1;
}
