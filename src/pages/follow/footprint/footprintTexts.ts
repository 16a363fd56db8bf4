import dayjs from 'dayjs';
import type { FootprintRecord, TimelineDay } from '@/api/record/follow/footprint';

const identities = new Map([
  ['0', '手机号'],
  ['1', '临时编码'],
  ['2', '设备编码'],
  ['3', '手机号编码'],
  ['4', '小程序id'],
]);

/** Names the kinds of ids by which a visitor is known; `existId` holds their codes joined by "|". */
export const identityLabels = (existId = ''): string =>
  existId
    .split('|')
    .flatMap((code) => identities.get(code) ?? [])
    .join('、');

/** The name of the place, if the visit has a position on the map. */
export const placeOf = ({ addressName, latitude, longitude }: FootprintRecord): string =>
  (latitude && longitude && addressName) || '';

/** Adds day and time to a row; the day is hidden if the row above shows it already. */
export function onTimeline(row: TimelineDay & { createTime?: string }, before?: TimelineDay) {
  if (!row.createTime) return;
  const [day, time] = dayjs(row.createTime).format('YYYY-MM-DD HH:mm:ss').split(' ');
  Object.assign(row, { day, time, hiddenTime: before?.day === day });
}
