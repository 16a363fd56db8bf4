import { type MatchMode, matchModes, type PromoKeyword } from '@/api/record/marketing/campaign';
import { checkTextInput } from '@/components/form/text/textChecks';
import { matchModeNames } from '../../promotion/states';

/** What is bid for a keyword, and how close a search must come to it. */
export type Bid = Required<Pick<PromoKeyword, 'price' | 'mode'>>;

export const matchModeOptions = Object.values(matchModes).map((key) => ({ key, label: matchModeNames[key] }));
export const matchModeName = (mode?: MatchMode) => (mode ? matchModeNames[mode] : '默认');

/** One keyword to a line, or with blanks or commas between them. */
export const wordsIn = (text: string) => text.split(/[,，\s]+/).filter(Boolean);

export function bidProblem(price: string): string {
  if (!price) return '关键词出价不得为空';
  return checkTextInput({ isDouble: true }, price) ? '请输入合法的关键词出价' : '';
}

/** New keywords follow those that are there; what is there already stays as it is. */
export function withKeywords(held: readonly PromoKeyword[], added: readonly PromoKeyword[]): PromoKeyword[] {
  const all = new Map(held.map((one) => [one.keyword, one]));
  for (const one of added) if (!all.has(one.keyword)) all.set(one.keyword, one);
  return [...all.values()];
}

export const withBid = (held: readonly PromoKeyword[], words: readonly string[], bid: Partial<Bid>) =>
  held.map((one) => (words.includes(one.keyword) ? { ...one, ...bid } : one));
