export interface CompanyRecord {
  companyId: string;
  name: string;
  logo?: string;
  mainCityName?: string;
  /** The step reached, 1 to 5, while the settlement is unfinished. */
  settleNode?: number;
}
