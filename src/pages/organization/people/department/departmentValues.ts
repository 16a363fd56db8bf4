/*
 * Describes a department as its form sees it: the fields, the starting values, and the conversion
 * in both directions. valuesOf turns a record into form values, and departmentFields turns them
 * back into what is sent. The parent is left out of both, so whoever saves has to supply it or
 * keep it from the record.
 */
import type { DepartmentRecord, NewDepartment } from '@/api/record/organization/department';
import type { MapAddress } from '@/components/form/place/AddressSearch';
import type { FormFieldSchema } from '@/components/form/schema';
import { officePhoneRow } from '@/components/form/text/phoneRow';
import { toPlace, toPlaceValue } from '@/components/picker/city/place';
import { placeFields, placeIn } from '../../placeFields';

/** A department as the form edits one. */
export interface DepartmentValues {
  name: string;
  telephone?: string;
  /**
   * The record keeps a boolean instead: 'company' is true and 'person' is false.
   */
  callDeduction: 'company' | 'person';
  /** Codes of its place joined by "|". */
  cityCode: string;
  addressInfo: Partial<MapAddress>;
}

/**
 * The key of each field names the value it edits in DepartmentValues, and the key of the card
 * group only names the group.
 */
export const forms: readonly FormFieldSchema<DepartmentValues>[] = [
  {
    type: 'cardGroup',
    key: 'name',
    bordered: true,
    items: [
      { type: 'cardTextInput', key: 'name', label: '部门名称', required: true },
      { ...officePhoneRow, key: 'telephone', label: '部门电话' },
    ],
  },
  {
    type: 'cardRadio',
    key: 'callDeduction',
    label: '电话费扣除',
    required: true,
    bordered: true,
    options: [
      { label: '公司', key: 'company' },
      { label: '个人', key: 'person' },
    ],
  },
  { type: 'cardCity', key: 'cityCode', label: '办公地点', required: true, bordered: true, level: 3 },
  { type: 'cardMap', key: 'addressInfo', label: '办公详细地址', required: true, bordered: true, initCity: '苏州' },
];

/**
 * Only the payer of calls is preset for a new department.
 */
export const newDepartment: Partial<DepartmentValues> = { callDeduction: 'company' };

/**
 * A record without callDeduction opens as 'person' and is sent back as false, even if nobody
 * touched the field.
 */
export const valuesOf = (department: DepartmentRecord): Partial<DepartmentValues> => ({
  name: department.name,
  telephone: department.telephone,
  callDeduction: department.callDeduction ? 'company' : 'person',
  cityCode: toPlaceValue(department),
  addressInfo: placeIn(department),
});

/** What was entered, as the record keeps it. */
export const departmentFields = ({
  name = '',
  callDeduction,
  cityCode = '',
  addressInfo = {},
  ...texts
}: Partial<DepartmentValues>): Omit<NewDepartment, 'parentId'> => ({
  ...texts,
  name,
  callDeduction: callDeduction === 'company',
  ...toPlace(cityCode),
  ...placeFields(addressInfo),
});
