/** Balances in coins. */
export interface PayAccountBalance {
  companyBalance?: number;
  userBalance?: number;
  /** What the user was given; it is spent like the rest. */
  userGiftAmount?: number;
}

/** What a refusal tells whose action costs coins. */
export interface PaymentNeeded {
  chargeFee?: number;
  payAccountBalanceDTO?: PayAccountBalance;
}
