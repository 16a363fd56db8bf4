import type { EmployeeRecord } from './employee';

/** A device on which an employee has signed in. */
export interface DeviceAuthRecord {
  id: string;
  companyId?: string;
  employeeId?: string;
  employeeIdName?: string;
  employeeIdInfo?: Partial<EmployeeRecord>;
  accountNumber?: string;
  /** Whether the device is authorised, by whom, when and why. */
  status?: boolean;
  remarks?: string;
  authorizedEmployeeId?: string;
  authorizedEmployeeIdName?: string;
  authorizedEmployeeIdInfo?: Partial<EmployeeRecord>;
  authorizedTime?: string;
  brand?: string;
  macAddress?: string;
}

/** A device with where and when it was used, and what it told about itself. */
export interface DeviceAuthDetail extends DeviceAuthRecord {
  firstLoginTime?: string;
  lastLoginTime?: string;
  address?: string;
  latitude?: number | string;
  longitude?: number | string;
  systems?: string;
  operatingSystem?: string;
  version?: string;
  operator?: string;
  hardwareNum?: string;
}

export type DeviceSwitch = { id: string; status: true; remarks: string } | { id: string; status: false };

/** One sign-in on a device. */
export interface DeviceLoginRecord {
  id: string;
  employeeId?: string;
  employeeIdInfo?: Partial<EmployeeRecord>;
  accountNumber?: string;
  loginTime?: string;
  address?: string;
  latitude?: number | string;
  longitude?: number | string;
}
