import type { DeviceInfo } from '@/platform/device/types';
import type { ImageSource } from '../../value/toUri';
import type { DataScope } from '../organization/dataScope';
import type { DeptMap, DeptNode } from '../organization/department';
import type { PlaceCodes } from './place';

export interface UserInfo extends Partial<PlaceCodes> {
  employeeId: string;
  name: string;
  loginName?: string;
  departmentId: string;
  companyId: string;
  companyName?: string;
  companyAlias?: string;
  departmentName?: string;
  gender?: string;
  /** The company's. */
  logo?: string;
  /** The picture that is shown; the stored address is `avatar`. */
  photo?: ImageSource | string;
  avatar?: string;
  mainCityCode?: string;
  /** Empty while the account is not bound to WeChat. */
  unionId?: string;
  referralEmployeeId?: string;
  recommendName?: string;
  identityCard?: string;
  [field: string]: unknown;
}

/** The signed-in user, as sign-in completes and stores it. */
export interface LoginInfo {
  token: string;
  userInfo: UserInfo;
  deptTree?: DeptNode[];
  dataScope?: DataScope;
  deptMap?: DeptMap;
  baseUrl?: string;
}

/** Either the signed-in user, or the companies among which the person must choose first. */
export type LoginAnswer = LoginInfo | { companyIds: string[] };

/** The device record that goes with every sign-in and registration. */
export interface LoginDevice extends Partial<DeviceInfo> {
  deviceType: 'APP';
  longitude: number | string;
  latitude: number | string;
  address: string;
}

interface LoginCommon {
  loginType: string;
  loginDevice: LoginDevice;
  companyId?: string;
}

/** The ways to sign in: `history` takes a sign-in that the phone remembers. */
export const signInWays = { password: 0, sms: 1, history: 2, wechat: 3 } as const;

export type LoginParams = LoginCommon &
  (
    | { type: typeof signInWays.password; companyId: string; username: string; password: string }
    | { type: typeof signInWays.sms; phone: string; code: string }
    | { type: typeof signInWays.history; companyId: string; loginHistory: string }
    | {
        type: typeof signInWays.wechat;
        code: string;
        /** Of the account that the WeChat account is to be bound to. */
        phone?: string;
        msgCode?: string;
        username?: string;
        password?: string;
      }
  );

/** Links a WeChat account to an employee's, or takes the link away. */
export const wechatBinding = { bind: 1, unbind: 2 } as const;

/** Registers by the carrier's token (0 Android, 1 iOS) or by phone and SMS code (2). */
export type RegisterParams = { loginDevice: LoginDevice; companyId: string } & (
  | { type: 0 | 1; token: string }
  | { type: 2; phone: string; code: string }
);

export interface SoloInfoParams extends Partial<PlaceCodes> {
  name: string;
  identityCard: string;
  referralCode: string;
}

/** The `displayType` of a number that shows the other side the agent's own number. All others show the virtual one. */
export const ownNumberShown = 1;

/** A number from which the user calls. */
export interface PhoneEntry {
  belongAddress: string;
  phoneNo: string;
  /** `ownNumberShown` or not. */
  displayType: string | number;
}

/** An account that has signed in on this device. */
export interface LoginRecordEntry {
  id: string;
  employeeId: string;
  companyId: string;
  /** Truthy once the remembered sign-in is no longer valid. */
  loginFlag?: boolean | number;
  /** The device, encrypted for this client's key. */
  macAddress?: string;
}
