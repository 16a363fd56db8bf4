/** What becomes of a customer, from the first entry to the purchase: the values 1 to 11 of `maintainProgress`. */
export const leadStages = [
  '新客',
  '清洗',
  '待再次沟通',
  '有意向',
  '已加微信',
  '约到案场',
  '已带看',
  '已复看',
  '考虑购房',
  '已购',
  '我购',
] as const;
