/** Balances in coins. */
export interface PayAccountBalance {
  companyBalance?: number;
  userBalance?: number;
  /** What the user was given; it is spent like the rest. */
  userGiftAmount?: number;
}

/** The refusal of what costs coins until the user agrees to the fee. */
export const mustBePaid = 143000;

/** What a refusal tells whose action costs coins. */
export interface PaymentNeeded {
  chargeFee?: number;
  payAccountBalanceDTO?: PayAccountBalance;
}
