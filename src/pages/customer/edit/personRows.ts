/** How every person is asked for a number, and for the sex. */
export const phoneRow = { type: 'cardTextInput', isPhone: true, maxLength: 12, keyboardType: 'numeric' } as const;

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
