import type { SiteKind } from './application';

/** The texts with which a page of a site, or a house, presents itself to search engines. */
export interface ComSeo {
  id?: string;
  /** The site; `commonSeo` stands for the default texts that all sites share. */
  domain?: string;
  application?: SiteKind;
  companyId?: string;
  type?: string;
  houseNo?: string;
  /** JSON text of a `SeoContent`. */
  content?: string;
}

export const commonSeo = 'common';

/** Texts with placeholders like "{城市名称}", which each page fills in. */
export interface SeoContent {
  title: string;
  keywords: string;
  description: string;
}

/** A type of page of one site. */
export interface SeoPage {
  application: SiteKind;
  companyId: string;
  domain: string;
  type: string;
}

/** A community or a new house. */
export interface SeoHouse {
  companyId?: string;
  houseNo: string;
  business: 0;
}

/** The kinds of site that always have a tab. */
export const seoSites: readonly { key: SiteKind; label: string }[] = [
  { key: 'pc', label: 'PC' },
  { key: 'mobile', label: 'M站' },
  { key: 'wechat', label: '微信小程序' },
  { key: 'alipay', label: '支付宝小程序' },
  { key: 'baidu', label: '百度小程序' },
  { key: 'douyin', label: '头条小程序' },
];
