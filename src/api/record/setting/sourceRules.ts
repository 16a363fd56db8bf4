import type { Amount } from '../amount';

/** One of the firm's rules for its customers. */
export interface SourceRule {
  /** Only true switches it on. */
  flag?: boolean;
  value1?: Amount;
  value2?: Amount;
  /** Of `checkPlagiarism`: within what a customer stands only once. */
  object?: DeptScope;
}

export interface DeptScope {
  /** Chosen departments alone. */
  limit?: boolean;
  /** 1 with `limit`. */
  value?: 0 | 1;
  depts?: { id: string; name: string }[];
}

/** `value1` of `checkPlagiarism`: each agent's own customers; empty are those of the scope. */
export const ownCustomers = 1;

/** The last one has no control, and goes back as it came. */
export type SourceRuleKey =
  'checkPlagiarism' | 'publicToPrivate' | 'followUpDay' | 'takeReturnVisit' | 'alertSetting' | 'maxPrivateGuest';

/** Answered as JSON texts, and sent as records. */
export type SourceRuleTexts = { [Key in SourceRuleKey]?: string };
export type SourceRules = { [Key in SourceRuleKey]?: SourceRule };
