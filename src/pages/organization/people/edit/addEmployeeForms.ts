/*
 * Describes the form for a new employee as data, combining the rows shared with the edit form with
 * the role, the employee number and the seats, which that form doesn't have.
 */
import type { FormFieldSchema } from '@/components/form/schema';
import { addRight } from '../rights';
import { EmployeePhoneFields } from './EmployeePhoneFields';
import { characterCard, jobRows, personRows } from './employeeForms';
import type { EmployeeValues } from './employeeValues';
import { SeatChooser } from './SeatChooser';

/**
 * `jobRows` puts the employee number between the status and the entry date, and `addRight` limits
 * the departments on offer.
 */
export const forms: readonly FormFieldSchema<EmployeeValues>[] = [
  {
    type: 'cardGroup',
    key: 'fzrxx',
    items: [
      ...personRows,
      {
        type: 'cardSelect',
        key: 'roleId',
        label: '所属角色',
        required: true,
        fetchName: 'roleList',
        idKey: 'roleId',
        nameKey: 'roleName',
      },
    ],
  },
  {
    type: 'cardGroup',
    key: 'other',
    items: jobRows(addRight, [
      {
        type: 'cardTextInput',
        key: 'employeeNumber',
        label: '员工工号',
        required: true,
        keyboardType: 'numeric',
        isNumber: true,
        maxLength: 20,
      },
    ]),
  },
  characterCard,
  { type: EmployeePhoneFields, key: 'phones' },
  { type: SeatChooser, key: 'seats' },
];

/**
 * Phones and seats are left out, since `newEmployee` has its own defaults for both.
 */
export const startValues = (departmentId = ''): Partial<EmployeeValues> => ({
  gender: '男',
  departmentId,
  onDuty: '08:30:00',
  offDuty: '18:30:00',
});
