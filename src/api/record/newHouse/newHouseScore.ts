import type { NewHouseNo } from './newHouseDetail';

/** Points, how many employees earned them and when the last was earned, by item. */
export type NewHouseScore = Record<string, { fraction?: number; empCount?: number; endTime?: string } | undefined>;

export interface NewHouseScoreQuery extends NewHouseNo {
  /** The item whose points are asked for. */
  fieldName: string;
}
