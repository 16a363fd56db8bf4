import type { Amount } from '../amount';
import type { InnerUnitRecord } from './promotion';

/** A creative: what an advertisement says. Its texts hold wildcards in braces. */
export interface MarketingIdea {
  id: string;
  title?: string;
  description1?: string;
  description2?: string;
  showPhone?: boolean;
  mobileDestinationUrl?: string;
  pcDestinationUrl?: string;
  images?: string[];
  campaignName?: string;
  domain?: string;
  account?: string;
  /** One of `promotionStates`; for one that runs `status` tells how the search engine takes it, by `ideaStates`. */
  validStatus?: Amount;
  status?: Amount;
  errorLog?: string;
  /** How often it has failed. */
  errorCount?: Amount;
  updateTime?: string;
  adgroup?: InnerUnitRecord;
}

export const ideaStates: Readonly<Record<string, string | undefined>> = {
  51: '有效',
  52: '暂停推广',
  53: '审核不通过',
  54: '待激活',
  55: '审核中',
  56: '部分无效',
  57: '有效-移动URL审核中',
};
