import {
  type EmployeeDetail,
  type EmployeeEdit,
  type NewEmployee,
  noNumbers,
} from '@/api/record/organization/employeeDetail';
import { typedAmount } from '@/api/value/knownAmount';
import type { MapAddress } from '@/components/form/place/AddressSearch';
import { changesIn } from '@/store/readFirst';
import { placeFields, placeIn } from '../../placeFields';
import { type EmployeePhones, phoneFields, phonesOf } from './employeePhones';

/** An employee as the forms edit one. */
export interface EmployeeValues extends Omit<EmployeeDetail, 'age' | 'employeeNumber'> {
  age?: string;
  employeeNumber?: string;
  /** Both sides of the ID card. */
  sfzsmj?: Record<string, string>;
  addressInfo?: Partial<MapAddress>;
}

export function valuesOf({ age, employeeNumber, entryDate, ...record }: EmployeeDetail): Partial<EmployeeValues> {
  const { cardFrontImage = '', cardReverseImage = '' } = record;
  return {
    ...record,
    age: typedAmount(age),
    entryDate: entryDate?.split(' ')[0],
    ...((cardFrontImage || cardReverseImage) && { sfzsmj: { cardFrontImage, cardReverseImage } }),
    addressInfo: placeIn(record),
  };
}

const fieldsOf = ({ sfzsmj, addressInfo, entryDate, ...values }: Partial<EmployeeValues>) => ({
  ...values,
  ...(sfzsmj && { cardFrontImage: sfzsmj.cardFrontImage ?? '', cardReverseImage: sfzsmj.cardReverseImage ?? '' }),
  ...(addressInfo && placeFields(addressInfo)),
  ...(entryDate && { entryDate: `${entryDate} 09:00:00` }),
});

/** What was changed of an employee since the screen was opened. */
interface EmployeeChanges {
  values: Partial<EmployeeValues>;
  phones?: EmployeePhones;
}

/** The backend keeps the record in one piece: `now` is what it holds just before, `opened` what the user has seen. */
export function editedEmployee(
  now: EmployeeDetail,
  opened: EmployeeDetail,
  { values, phones = phonesOf(opened) }: EmployeeChanges,
): EmployeeEdit {
  const before = { ...phoneFields(phonesOf(opened)), loginPhone: opened.loginPhone };
  const { workMobile, privatePhone, loginPhone } = { ...now, ...changesIn(phoneFields(phones), before) };
  return {
    ...now,
    ...fieldsOf(values),
    workMobile,
    privatePhone: privatePhone || noNumbers,
    loginPhone: loginPhone ?? now.loginPhone,
    employeeNumber: now.employeeNumber === undefined ? undefined : String(now.employeeNumber),
    isEnableIntegral: now.isEnableIntegral ?? false,
  };
}

/** A call seat that the new employee gets. */
export interface SeatChoice {
  id: string;
  number: string;
}

export interface EmployeeSeats {
  /** The backend finds one, or these are given. */
  type: 'random' | 'choose';
  seats: readonly SeatChoice[];
}

export function newEmployee(
  values: Partial<EmployeeValues>,
  phones: EmployeePhones,
  { type, seats }: EmployeeSeats,
): NewEmployee {
  const { workMobile, privatePhone, loginPhone } = phoneFields(phones);
  return {
    ...fieldsOf(values),
    workMobile,
    ...(privatePhone && { privatePhone }),
    loginPhone,
    ...(type === 'random' && { randomSeat: true }),
    ...(type === 'choose' && seats.length > 0 && { seatNo: seats.map(({ number }) => number).join('|') }),
  };
}
