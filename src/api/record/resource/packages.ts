import type { PayAccountBalance } from './payment';

/** For whom an offer is: everybody without offers of their own, one company, or one city. */
export const scopeTypes = { standard: 0, company: 1, city: 2 } as const;

export type ScopeType = (typeof scopeTypes)[keyof typeof scopeTypes];

/** A package of leads that companies can buy; amounts that were typed are texts. */
export interface ResourcePackageConfig {
  id: string;
  resourceNum?: number | string;
  /** In yuan a month: what is paid, and what it was before the reduction. */
  price?: number | string;
  originPrice?: number | string;
  type?: ScopeType;
  /** The company, the city code, or the platform's own company for the standard offers. */
  typeId?: string;
  typeIdName?: string;
}

export interface PackageQuery {
  type: ScopeType;
  current: number;
  size: number;
}

/** Deletes an offer, changes it, or adds it where there is no `id`. Several such changes are sent together. */
export type PackageChange = { id: string; deleteFlag: true } | (Omit<ResourcePackageConfig, 'id'> & { id?: string });

/** What a company has, and what it can buy. */
export interface ResourcePackageInfo {
  totalRemainingNum?: number;
  resourcePackageConfigBeanList?: ResourcePackageConfig[];
  companyBean?: { logoJson?: string; mainCityCode?: string; mainCityCodeName?: string };
  payAccountBalanceDTO?: PayAccountBalance;
}
