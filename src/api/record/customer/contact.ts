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
  /** `toVerify` or not. */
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

/** The flag of a number that can only be verified, and not be looked up any more. */
export const toVerify = 1;

/** Where the two numbers of a contact are registered, and when they were entered. */
export interface PhoneOrigin {
  phoneLocation?: string;
  standbyTelephoneLocation?: string;
  phoneEntryTime?: string;
  standbyTelephoneEntryTime?: string;
}

export const phoneTypes = { main: 1, spare: 2 } as const;
export type PhoneType = 1 | 2 | '1' | '2';

/** One number of one contact, to call or to look up. */
export interface CallTarget {
  contactNo: string;
  phoneType: PhoneType;
  /** Number of the customer or listing. */
  sourceNumber: string;
}

/** Who holds a number that was typed. */
export interface PhoneHolder {
  myCustomerNo?: string;
  contactNo: string;
  phoneType: PhoneType;
}

export const callSources = { customer: 1, listing: 2 } as const;

/** Through the user's own virtual number `phoneX`, or without one. */
export const callLines = { virtual: 1, plain: 2 } as const;

export interface CallBindRequest extends CallTarget {
  /** One of `callSources`. */
  sourceType: 1 | 2;
  /** One of `callLines`. */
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

/** A number that a user has typed, to check whether it is the contact's. */
export interface PhoneCheck {
  contactNo: string;
  myCustomerNo: string;
  phone: string;
  phoneType: PhoneType;
}

/** The code of a refusal: before the next call, the user has to write follow-ups on some customers. */
export const followsMissing = 81023;
