/** A contact of a customer, or of the owner of a second-hand listing. Numbers come masked. */
export interface CustomerContact {
  contactsId: string;
  /** Number of the customer or listing that the contact belongs to. */
  number: string;
  name?: string;
  sex?: string;
  avatar?: string;
  phone?: string;
  standbyTelephone?: string;
  /** 1: the number may be verified, and no longer be looked up. */
  phoneFlag?: number | string;
  secondPhoneFlag?: number | string;
  /** JSON text of a `PhoneOrigin`. */
  baseJson?: string;
  wechatNumber?: string;
  occupation?: string;
  occupationName?: string;
  company?: string;
  birthday?: string;
  isMarriage?: string;
  isMarriageName?: string;
  licensePlate?: string;
  standbyLicensePlate?: string;
  constellation?: string;
  constellationName?: string;
  age?: number | string;
  bloodType?: string;
  bloodTypeName?: string;
  meetingTime?: string;
  /** Several are joined by "|", as are websites. */
  mailbox?: string;
  website?: string;
  certificates?: string;
  certificatesName?: string;
  certificateNo?: string;
  remarks?: string;
}

/** Where the two numbers of a contact are registered, and when they were entered. */
export interface PhoneOrigin {
  phoneLocation?: string;
  standbyTelephoneLocation?: string;
  phoneEntryTime?: string;
  standbyTelephoneEntryTime?: string;
}

/** 1 the main number, 2 the spare one. */
export type PhoneType = 1 | 2 | '1' | '2';

/** One number of one contact, to call or to look up. */
export interface CallTarget {
  contactNo: string;
  phoneType: PhoneType;
  /** Number of the customer or listing. */
  sourceNumber: string;
}

export interface CallBindRequest extends CallTarget {
  /** 1 a customer's contact, 2 a listing's. */
  sourceType: 1 | 2;
  /** 1 through the user's own virtual number `phoneX`, 2 without one. */
  tempType: 1 | 2;
  phoneX?: string;
}

export interface PhoneLookup {
  contactNo: string;
  phoneType: PhoneType;
  myCustomerNo?: string;
  secondHouseNo?: string;
  /** 1 when the user has agreed to the fee. */
  personalPay?: 1;
}

/** A number as somebody believes it to be. */
export interface PhoneCheck {
  contactNo: string;
  myCustomerNo: string;
  phone: string;
  phoneType: PhoneType;
}
