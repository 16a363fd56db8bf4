/*
 * Builds the rows of a contact's form from the numbers already stored and from whether the editor
 * belongs to the platform. Those two inputs affect only the phone rows; the other rows are the
 * same for everyone. The row for the sex is exported by itself because the form for new customers
 * contains it too.
 */
import dayjs from 'dayjs';
import type { CustomerContact } from '@/api/record/customer/contact';
import type { FormFieldSchema } from '@/components/form/schema';
import { phoneRow } from '@/components/form/text/phoneRow';
import { dictionary } from '@/components/record/dictionary';

/**
 * `as const` keeps `type` and `key` as literals instead of plain strings, so the row can be
 * matched against the schemas of both forms that use it. Each option has the same text as label
 * and key.
 */
export const sexRow = {
  type: 'cardRadio',
  key: 'sex',
  label: '性别',
  required: true,
  options: [
    { label: '男', key: '男' },
    { label: '女', key: '女' },
  ],
} as const;

/**
 * The fields of a contact. Stored numbers arrive masked and are sent back as they are; only the platform's own staff
 * may replace them.
 */
export function customerContactForms(
  { phone, standbyTelephone }: Partial<CustomerContact>,
  isPlatform: boolean,
): FormFieldSchema<CustomerContact>[] {
  // Each number is judged by itself: with `phone` stored and `standbyTelephone` blank, only the
  // first row is locked, and the second can still be filled in by whoever edits. For the
  // platform's staff neither is locked. `validateValue` gives the row the stored number to compare
  // with, whatever is typed later.
  const stored = (number?: string) => ({ disabled: Boolean(number) && !isPlatform, validateValue: number });
  // In the phone rows `key` and `label` come last, so nothing spread before can override them.
  // `maxYear` is worked out on each call, not once at import, so a form built after the turn of
  // the year gets the new limit.
  return [
    {
      type: 'cardGroup',
      key: 'a',
      items: [
        { type: 'cardAvatar', key: 'avatar', label: '头像' },
        { type: 'cardTextInput', key: 'name', label: '姓名', required: true },
        sexRow,
        { ...phoneRow, ...stored(phone), key: 'phone', label: '电话1', required: true },
        { ...phoneRow, ...stored(standbyTelephone), key: 'standbyTelephone', label: '电话2' },
        { type: 'cardTextInput', key: 'wechatNumber', label: '微信号' },
      ],
    },
    {
      type: 'cardGroup',
      key: 'b',
      items: [
        { type: 'cardSelect', key: 'occupation', label: '职业', kvKey: 'KV601800159747112960273' },
        { type: 'cardTextInput', key: 'company', label: '就职单位' },
      ],
    },
    {
      type: 'cardGroup',
      key: 'c',
      items: [
        { type: 'cardSingleDate', key: 'birthday', label: '生日', timeStr: 'MM月DD日' },
        { type: 'cardSelect', key: 'isMarriage', label: '婚姻状况', kvKey: 'KV692739924905951232881' },
        { type: 'cardTextInput', key: 'licensePlate', label: '车牌1' },
        { type: 'cardTextInput', key: 'standbyLicensePlate', label: '车牌2' },
        { type: 'cardSelect', key: 'constellation', label: '星座', kvKey: dictionary.constellation },
        { type: 'cardTextInput', key: 'age', label: '年龄', maxLength: 2, keyboardType: 'numeric' },
        { type: 'cardSelect', key: 'bloodType', label: '血型', kvKey: dictionary.bloodType },
        { type: 'cardSingleDate', key: 'meetingTime', label: '见面时间', maxYear: dayjs().year() + 1 },
      ],
    },
    { type: 'multipleText', key: 'mailbox', label: '邮箱' },
    { type: 'multipleText', key: 'website', label: '公司网址' },
    {
      type: 'cardGroup',
      key: 'd',
      items: [
        { type: 'cardSelect', key: 'certificates', label: '证件类型', kvKey: 'KV607146144388087808497' },
        { type: 'cardTextInput', key: 'certificateNo', label: '证件号', isCode: true, maxLength: 18 },
      ],
    },
    { type: 'cardTextArea', key: 'remarks', label: '备注', multiline: true },
  ];
}
