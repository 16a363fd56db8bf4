/*
 * A fixed table that ties each platform's label to its filter code and to the field that holds its
 * count.
 */
import type { FootprintCounts } from '@/api/record/follow/footprint';

interface TrackPlatform {
  label: string;
  /** Its code, by which footprints are filtered. */
  key: string;
  /**
   * Ties the entry to a real field of the counts; `existId` is excluded because it holds identity
   * codes, not a number.
   */
  count: Exclude<keyof FootprintCounts, 'existId'>;
}

/** The firm's sites and mini programs. */
export const trackPlatforms: readonly TrackPlatform[] = [
  { label: 'M站', key: 'mobile', count: 'mobileCount' },
  { label: 'PC', key: 'pc', count: 'pcCount' },
  { label: '抖音', key: 'douyin', count: 'douyinCount' },
  { label: '百度', key: 'baidu', count: 'baiduCount' },
  { label: '微信', key: 'wechat', count: 'wechatCount' },
  { label: '支付宝', key: 'alipay', count: 'alipayCount' },
  { label: '快手', key: 'kuaishou', count: 'kuaishouCount' },
];
