import type { OptionItem } from '@/api/record/option';

/** What is shown to the person who is called through a virtual number. */
export const displayOptions: OptionItem[] = [
  { id: '1', name: '显经纪人' },
  { id: '2', name: '显小号' },
];

export const belongOptions: OptionItem[] = [
  { id: '1', name: '虚商' },
  { id: '2', name: '运营商' },
];

export const providerOptions: OptionItem[] = [
  { id: '0', name: '合力' },
  { id: '1', name: '阿里' },
  { id: '2', name: '中邮' },
  { id: '3', name: '中联' },
  { id: '4', name: '电信' },
];
