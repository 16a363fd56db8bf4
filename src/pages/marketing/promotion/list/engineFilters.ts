/*
 * Builds the filter bars of the keyword and creative lists from one definition; the two differ
 * only in their table of states. The values chosen in the bar go in, and query fields come out.
 */
import { ideaStates } from '@/api/record/marketing/idea';
import { keywordStates } from '@/api/record/marketing/keyword';
import { none } from '@/components/filter/definitionParts';
import type { FilterDefinition, OptionId, TreeOption } from '@/components/filter/FilterDefinition';
import { lastDays, planPath, recentDays } from './promotionFilters';

interface EngineValues {
  domain?: TreeOption[];
  status?: OptionId[];
  date?: OptionId[];
}

/** The filters of keywords and creatives, whose `states` are those of the search engine. */
const byState = (states: typeof keywordStates): FilterDefinition<'keywordList' | 'ideaList', EngineValues> => ({
  filter: [
    { label: '域名', key: 'domain', tree: true },
    {
      label: '状态',
      key: 'status',
      options: [none, ...Object.entries(states).map(([id, name = '']) => ({ id, name }))],
    },
    { label: '日期', key: 'date', options: recentDays },
  ],
  // One option counts per filter, though each holds a list: `[7]` in `date` gives the seven days
  // ending today. Without a date, `lastDays` falls back to today alone.
  formatFilter: ({ domain, status, date }) => ({
    ...lastDays(date?.[0]),
    ...planPath(domain),
    status: status?.[0]?.toString(),
  }),
});

export const keywordFilters = byState(keywordStates);
export const ideaFilters = byState(ideaStates);
