export interface CompanyRecord {
  companyId: string;
  name: string;
  logo?: string;
  mainCityName?: string;
  /** The step reached, 1 to 5, while its onboarding is unfinished. */
  settleNode?: number;
}

/** The steps of an onboarding (入驻), by which a new company joins the platform. Each saves its number. */
export const onboardingSteps = { basic: 1, permission: 2, business: 3, client: 4, finish: 5 } as const;

/** What a company may use; the keys of the chosen ones are joined by "|". */
export const featureGroups = [
  { key: '1', label: '新房' },
  { key: '2', label: '二手房' },
  { key: '3', label: '推广获客' },
  { key: '4', label: '高德推广' },
  { key: '5', label: '智慧AI' },
  { key: '6', label: '百科' },
  { key: '7', label: '资讯' },
  { key: '8', label: '审批' },
  { key: '9', label: '带看单' },
  { key: '10', label: '招聘' },
  { key: '11', label: '考勤' },
  { key: '12', label: '积分' },
] as const;

/** Where a company's customers can see its houses. */
export const terminals = [
  { key: 'pc', label: 'PC端' },
  { key: 'mobile', label: '移动端' },
  { key: 'baidu', label: '百度小程序' },
  { key: 'wechat', label: '微信小程序' },
  { key: 'toutiao', label: '头条小程序' },
  { key: 'alipay', label: '支付宝小程序' },
] as const;

export type Terminal = (typeof terminals)[number]['key'];
