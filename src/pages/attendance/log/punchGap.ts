import dayjs from 'dayjs';
import type { PunchAddress, PunchRecord } from '@/api/record/attendance/attendance';
import { getDistance } from '@/api/value/getDistance';
import { readJson } from '@/api/value/readJson';

export const placeOf = ({ address }: PunchRecord) => readJson<PunchAddress>(address);

/** How far, and how long, it was from the punch before. */
export const gapOf = (punch: PunchRecord, before?: PunchRecord) =>
  before && { distance: distanceText(placeOf(punch), placeOf(before)), time: timeText(punch, before) };

function timeText({ workTime }: PunchRecord, before: PunchRecord): string {
  const minutes = workTime && before.workTime ? dayjs(workTime).diff(before.workTime, 'minute') : 0;
  const hours = Math.floor(minutes / 60);
  return `${hours ? `${hours}小时` : ''}${minutes % 60 ? `${minutes % 60}分` : ''}`;
}

function distanceText(to: PunchAddress, from: PunchAddress): string {
  if (!to.latitude || !from.latitude) return '';
  const metres = getDistance(to.latitude, to.longitude ?? 0, from.latitude, from.longitude ?? 0);
  if (metres > 1000) return `${Number((metres / 1000).toFixed(1))}km`;
  return metres ? `${metres}m` : '';
}
