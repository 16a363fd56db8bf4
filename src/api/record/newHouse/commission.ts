import type { Amount } from '../amount';

/** How a project is sold through its agencies. Flags are 1 or 0. */
export interface SaleTerms {
  /** Yuan that a buyer pays for the group purchase. */
  groupPurchasePrice?: Amount;
  isFullPayment?: Amount;
  isSignContract?: Amount;
  /** The firm gets the commission in advance. */
  isHelpPay?: Amount;
  /** How customers are reported: 0 the app, 1 text message, 2 WeChat, 3 e-mail, 4 another platform. */
  reportType?: string;
  commissionDescribe?: string;
  /** Somebody receives customers who come to view. */
  isReception?: Amount;
  takeNotice?: string;
}

/**
 * All terms as they are read and written together: a save replaces them all, including those that this client doesn't
 * know.
 */
export interface CommissionTerms extends SaleTerms {
  /** Yuan for each deal that was passed on. */
  commission?: Amount;
  /** Units of ten thousand yuan. */
  commissionMin?: Amount;
  commissionMax?: Amount;
  /** Per cent of the price; 0 where the commission is an amount. */
  commissionRateMin?: Amount;
}
