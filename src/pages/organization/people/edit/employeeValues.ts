import {
  type EmployeeDetail,
  type EmployeeEdit,
  type NewEmployee,
  noNumbers,
} from '@/api/record/organization/employeeDetail';
import type { MapAddress } from '@/components/form/place/AddressSearch';
import { placeFields, placeIn } from '../../placeFields';
import { type EmployeePhones, joinedLogin, noPhones, phoneFields, phonesOf } from './employeePhones';

/** An employee as the forms edit one. */
export interface EmployeeValues extends Omit<EmployeeDetail, 'age' | 'employeeNumber'> {
  age?: string;
  employeeNumber?: string;
  /** Both sides of the ID card. */
  sfzsmj?: Record<string, string>;
  addressInfo?: Partial<MapAddress>;
  /** What the number fields are made of while they are edited. */
  phones: EmployeePhones;
  /** Call seats, which only a new employee gets here. */
  seats?: EmployeeSeats;
}

const textOf = (number?: string | number) => (number === undefined ? undefined : String(number));

export function valuesOf(record: EmployeeDetail): EmployeeValues {
  const { age, employeeNumber, entryDate, cardFrontImage = '', cardReverseImage = '' } = record;
  const phones = phonesOf(record);
  return {
    ...record,
    ...phoneFields(phones),
    phones,
    age: textOf(age),
    employeeNumber: textOf(employeeNumber),
    entryDate: entryDate?.split(' ')[0],
    ...((cardFrontImage || cardReverseImage) && { sfzsmj: { cardFrontImage, cardReverseImage } }),
    addressInfo: placeIn(record),
  };
}

const fieldsOf = ({ sfzsmj, addressInfo, entryDate, phones, ...values }: Partial<EmployeeValues>) => ({
  ...values,
  ...(sfzsmj && { cardFrontImage: sfzsmj.cardFrontImage ?? '', cardReverseImage: sfzsmj.cardReverseImage ?? '' }),
  ...(addressInfo && placeFields(addressInfo)),
  ...(entryDate && { entryDate: `${entryDate} 09:00:00` }),
});

/** What is sent, since the record is written whole: `now` as it is stored, `edited` the same with the edit. */
export const editedEmployee = (edited: EmployeeValues, now: EmployeeDetail): EmployeeEdit => ({
  ...fieldsOf(edited),
  privatePhone: edited.privatePhone || noNumbers,
  loginPhone: joinedLogin(edited, now),
  isEnableIntegral: edited.isEnableIntegral ?? false,
});

/** A call seat that the new employee gets. */
export interface SeatChoice {
  id: string;
  number: string;
}

export interface EmployeeSeats {
  /** `random` lets the backend find a seat, `choose` gives certain ones. */
  type: 'random' | 'choose';
  seats: readonly SeatChoice[];
}

export const anySeat: EmployeeSeats = { type: 'random', seats: [] };

export function newEmployee({
  phones = noPhones,
  seats: { type, seats } = anySeat,
  ...values
}: Partial<EmployeeValues>): NewEmployee {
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
