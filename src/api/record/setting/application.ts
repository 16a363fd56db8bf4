import type { CompanyPages } from '../organization/companyDetail';

export interface ApplicationQuery {
  application: 'pc';
  companyId: string;
  size?: number;
  /** Those that can be promoted. */
  isMarketing?: boolean;
}

/** A website of a firm; its pages are first copied from the company's. */
export interface ApplicationRecord extends CompanyPages {
  id: string;
  domain: string;
  /** The one that other firms share with it. */
  shareDomain?: string;
  /** Its accounts at search engines: lists of `{ account }` as texts. */
  baiduAccount?: string;
  sougouAccount?: string;
  shenmaAccount?: string;
}
