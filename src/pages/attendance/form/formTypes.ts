/** The kinds of applications, by the `type` that routes carry. */
export const formTypes = {
  1: { title: '请假申请', name: '请假' },
  2: { title: '出差申请', name: '出差' },
  3: { title: '补卡申请', name: '补卡' },
  4: { title: '费用报销', name: '报销' },
} as const;

export type FormType = keyof typeof formTypes;
