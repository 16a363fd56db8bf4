/*
 * Lists the rows of the form for a company, from its name and addresses to its domains and line of
 * business. The keys name the form's values, so renaming one also changes what has to be read from
 * the form.
 */
import type { FormFieldSchema } from '@/components/form/schema';

/**
 * Shared by both map rows, so the company's address and the registered one start from the same
 * city.
 */
const initCity = '苏州';

export const companyInfoForms: FormFieldSchema[] = [
  { type: 'cardTextInput', key: 'gsmc', label: '公司名称', required: true },
  { type: 'cardMap', key: 'addressInfo', label: '公司地址', initCity },
  {
    type: 'cardGroup',
    key: 'a',
    items: [
      { type: 'cardTextInput', key: 'name', label: '法定代表人' },
      { type: 'cardTextInput', key: 'zczb', label: '注册资本(万)', isInt: true, keyboardType: 'numeric' },
      { type: 'cardSelect', key: 'szhy', label: '所在行业', kvKey: 'KV123' },
      { type: 'cardDate', key: 'clrq', label: '成立日期' },
      { type: 'cardSelect', key: 'cxzt', label: '存续状态', kvKey: 'KV123' },
    ],
  },
  { type: 'multipleText', key: 'emalis', label: '邮箱' },
  { type: 'cardMap', key: 'zcdz', label: '注册地址', initCity },
  { type: 'multipleText', key: 'ym', label: '域名' },
  { type: 'cardTextArea', key: 'remarks', label: '经营范围', multiline: true },
];
