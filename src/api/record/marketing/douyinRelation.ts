import type { NameRecord } from '../names';

/** Says which new house a Douyin account promotes. */
export interface DouyinRelation {
  id: string;
  companyId?: string;
  companyIdName?: string;
  /** The account's id. */
  promotionId: string;
  /** Begins with "BNH". */
  houseNo: string;
  houseNoInfo?: NameRecord & { homePage?: string };
}

export type NewDouyinRelation = Pick<DouyinRelation, 'houseNo' | 'promotionId'>;
