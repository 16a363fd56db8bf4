import type { PayAccountBalance } from '../resource/payment';

/** What the user's own page shows beside the account. */
export interface MyInfo {
  payAccountBalanceDTO?: PayAccountBalance;
  /** Leads that the company still has from its packages. */
  totalRemainingNum?: number;
  /** Missing until one is made. */
  referralCode?: string;
  /** The user's own number, from which calls are placed and to which virtual numbers are bound. */
  callPhone?: string;
}

/** The numbers in the user's own record; several are joined by "|". */
export interface OwnNumbers {
  workMobile?: string;
  privatePhone?: string;
}

/** Status of an account that its user has given up. */
export const cancelledAccount = 'KV60179062373692211238';
