import { matchModes } from '@/api/record/marketing/campaign';
import type { SearchTermRow } from '@/api/record/marketing/keyword';
import { matchModeNames } from '../states';

/** How a search term was matched to a keyword: 智能匹配 | 触发模式：自动定向 | 状态：未添加 */
export function termFacts({ mixWmatchEnum: match, wMatchId, queryStatusName }: SearchTermRow): string {
  const facts = [
    match === '-' ? matchModeNames[matchModes.phrase] : match,
    wMatchId && `触发模式：${wMatchId}`,
    queryStatusName && `状态：${queryStatusName}`,
  ];
  return facts.filter(Boolean).join(' | ') || '—';
}
