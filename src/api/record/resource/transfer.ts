/** The lead that becomes a customer or a listing. */
export interface LeadTransfer {
  /** Type and sub-type of the lead: "4-0". */
  keyType?: string;
  /** The lead's own record, and its entry in the lead pool; one of them is needed. */
  relatedNo?: string;
  poolNo?: string;
  /** 1 when the user has agreed to the fee. */
  personalPay?: 1;
  /** The customer or listing that the lead turned out to be. */
  appointMyCustomerNo?: string;
}

/** Why the backend may refuse to transfer a lead, beside `mustBePaid`. */
export const transferRefusals = {
  tooFewCoins: [142000, 142001] as readonly number[],
  /** The user has private or public customers that were not looked after as the firm asks. */
  privateUntracked: 81021,
  publicUntracked: 81022,
  testLead: 101000,
  /** Nobody can take the lead over any more. */
  leadGone: 102003,
} as const;

/** The lead became a record of its own, or was merged into one that was there already. */
export const transferResults = { added: 1, merged: 2 } as const;

export interface TransferAnswer {
  /** One of `transferResults`. */
  type?: 1 | 2;
  myCustomerNo?: string;
  houseNo?: string;
}

/** Take the place of a new record's number: it was a test lead, or nobody can take the lead over any more. */
export const transferMarks = { test: 'KYTEST', gone: 'KYNONE' } as const;
