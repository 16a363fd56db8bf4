/** The lead that becomes a customer or a listing. */
export interface LeadTransfer {
  /** Type and sub-type of the lead: "4-0". */
  keyType?: string;
  /** The lead's own record, and its entry in the lead pool; one of them is needed. */
  relatedNo?: string;
  poolNo?: string;
  /** 1 when the user has agreed to the fee. */
  personalPay?: 1;
}

export interface TransferAnswer {
  /** 2 when the lead was merged into a record that was there already. */
  type?: 1 | 2;
  myCustomerNo?: string;
  houseNo?: string;
}
