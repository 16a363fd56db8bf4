import type { Amount } from '../amount';
import type { IndexPageOf } from '../page';
import type { CornucopiaItem } from './lead';

/** Identifies one lead, by the number of its own record or by its entry in the pool. */
export interface LeadKey {
  keyType: string;
  relatedNo?: string;
  poolNo?: string;
}

interface Order {
  asc: boolean;
  column: string;
}

/** Filters for the leads of one kind, under the field names of its own records. */
export interface LeadSubQuery {
  orders?: Order[];
  sort?: string;
  /** For calls a range: "from|to". */
  startTime?: string;
  endTime?: string;
  /** 1 taken over, 2 not yet. */
  changeMyCustomerFlag?: Amount;
  changeFlag?: Amount;
  relevanceId?: string;
  application?: string;
  customerNo?: string;
  /** Seconds, "16|30" or "601|*". */
  callTime?: string;
  callState?: string;
  trueFlag?: Amount;
  suspectFlag?: Amount;
  suspectNumMin?: number;
}

/** The place by which leads are counted. */
export type LeadPlaceField = 'cityCode' | 'areaCode' | 'businessCode' | 'houseNo';

/** What narrows the lead pool. A range reads "1|9", with "*" for an open end. */
export interface CornucopiaQuery {
  pageSize?: number;
  /** "4-0" */
  keyType?: string;
  sort?: string;
  fuzzySearch?: string;
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
  companyId?: string;
  /** "esExistFlag" for leads that were taken over, "esNotExistFlag" for the others. */
  relevanceId?: string;
  accessTime?: string;
  startTime?: string;
  endTime?: string;
  trueFlag?: Amount;
  /** 2 for virtual numbers whose real one was found. */
  resourceType?: Amount;
  suspectNum?: string;
  /** 1 communities, 2 new houses, 3 listings. */
  houseType?: Amount;
  /** Employees joined by ",". */
  employeeId?: string;
  departmentId?: string;
  /** 1 shared with single agents, 2 not. */
  share?: Amount;
  /** Where a call came from, 1 to 8. */
  origin?: Amount;
  /** States of promotion joined by "|". */
  pt?: string;

  customerQueryDTO?: LeadSubQuery;
  appointmentQueryDTO?: LeadSubQuery;
  resCompanyQueryDTO?: LeadSubQuery;
  callRecordEsQueryDTO?: LeadSubQuery;
  calledRecordEsQueryDTO?: LeadSubQuery;
  customerJoinQueryDTO?: LeadSubQuery;
  hcShForRentQueryDTO?: LeadSubQuery;
  hcShForSaleQueryDTO?: LeadSubQuery;
  hcShRentQueryDTO?: LeadSubQuery;
  hcShSaleQueryDTO?: LeadSubQuery;

  /** Counts the leads of these kinds, joined by "|", by place. */
  aggsField?: LeadPlaceField;
  aggsKeyType?: string;
}

/** How many leads there are at a place. */
export type LeadCount = Partial<Record<LeadPlaceField, string>> & { count?: number };

export interface CornucopiaPage extends IndexPageOf<CornucopiaItem> {
  /** Only with `aggsField`: the counts. */
  facet?: LeadCount[];
}

/** Visitors who became customers, by the site through which they came. */
export type OriginCounts = Partial<
  Record<'pc' | 'mobile' | 'douyin' | 'baidu' | 'wechat' | 'kuaishou' | 'alipay' | 'other', number>
>;
