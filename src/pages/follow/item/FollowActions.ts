import type { WriterTrace } from '@/api/record/follow/followUp';
import type { FollowRow } from './followRow';

/** What the rows ask of their screen, which keeps one dialog of each kind for all of them. */
export interface FollowActions {
  pin(info: FollowRow): void;
  withdraw(info: FollowRow): void;
  locate(trace: WriterTrace): void;
  showPicture(url: string): void;
  playVideo(url: string): void;
}
