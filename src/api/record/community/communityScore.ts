import type { EmployeeRecord } from '../organization/employee';
import type { CommunityNo } from './communityDetail';

/** Points and how many employees earned them, by field, album category or key of a rule. */
export type CommunityScore = Record<string, { fraction?: number; empCount?: number } | undefined>;

export interface ScoreQuery extends CommunityNo {
  /** Several are joined by "|". */
  fieldName: string;
  /** The category of an album. */
  childNo?: string;
}

/** What one employee added to a community's record, and what it was worth. */
export interface ScoreContribution {
  id: string;
  createId?: string;
  createIdInfo?: Partial<EmployeeRecord>;
  score?: number;
  currentValue?: string;
  remarks?: string;
  createTime?: string;
}
