/** What the agent is doing, by the call centre's codes. */
export const agentStatuses: Record<number, string | undefined> = {
  0: '未登录',
  1: '离线忙',
  2: '在线忙',
  3: '在线空闲',
  4: '小休',
  5: '通话',
  6: '保留',
  7: '摘机',
  8: '事务处理',
  9: '振铃',
  10: '示忙',
  11: '静音',
  12: '拨号',
  13: '拨号',
};

export const signedOff = 0;
/** The agent's own part in a conversation with a customer. */
export const intervening = 13;
