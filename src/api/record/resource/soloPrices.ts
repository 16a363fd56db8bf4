import type { Amount } from '../amount';

/** The kinds of leads that have prices of their own. */
export type SoloColumn = 'resourceConfig' | 'appointmentConfig' | 'websiteUserConfig';

/** What a lead of one kind costs, by the house that it is about, in coins; communities count as second-hand houses. */
export interface SoloPriceRule {
  nhDiscountPrice?: Amount;
  nhPrice?: Amount;
  shDiscountPrice?: Amount;
  shPrice?: Amount;
  rentDiscountPrice?: Amount;
  rentPrice?: Amount;
  /** How often a lead can become a customer. */
  transferCustomerNumber?: Amount;
  /** Minutes before leads are handed out. */
  delayTime?: Amount;
}

export interface SoloOther {
  /** In the record a share from 0 to 1, in its editor per cent. */
  proportional?: Amount;
  /** Coins for looking up a number without meeting the conditions. */
  searchConditions?: Amount;
}

/** What single agents pay in one city; "0" stands for all cities without a record. The columns are JSON texts. */
export interface ResourcePersonalConfig extends SoloOther, Partial<Record<SoloColumn, string>> {
  cityCode: string;
}

/** Changes one of the columns, or the other settings. */
export type SoloPriceChange = { cityCode: string } & SoloOther & Partial<Record<SoloColumn, SoloPriceRule>>;
