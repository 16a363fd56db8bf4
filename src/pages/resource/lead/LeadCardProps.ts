import type { CornucopiaItem, LeadDetail } from '@/api/record/resource/lead';
import type { TransferHandle } from '@/components/record/transfer/TransferDialog';

type Row = Pick<
  CornucopiaItem,
  | 'poolNo'
  | 'relevanceId'
  | 'shareFlag'
  | 'changeTotalNum'
  | 'transferCount'
  | 'markLevel'
  | 'payFlag'
  | 'suspectTime'
  | 'suspectEmployeeIdInfo'
>;

/** What a list passes to every card, of whatever kind; each card takes what it needs. */
export interface LeadCardProps extends Row {
  /** Name of the lead's kind. */
  title: string;
  type: string;
  keyType: string;
  info: LeadDetail;
  isSolo?: boolean;
  isPlatform?: boolean;
  /** The agent has not yet accepted today how visitors are treated. */
  forbidWatchResource?: boolean;
  /** The agent may not unlock leads. */
  forbidUnLock?: boolean;
  showSuspectNum?: boolean;
  /** By how many milliseconds the phone's clock is behind. */
  diff?: number;
  transfer?: TransferHandle['transfer'];
  /** Lets the agent choose the customer who the visitor is. */
  related?(resourceNo: string, onDone: (myCustomerNo: string) => void): void;
  /** Pays for the visitor's number; missing while another one is being paid for. */
  unlock?(): void;
  /** Called with what the lead was turned into. */
  callback(relevanceId: string): void;
}
