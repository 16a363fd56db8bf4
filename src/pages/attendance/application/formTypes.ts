/** The kinds of applications, by the `type` that routes carry. */
export const formTypes = {
  1: { title: '请假申请', name: '请假' },
  2: { title: '出差申请', name: '出差' },
  3: { title: '补卡申请', name: '补卡' },
  4: { title: '费用报销', name: '报销' },
} as const;

export type FormType = keyof typeof formTypes;

/** The backend takes no applications yet: what these screens show of one is an example. */
export const sample = {
  applicant: '王小明',
  traveller: '李华',
  time: '2022-11-01 13:24:02',
  place: '苏州房产|销售部',
  address: '苏州市/工业园区/湖东/星湖街328号',
  number: 'MAI1587394520116346881',
};
