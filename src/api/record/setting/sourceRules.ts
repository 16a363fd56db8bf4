import type { Amount } from '../amount';

/** One of the firm's rules for its customers. */
export interface SourceRule {
  /** The rule holds only if this is true. */
  flag?: boolean;
  value1?: Amount;
  value2?: Amount;
  /** For `checkPlagiarism`, which keeps out duplicates: the departments where a customer may be entered only once. */
  object?: DeptScope;
}

export interface DeptScope {
  /** Only the chosen departments count. */
  limit?: boolean;
  /** 1 with `limit`. */
  value?: 0 | 1;
  depts?: { id: string; name: string }[];
}

/**
 * `value1` of `checkPlagiarism`: an agent's new customers are compared only with that agent's others. When it is empty,
 * they are compared with all in the scope.
 */
export const ownCustomers = 1;

/** The last one can't be edited here, and is sent back as it came. */
export type SourceRuleKey =
  'checkPlagiarism' | 'publicToPrivate' | 'followUpDay' | 'takeReturnVisit' | 'alertSetting' | 'maxPrivateGuest';

/** The backend sends the rules as JSON texts, and takes them as records. */
export type SourceRuleTexts = { [Key in SourceRuleKey]?: string };
export type SourceRules = { [Key in SourceRuleKey]?: SourceRule };
