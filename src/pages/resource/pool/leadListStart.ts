import type { CornucopiaQuery } from '@/api/record/resource/leadQuery';
import type { BarValues, FilterState, OptionId } from '@/components/filter/FilterDefinition';

/** What the lead pool can be filtered by. */
export interface LeadValues extends BarValues {
  fuzzySearch?: string;
  /** 1 taken over, 2 not yet. */
  relevanceId?: OptionId[];
  trueFlag?: OptionId[];
  share?: OptionId[];
  houseType?: OptionId[];
  callTime?: OptionId[];
  callState?: OptionId[];
  origin?: OptionId[];
  application?: OptionId[];
  pt?: OptionId[];
}

/** What another screen opens the lead pool with. */
export interface LeadListStart {
  conditions?: Partial<FilterState<CornucopiaQuery, LeadValues>>;
  /** Starts without a city. */
  hiddenCity?: boolean;
  /** Takes these filters even if the user has chosen others today. */
  impose?: boolean;
}
