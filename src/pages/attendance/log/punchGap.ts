/*
 * Compares a punch with the earlier one and gives both differences as texts, empty where the data
 * for one is missing.
 */
import dayjs from 'dayjs';
import type { PunchAddress, PunchRecord } from '@/api/record/attendance/attendance';
import { getDistance } from '@/api/value/getDistance';
import { readJson } from '@/api/value/readJson';
import { durationText } from '../durationText';

export const placeOf = ({ address }: PunchRecord) => readJson<PunchAddress>(address);

/** The distance and the time between a punch and the previous one. */
export const gapOf = (punch: PunchRecord, before?: PunchRecord) =>
  before && { distance: distanceText(placeOf(punch), placeOf(before)), time: timeText(punch, before) };

/**
 * The difference is cut to whole minutes: from 07:05:30 to 09:05:00 are 119, not 120.
 */
const timeText = ({ workTime }: PunchRecord, before: PunchRecord): string =>
  workTime && before.workTime ? durationText(dayjs(workTime).diff(before.workTime, 'minute')) : '';

function distanceText(to: PunchAddress, from: PunchAddress): string {
  if (!to.latitude || !from.latitude) return '';
  const metres = getDistance(to.latitude, to.longitude ?? 0, from.latitude, from.longitude ?? 0);
  // Number drops a trailing zero: 1001 metres become "1.0" and then "1km", while 1500 give
  // "1.5km".
  if (metres > 1000) return `${Number((metres / 1000).toFixed(1))}km`;
  return metres ? `${metres}m` : '';
}
