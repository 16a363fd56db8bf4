/*
 * Holds the field schemas for editing an employee, as plain data without state: a full form and a
 * short one. Shared rows are arrays that are spread or passed into groups, so `faceRows` reaches
 * both forms here and, through `personRows`, the form for a new employee as well. `jobRows` is a
 * function because adding and editing differ in the right that limits the departments and in the
 * extra rows. Row keys have to match the properties that `valuesOf` fills and that are read back
 * on saving.
 */
import type { FieldRow, FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import { editRight, employeeMenu } from '../rights';
import { EmployeePhoneFields } from './EmployeePhoneFields';
import type { EmployeeValues } from './employeeValues';

/**
 * A row stands inside a `cardGroup`, while a `Schema` lists the top level of a form, where groups,
 * whole components and single fields can be mixed.
 */
type Row = FieldRow<EmployeeValues>;
type Schema = readonly FormFieldSchema<EmployeeValues>[];

/**
 * A change here shows in three forms: the short one, the full one and the one for a new employee.
 */
const faceRows: Row[] = [
  { type: 'cardAvatar', key: 'photo', label: '头像', required: true },
  { type: 'cardTextInput', key: 'name', label: '姓名', required: true },
];

/**
 * The option keys are the words themselves. `startValues` preselects a gender by the same text, so
 * the two have to be changed together.
 */
export const personRows: Row[] = [
  ...faceRows,
  {
    type: 'cardRadio',
    key: 'gender',
    label: '性别',
    required: true,
    options: [
      { label: '男', key: '男' },
      { label: '女', key: '女' },
    ],
  },
];

/** The rows about an employee's job. `right` decides which departments are offered; `more` follows the status. */
export const jobRows = (right: { pathId: string; key: string }, more: readonly Row[]): Row[] => [
  {
    type: 'cardSelectDepartment',
    key: 'departmentId',
    label: '所属部门',
    required: true,
    idKey: 'departmentId',
    limitDeptInfo: { menuId: employeeMenu, ...right },
  },
  { type: 'cardSelect', key: 'jobId', label: '所属职务', kvKey: 'KV601774172208627712280' },
  { type: 'cardSelect', key: 'jobLevel', label: '职务等级', kvKey: dictionary.jobLevel },
  { type: 'cardSelect', key: 'bloodType', label: '血型', kvKey: dictionary.bloodType },
  { type: 'cardSelect', key: 'constellation', label: '星座', kvKey: dictionary.constellation },
  { type: 'cardSelect', key: 'userStatus', label: '员工状态', required: true, kvKey: 'KV601790595597336576683' },
  ...more,
  { type: 'cardDate', key: 'entryDate', label: '入职时间', required: true },
  { type: 'cardTime', key: 'onDuty', label: '上班时间', required: true },
  { type: 'cardTime', key: 'offDuty', label: '下班时间', required: true },
];

/**
 * The edit form and the form for a new employee both use this one object. Its key differs from the
 * `other` of the job group, which stands beside it in both.
 */
export const characterCard: FormFieldSchema<EmployeeValues> = {
  type: 'cardGroup',
  key: 'other2',
  items: [{ type: 'cardTextArea', key: 'characterDesc', label: '员工性格', multiline: true }],
};

/** What everybody can change of their own record, beside the numbers. */
export const simpleForms: Schema = [
  { type: 'cardGroup', key: 'fzrxx', items: faceRows },
  { type: EmployeePhoneFields, key: 'phones' },
];

/**
 * `jobRows` places the title and the source between the status and the entry date. Some fields
 * have a shape of their own, which `employeeValues` converts: `sfzsmj` holds both card images
 * under the two item keys, and these must keep their names because `fieldsOf` reads them;
 * `addressInfo` is split into address, latitude and longitude. The age is typed as text, so
 * `valuesOf` turns a stored number into a string first, and two characters allow 99 at most.
 */
export const forms: Schema = [
  { type: 'cardGroup', key: 'fzrxx', items: personRows },
  {
    type: 'cardGroup',
    key: 'other',
    items: jobRows(editRight, [
      { type: 'cardSelect', key: 'employeeTitle', label: '员工职称', kvKey: 'KV601792506937475072570' },
      { type: 'cardSelect', key: 'userSource', label: '员工来源', kvKey: 'KV601791288668323840857' },
    ]),
  },
  characterCard,
  {
    type: 'cardGroup',
    key: 'frxx',
    items: [
      {
        type: 'cardTextInput',
        key: 'bankCard',
        label: '银行账户',
        required: true,
        isCode: true,
        keyboardType: 'numeric',
      },
      { type: 'cardTextInput', key: 'identityCard', label: '身份证号', required: true, isCode: true, maxLength: 18 },
      {
        type: 'cardUpLoad',
        key: 'sfzsmj',
        label: '身份证扫描件',
        required: true,
        items: [
          { key: 'cardFrontImage', tips: '上传身份证正面' },
          { key: 'cardReverseImage', tips: '上传身份证反面' },
        ],
      },
    ],
  },
  { type: EmployeePhoneFields, key: 'phones' },
  {
    type: 'cardGroup',
    key: 'yjewm',
    items: [
      { type: 'cardTextInput', key: 'email', label: '邮件', keyboardType: 'email-address' },
      { type: 'cardAvatar', key: 'wechatQrcode', label: '微信二维码', required: true, square: true, size: 60 },
    ],
  },
  {
    type: 'cardGroup',
    key: 'others',
    items: [
      { type: 'cardTextInput', key: 'nativeHome', label: '籍贯' },
      { type: 'cardTextInput', key: 'clan', label: '民族' },
      { type: 'cardTextInput', key: 'school', label: '毕业学校' },
      { type: 'cardSelect', key: 'degree', label: '学历', kvKey: 'KV601791703862476800848' },
      { type: 'cardTextInput', key: 'specialty', label: '专业' },
      { type: 'cardSingleDate', key: 'dateOfBirth', label: '出生年月' },
      { type: 'cardSelect', key: 'politic', label: '政治面貌', kvKey: 'KV601791557976195072541' },
      { type: 'cardSingleDate', key: 'birthDate', label: '生日', timeStr: 'MM月DD日' },
      { type: 'cardTextInput', key: 'age', label: '年龄', keyboardType: 'numeric', maxLength: 2 },
    ],
  },
  { type: 'cardMap', key: 'addressInfo', label: '联系地址', required: true, initCity: '苏州' },
  { type: 'cardTextArea', key: 'remarks', label: '备注', multiline: true },
];
