import type { CustomerContact } from './contact';

/** What a customer looks for, as it is written. An empty text empties the field; several ids are joined by "|". */
interface CustomerWishes {
  intentionKv?: string;
  /** Units of ten thousand yuan. */
  budgetMin?: string;
  budgetMax?: string;
  /** Yuan a month. */
  rentMin?: string;
  rentMax?: string;
  /** Square metres. */
  sizeMin?: string;
  sizeMax?: string;
  roomNum?: number;
  hallNum?: number;
  toiletNum?: number;
  decorateType?: string;
  sourceKv?: string;
  promotionSource?: string;
}

export interface CustomerEdit extends CustomerWishes {
  myCustomerNo: string;
  rentalRequirements?: string;
  handingOverHouse?: string;
  downPayment?: string;
  downPaymentAmount?: number | '';
  payMethod?: string;
  propertyType?: string;
  reasonsBuyingHouse?: string;
  peripheralPreferences?: string;
  trafficPreference?: string;
  remarks?: string;
}

export interface NewCustomer extends CustomerWishes {
  /** 1 private, 2 public. */
  attributeId: string;
  levelId: string;
  statusId: string;
  customerAvatar: string;
  /** Numbers of new houses. */
  intentionHouseNo: string;
  topEmployeeId: string;
  mcContactsSave: Pick<
    CustomerContact,
    'name' | 'sex' | 'phone' | 'standbyTelephone' | 'wechatNumber' | 'licensePlate'
  >;
}

/** A contact as it is written: a new one with its owner, one that exists with its id. */
export interface ContactEdit extends Partial<CustomerContact> {
  /** One of `callSources`: whose contact it is. */
  type?: 1 | 2;
}

/** The code of a refusal: the employee can't take on another private customer. */
export const fullHands = 102000;

/** The place of an employee among those whom a customer belongs to. */
export interface BelongerPlace {
  employeeId: string;
  departmentId?: string;
  /** From 0, which is the first and main one. */
  index: number;
}
