import type { EmployeeInfo } from '../customer/customer';

/** A recorded call, written down. */
export interface CallTranscript {
  /** JSON text of a list of `TranscriptSentence`. */
  backJson?: string;
  startTime?: string;
  /** The agent has placed the call; then the first channel is his. */
  isCaller?: boolean | number;
  /** The customer's name. */
  name?: string;
  sex?: string;
  avatar?: string;
  levelId?: string;
  levelIdName?: string;
  statusId?: string;
  /** The agent. */
  createId?: string;
  createIdInfo?: EmployeeInfo;
}

export interface TranscriptSentence {
  ChannelId: 0 | 1;
  BeginTime: number;
  Text: string;
}
