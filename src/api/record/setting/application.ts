export interface ApplicationQuery {
  application: 'pc';
  companyId: string;
  size?: number;
  /** Those that can be promoted. */
  isMarketing?: boolean;
}

/** What a firm or one of its sites tells of itself, each page as HTML. */
export interface SitePages {
  aboutContext?: string;
  ourdreamContext?: string;
  privacyContext?: string;
}

/** A website of a firm. */
export interface ApplicationRecord extends SitePages {
  id: string;
  domain: string;
  /** The one that other firms share with it. */
  shareDomain?: string;
  /** Its accounts at search engines: lists of `{ account }` as texts. */
  baiduAccount?: string;
  sougouAccount?: string;
  shenmaAccount?: string;
}
