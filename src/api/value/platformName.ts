const names = new Map([
  ['mobile', 'M站'],
  ['M', 'M站'],
  ['pc', 'PC站'],
  ['baidu', '百度小程序'],
  ['swan', '百度小程序'],
  ['wechat', '微信小程序'],
  ['douyin', '抖音小程序'],
  ['alipay', '支付宝小程序'],
  ['kuaishou', '快手小程序'],
]);

/** The site or mini program through which a visitor came, by its code; empty when it isn't known. */
export const platformName = (code?: string | null): string => names.get(code ?? '') ?? '';
