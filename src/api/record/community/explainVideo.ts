import type { CommunityNo } from './communityDetail';

/** A video in which somebody explains a community. */
export interface ExplainVideo {
  uid?: string;
  cover?: string;
  src?: string;
  /** As the phone's picker tells it. */
  duration?: number;
  /** Who uploaded it, and for which company. */
  creator?: string;
  companyId?: string;
}

export type ExplainVideoChange = CommunityNo &
  (
    | { operationType: 1; videos: Pick<ExplainVideo, 'cover' | 'duration' | 'src'>[] }
    | { operationType: 3; uids: string[] }
  );
