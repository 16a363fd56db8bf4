import dayjs from 'dayjs';
import type { UserInfo } from '@/api/record/app/signIn';
import type { EmployeeInfo } from '@/api/record/customer/customer';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import {
  type NewTakeLook,
  type SignInEntry,
  signInLabels,
  type tradeTypes,
  type ViewedHouse,
} from '@/api/record/viewing/takeLook';
import { portraitOf } from '@/api/value/toUri';
import type { PositionInfo } from '@/platform/location/types';
import type { TakeCustomer } from '../routes';

type Colleague = EmployeeInfo & { employeeId: string };

export const colleagueOf = (employee: EmployeeRecord | UserInfo): Colleague => {
  const { employeeId, name, companyAlias, departmentName, userStatusName, photo, gender } = employee as EmployeeRecord;
  return { employeeId, name, companyAlias, departmentName, userStatusName, photo: portraitOf(photo, gender) };
};

/** A new house or a listing. */
export type ChosenHouse = ViewedHouse & { newHouseNo?: string; secondHouseNo?: string };

/** What is entered of a viewing before it exists. */
export interface NewViewing {
  lookDate: string;
  tradeType: (typeof tradeTypes)[keyof typeof tradeTypes];
  takePerson: Colleague;
  house?: ChosenHouse;
  accompany: readonly Colleague[];
  customer?: TakeCustomer;
}

/** Props of each section of the screen. */
export interface SectionProps {
  viewing: NewViewing;
  change(part: Partial<NewViewing>): void;
}

/** What is sent for a new viewing. `employeeId` checks in, and need not be the one who leads the viewing. */
export function createParams(viewing: NewViewing, { address, latitude, longitude }: PositionInfo, employeeId: string) {
  const { house = {}, customer, takePerson, accompany, lookDate, tradeType } = viewing;
  const start: SignInEntry = {
    addressName: address,
    label: signInLabels.start,
    createTime: dayjs().format('YYYY-MM-DD HH:mm:ss'),
    employeeId,
    latitude,
    longitude,
  };
  return {
    customerId: customer?.myCustomerNo ?? '',
    employeeId: takePerson.employeeId,
    houseNo: house.newHouseNo || house.secondHouseNo || '',
    keepEmployeeId: accompany.map((one) => one.employeeId).join('|'),
    lookDate: `${lookDate} 00:00:00`,
    lookSign: JSON.stringify(start),
    tradeType,
  } satisfies NewTakeLook;
}
