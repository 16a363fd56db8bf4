/** The kinds of lead by type and sub-type: what they are called, and the word that names their page's sections. */
export const resourceTypes = {
  '1-1': { title: '去电/主叫', type: 'call' },
  '1-2': { title: '来电/被叫', type: 'called' },
  '2-0': { title: '预约用户', type: 'subscribe' },
  '3-0': { title: '网站用户', type: 'website' },
  '4-0': { title: '资源', type: 'resource' },
  '5-0': { title: '加盟', type: 'join' },
  '6-0': { title: '房东出售', type: 'sale' },
  '7-0': { title: '求购', type: 'buy' },
  '8-0': { title: '房东出租', type: 'toRent' },
  '9-0': { title: '求租', type: 'rent' },
  '10-0': { title: '估价', type: 'estimate' },
} as const;

export type LeadKind = keyof typeof resourceTypes;
export type LeadType = (typeof resourceTypes)[LeadKind]['type'];

export const isLeadKind = (keyType = ''): keyType is LeadKind => Object.hasOwn(resourceTypes, keyType);

/** What somebody made an appointment for; 43 doesn't exist. */
export const AppointType: Partial<Record<string, string>> = Object.fromEntries(
  (
    '预约成功 变价提醒 开盘提醒 红包提醒 预约算价 位置获取 获取预售信息 查看证件 活动报名 VR看房 视频看房 ' +
    '预留看房停车位 房贷首付 楼栋位置 户型报价 余房查询 订阅楼盘最新信息 预约专车看房 优劣势分析 预约送伞 ' +
    '获取备案价 发送户型到手机 大数据找房 全城看房 低价买房 获取评分缘由 户型分析 获取成交信息 组团看房 ' +
    '隐私政策 推荐奖 经纪人 全程免费 优惠券 了解开发商 了解物业服务 商圈报告 咨询周边配套 名称含义 ' +
    '地铁沿线 购房群 问题咨询 — 登录 打车补贴 关注房源 预约看房 获取头像'
  )
    .split(' ')
    .flatMap((name, i) => (name === '—' ? [] : [[i + 1, name]])),
);

/** The ways in which a firm asked for a franchise. */
export const JoinType: Partial<Record<string, string>> = {
  1: '提交成功',
  2: '解决方案',
  3: '付费使用',
  4: '降本方案',
  5: '测试使用',
  6: '功能使用',
  7: '加入我们',
  8: '了解盈利模式',
  9: '我要加盟',
  10: '了解更多评价',
  11: '申请体验试用',
};

/** What agents think of a visitor; only the first three and the last one can be chosen here. */
export const leadMarks: Partial<Record<string, string>> = {
  1: 'A级',
  2: 'B级',
  3: 'C级',
  4: 'D级',
  5: 'E级',
  6: 'F级',
  7: 'G级',
  8: 'H级',
  9: 'I级',
  10: '无效',
};
