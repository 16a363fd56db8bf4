import type { Amount } from '@/api/record/amount';
import { type MatchMode, matchModes } from '@/api/record/marketing/campaign';
import type { MarketingKeyword } from '@/api/record/marketing/keyword';
import { promotionStates } from '@/api/record/marketing/promotion';
import { readList } from '@/api/value/readJson';

interface State {
  validStatus?: Amount;
  errorLog?: string;
  errorCount?: Amount;
  /** The state at the search engine. */
  status?: Amount;
}

type Names = Readonly<Record<string, string | undefined>>;

/** The states of units, keywords and creatives. */
export const stateNames: Names = { 0: '成功', 1: '失败', 2: '暂停', 3: '推广中' };
export const planStateNames: Names = { ...stateNames, 4: '暂停(余额不足)', 5: '暂停(预算上限)' };

export const isRunning = ({ validStatus }: State) => String(validStatus) === String(promotionStates.running);

export const starting = { action: '启用', validStatus: promotionStates.running } as const;
export const pausing = { action: '暂停', validStatus: promotionStates.paused } as const;
/** The change that a tap on the switch makes: it pauses what is running, and starts anything else. */
export const switching = (one: State) => (isRunning(one) ? pausing : starting);

/** The name of the state, after a failure with the reason: 失败(余额不足) */
export function stateText({ validStatus, errorLog }: State, names = stateNames, unknown = '—'): string {
  const [reason] = readList<{ message?: string }>(errorLog);
  return (names[String(validStatus)] ?? unknown) + (reason?.message ? `(${reason.message})` : '');
}

/** The same for keywords and creatives, which have a state of the search engine's own while they run. */
export function engineStateText(one: State, engineStates: Names): string {
  const isToldByEngine = (one.validStatus === undefined || isRunning(one)) && one.status !== undefined;
  return isToldByEngine ? stateText({ ...one, validStatus: one.status }, engineStates) : stateText(one);
}

const mostTries = 5;

/** Not while it is on its way to the search engine, nor after all tries to send it have failed. */
export const canDelete = ({ validStatus, errorCount }: State) =>
  Number(validStatus) !== promotionStates.promoting &&
  !(Number(validStatus) === promotionStates.failed && Number(errorCount) === mostTries);

export const matchModeNames: Record<MatchMode, string> = { 1: '精确匹配', 2: '智能匹配', 3: '短语匹配' };

/** The match mode of a keyword, which the backend stores in two fields. */
export function matchModeOf({ matchType, phraseType }: Pick<MarketingKeyword, 'matchType' | 'phraseType'>) {
  const modes: Record<string, MatchMode> = {
    '1 1': matchModes.exact,
    '2 3': matchModes.smart,
    '2 1': matchModes.phrase,
  };
  return modes[`${matchType} ${phraseType}`];
}

/** The name of the kind of house that a unit promotes; unknown kinds count as new houses. */
export const unitHouseType = (houseType: Amount | undefined) =>
  ({ 2: '小区', 3: '二手房', 4: '租房' })[String(houseType)] ?? '新房';
