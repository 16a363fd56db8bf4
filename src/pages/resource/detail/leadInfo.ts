import type { CustomerRecord } from '@/api/record/customer/customer';
import type { Names } from '@/api/record/names';
import type { CornucopiaItem, LeadDetail, LeadExtend, LeadHouse } from '@/api/record/resource/lead';
import { isSharedLead, madeOfLead } from '@/api/value/madeOfLead';
import { readJson } from '@/api/value/readJson';
import { leadId, usedConversions } from '../lead/leadRows';
import { issuedTo } from '../lead/leadTexts';

/** The names that come with a customer's number. */
export type NamedCustomer = Partial<CustomerRecord> & { statusName?: string; callNum?: number };

/** A customer or a listing that a lead has become. */
export interface LeadRelation {
  number: string;
  info: NamedCustomer & LeadHouse;
}

/** A lead as its page shows it: its own record, and what only the pool knows. */
export interface LeadInfo
  extends Omit<LeadDetail, 'id' | 'relevanceId'>,
    Omit<CornucopiaItem, keyof LeadDetail | 'detail'> {
  /** The id that lists use, see `leadId`. */
  id: string;
  relations: LeadRelation[];
  extendObj: LeadExtend;
  /** The company that got the lead, for the platform's staff. */
  companyName?: string;
}

interface Viewer {
  isSolo?: boolean;
  isPlatform?: boolean;
}

/** `made` is the customer or listing that the user has just made of the lead, which `answer` may lack yet. */
export function leadInfo(
  answer: CornucopiaItem,
  keyType: string,
  names: Names,
  { isSolo, isPlatform }: Viewer,
  made?: string,
): LeadInfo {
  const { detail = {}, relevanceId: _, ...pool } = answer;
  const lead = { ...pool, ...detail };
  const related = madeOfLead(answer, keyType, isSolo);
  return {
    ...lead,
    id: leadId(answer, keyType),
    relations: (related.length || !made ? related : [made]).map((number) => ({
      number,
      info: (names[number] ?? {}) as LeadRelation['info'],
    })),
    extendObj: readJson<LeadExtend>(lead.extend),
    transferCount: isSharedLead(answer, keyType, isSolo) ? usedConversions(lead) : undefined,
    companyName: isPlatform && lead.companyId ? issuedTo(lead) : undefined,
  };
}

const housesOnly = ['toRent', 'sale', 'estimate'];
const customersOnly = ['join', 'buy', 'rent'];

/** What a lead of this kind can still be turned into. */
export function conversionsOf(lead: LeadInfo, type: string, isSolo?: boolean): ('customer' | 'house')[] {
  const isUsedUp = isSolo && Number(lead.shareFlag) && !Number(lead.changeRemainingNum);
  const isVirtual = type === 'resource' && !Number(lead.trueFlag);
  const isOwner = type === 'call' && lead.houseNo?.startsWith('SH');
  if (isUsedUp || isVirtual || isOwner || lead.relations.length || lead.secondHouseNo) return [];
  return [
    ...(housesOnly.includes(type) ? [] : (['customer'] as const)),
    ...(isSolo || customersOnly.includes(type) ? [] : (['house'] as const)),
  ];
}
