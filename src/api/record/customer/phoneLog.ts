import type { EmployeeInfo } from './customer';

/** An employee has looked up an unmasked phone number, or the room of a listing. */
export interface FullPhoneLog {
  id: string;
  createId?: string;
  createIdInfo?: EmployeeInfo;
  createTime?: string;
  contactName?: string;
  phone?: string;
  /** Where the employee was. */
  latitude?: number | string;
  longitude?: number | string;
  /** The city of the device's network address. */
  addressName?: string;
  equipment?: string;
  netType?: string;
}

/** Whose numbers were looked up. */
export interface PhoneLogQuery {
  myCustomerNo?: string;
  secondHouseNo?: string;
  current?: number;
  size?: number;
}
