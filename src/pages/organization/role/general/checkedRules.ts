/*
 * Converts three kinds of role rules between their stored form and what is typed in a sheet. An
 * Entry function prepares a stored rule for editing, and the matching check function returns
 * either the rule to store or the errors. Both directions have to stay in step, so that an
 * unchanged rule that is on survives the round trip. Nothing here keeps state.
 */
import type { ConvertLimit, HighRiskRule, RoleAuthConfig, TrackRequirement } from '@/api/record/organization/role';
import { checkTextInput } from '@/components/form/text/textChecks';

/** The rule to store, or what is wrong with the input. */
export interface Checked<Rule> {
  errors?: string[];
  /**
   * Also missing when there is nothing to store, as for a requirement that is off.
   */
  rule?: Rule;
}

/**
 * The check yields something falsy for accepted text. An empty text is accepted, so required
 * fields test for it separately.
 */
const isWhole = (text: string) => !checkTextInput({ isInt: true }, text);

/** Kinds of leads, by type and sub-type. */
export const leadKinds = { '1-2': '400', '2-0': '预约用户', '4-0': '资源' } as const;

/**
 * A missing or empty list means that no kind is closed.
 */
export const allClosed = (closed: readonly string[] = []) =>
  Object.keys(leadKinds).every((kind) => closed.includes(kind));

export interface ConvertEntry {
  closeItem: string[];
  limited: boolean;
  count: string;
}

/**
 * With all kinds closed there is nothing left to limit, so limited is left out. A stored value of
 * 5 gives limited true and count '5'.
 */
export const convertEntry = ({ closeItem = [], value }: ConvertLimit = {}): Partial<ConvertEntry> => ({
  closeItem,
  ...(!allClosed(closeItem) && { limited: Boolean(value) }),
  ...(value && { count: String(value) }),
});

export function checkConvertLimit({
  closeItem = [],
  limited,
  count = '',
}: Partial<ConvertEntry>): Checked<ConvertLimit> {
  const closed = closeItem.length > 0 && { closeItem };
  // This comes before the count is checked, so a leftover invalid count can't block closing all
  // kinds.
  if (allClosed(closeItem)) return { rule: { closeItem } };
  // An empty closeItem made closed false, which turns into undefined here.
  if (!limited) return { rule: closed || undefined };
  if (!count) return { errors: ['请输入限制次数'] };
  return isWhole(count) ? { rule: { value: Number(count), ...closed } } : { errors: ['请输入合法的次数'] };
}

type HighRisk = NonNullable<RoleAuthConfig['highRiskNotify']>;

export interface HighRiskEntry extends HighRisk {
  /** The events that are switched on. */
  on: (keyof HighRisk)[];
}

const watched = [
  ['getPhone', '查号'],
  ['updateMcStatus', '改状态'],
] as const;

const amounts = [
  ['timeRange', '时间范围'],
  ['times', '次数'],
  ['upwardNotifyLevel', '通知部门'],
] as const;

/**
 * Returning an empty array makes flatMap skip an event that is off.
 */
export const highRiskEntry = (stored: HighRisk = {}): HighRiskEntry => ({
  ...stored,
  on: watched.flatMap(([key]) => (isOn(stored[key]) ? key : [])),
});

/** A time range of one day, in minutes, until another is typed. */
export const withRange = (rule?: HighRiskRule): HighRiskRule => ({ timeRange: 1440, ...rule });

/** Events that are switched off aren't stored. */
export function checkHighRisk(entered: Partial<HighRiskEntry>): Checked<HighRisk> {
  // Filtering the fixed list keeps errors in its order, whatever order the events were switched on
  // in.
  const on = watched.filter(([key]) => entered.on?.includes(key));
  const errors = on.flatMap(([key, prefix]) =>
    amounts.flatMap(([field, name]) => {
      // A range that was cleared to '' overrides the default 1440 and is reported as empty.
      const text = String(withRange(entered[key])[field] ?? '');
      if (!text) return `${prefix}${name}不得为空`;
      return isWhole(text) ? [] : `${prefix}${name}不合法`;
    }),
  );
  if (errors.length) return { errors };
  // The flag comes after the spread so that it replaces a stored close of true when an event is
  // switched on again.
  return { rule: Object.fromEntries(on.map(([key]) => [key, { ...withRange(entered[key]), close: false }])) };
}

/**
 * A missing rule, or one without the close field, counts as off.
 */
export const isOn = (rule?: HighRiskRule | TrackRequirement) => rule?.close === false;

export interface TrackEntry {
  on: boolean;
  entryTime: string;
  contactNum: string;
  limitCallTime: string;
  excludeNum: string;
  recording: boolean;
  teamwork: boolean;
}

/**
 * Zero becomes an empty text because '0' would fail isWhole when the sheet is checked. Number('')
 * turns it back into 0.
 */
const textOf = (amount?: number) => (amount ? String(amount) : '');

export const trackEntry = (stored?: TrackRequirement): Partial<TrackEntry> => ({
  on: isOn(stored),
  ...(stored && {
    entryTime: textOf(stored.entryTime),
    contactNum: textOf(stored.contactNum),
    limitCallTime: textOf(stored.limitCallTime),
    excludeNum: textOf(stored.excludeNum),
    recording: stored.recording,
    teamwork: stored.teamwork,
  }),
});

export function checkTrack({ on, recording, teamwork, ...texts }: Partial<TrackEntry>): Checked<TrackRequirement> {
  // Amounts of a requirement that is off aren't checked, so even 'x' gives no error.
  if (!on) return {};
  const { entryTime = '', contactNum = '', limitCallTime = '', excludeNum = '' } = texts;
  // Each amount adds at most one error, since an empty text fails just the first test of a
  // required field.
  const errors = [
    !entryTime && '请填写委托时间（小时内）',
    !isWhole(entryTime) && '请输入合法的时间',
    !isWhole(limitCallTime) && '请输入合法啊的通话时间',
    !contactNum && '请填写联系次数（次）',
    !isWhole(contactNum) && '请输入合法的次数',
    !isWhole(excludeNum) && '请输入合法的组数',
  ].filter((error) => error !== false);
  if (errors.length) return { errors };
  return {
    rule: {
      close: false,
      recording: Boolean(recording),
      teamwork: Boolean(teamwork),
      entryTime: Number(entryTime),
      contactNum: Number(contactNum),
      excludeNum: Number(excludeNum),
      limitCallTime: Number(limitCallTime),
    },
  };
}
