import { type MatchMode, matchModes, type PromoKeyword } from '@/api/record/marketing/campaign';
import { checkTextInput } from '@/components/form/text/textChecks';
import { matchModeNames } from '../../promotion/states';

/** What a click on a keyword may cost, and how closely a search must match it. */
export type Bid = Required<Pick<PromoKeyword, 'price' | 'mode'>>;

export const matchModeOptions = Object.values(matchModes).map((key) => ({ key, label: matchModeNames[key] }));
export const matchModeName = (mode?: MatchMode) => (mode ? matchModeNames[mode] : '默认');

/** Splits a typed text into keywords, at line breaks, blanks and commas. */
export const wordsIn = (text: string) => text.split(/[,，\s]+/).filter(Boolean);

export function bidProblem(price: string): string {
  if (!price) return '关键词出价不得为空';
  return checkTextInput({ isDouble: true }, price) ? '请输入合法的关键词出价' : '';
}

/** Adds keywords at the end; those that exist already keep their bids. */
export function withKeywords(held: readonly PromoKeyword[], added: readonly PromoKeyword[]): PromoKeyword[] {
  const all = new Map(held.map((one) => [one.keyword, one]));
  for (const one of added) if (!all.has(one.keyword)) all.set(one.keyword, one);
  return [...all.values()];
}

export const withBid = (held: readonly PromoKeyword[], words: readonly string[], bid: Partial<Bid>) =>
  held.map((one) => (words.includes(one.keyword) ? { ...one, ...bid } : one));
