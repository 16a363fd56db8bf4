import type { EmployeeRecord } from './employee';

/** Everything that is kept about an employee. Fields of dictionaries hold the ids of entries. */
export interface EmployeeDetail extends Omit<EmployeeRecord, 'photo'> {
  photo?: string;
  loginName?: string;
  roleId?: string;
  jobId?: string;
  jobLevel?: string;
  userStatus?: string;
  employeeTitle?: string;
  userSource?: string;
  /** The backend may send a number. */
  employeeNumber?: string | number;
  entryDate?: string;
  /** Times of day, "08:30:00". */
  onDuty?: string;
  offDuty?: string;
  characterDesc?: string;

  /** The number to sign in with. */
  loginPhone?: string;
  /** Several numbers are joined by "|". */
  workMobile?: string;
  /** Several numbers are joined by "|"; `noNumbers` clears them. */
  privatePhone?: string;

  bankCard?: string;
  identityCard?: string;
  cardFrontImage?: string;
  cardReverseImage?: string;
  email?: string;
  wechatQrcode?: string;
  nativeHome?: string;
  clan?: string;
  school?: string;
  specialty?: string;
  degree?: string;
  politic?: string;
  bloodType?: string;
  constellation?: string;
  dateOfBirth?: string;
  /** The day that is celebrated. */
  birthDate?: string;
  age?: number | string;
  address?: string;
  latitude?: number | string;
  longitude?: number | string;
  remarks?: string;
  isEnableIntegral?: boolean;
  /** The bound WeChat account, if there is one, and a JSON text of its `WechatProfile`. */
  unionId?: string;
  wxUserInfo?: string;
  /** Set when that WeChat account follows the firm's official account. */
  officeOpenId?: string;

  /** From the `Names` of the response, where asked for. */
  employeeTitleName?: string;
  userSourceName?: string;
  degreeName?: string;
  politicName?: string;
  bloodTypeName?: string;
  constellationName?: string;
}

export interface WechatProfile {
  headImgUrl?: string;
  nickname?: string;
}

export const noNumbers = '$';

/** What isn't sent stays as it is. */
export type EmployeeEdit = Partial<EmployeeDetail>;

export interface NewEmployee extends Partial<Omit<EmployeeDetail, 'id' | 'employeeId'>> {
  /** Makes call seats for the employee. */
  randomSeat?: true;
  /** Gives these ones instead, joined by "|". */
  seatNo?: string;
}
