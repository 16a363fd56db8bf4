/** Balances in coins; one coin is one yuan. */
export interface PayAccountBalance {
  companyBalance?: number;
  userBalance?: number;
  /** What the user was given; it is spent like the rest. */
  userGiftAmount?: number;
}

/** Whose coins: a company's, by its id, or one employee's. */
export const accountTypes = { company: 1, personal: 2 } as const;

export type AccountType = (typeof accountTypes)[keyof typeof accountTypes];

/** What moves coins. */
export const coinTransactions = { recharge: 1, consumption: 2, refund: 3 } as const;

export type CoinTransaction = (typeof coinTransactions)[keyof typeof coinTransactions];

/** An order that is paid in the WeChat app; `totalFee` in yuan. */
export interface RechargeOrder {
  tradeType: 2;
  accountType: AccountType;
  totalFee: number;
  transactionType: 1;
}

/** The platform's staff fill or empty an account without a payment. */
export interface BalanceChange {
  accountType: AccountType;
  accountRelatedId: string;
  /** As it was typed. */
  changeFee: string;
  transactionType: 1 | 2;
  /** What a deduction is for. */
  idPrefix?: string;
  remark: string;
}

/** The code of a refusal: the call costs coins, and the user hasn't agreed to the fee yet. */
export const mustBePaid = 143000;

/** What that refusal tells about the fee and the user's coins. */
export interface PaymentNeeded {
  chargeFee?: number;
  payAccountBalanceDTO?: PayAccountBalance;
}
