import type { CallTime } from '@/api/record/home/report';
import { toTime } from '@/api/value/format';

export interface RankedCallTime extends CallTime {
  /** The rank: "01" to "09", then "10" and on; "—" without one. */
  place: string;
}

/** Ranks employees by their time on the phone. */
export const ranked = (times: readonly CallTime[]): RankedCallTime[] =>
  [...times]
    .sort((one, other) => (other.callTime ?? 0) - (one.callTime ?? 0))
    .map((one, i) => ({ ...one, place: String(i + 1).padStart(2, '0') }));

export const talkTime = (seconds?: number) => toTime(seconds, { hour: '小时', minute: '分钟', second: '秒' }) || '0秒';
