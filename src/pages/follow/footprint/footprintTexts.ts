import dayjs from 'dayjs';
import type { FootprintRecord, TimelineDay } from '@/api/record/follow/footprint';

const identities = new Map([
  ['0', '手机号'],
  ['1', '临时编码'],
  ['2', '设备编码'],
  ['3', '手机号编码'],
  ['4', '小程序id'],
]);

/** What identifies a visitor, by the codes of `existId`; unknown codes are left out. */
export const identityLabels = (existId = ''): string =>
  existId
    .split('|')
    .flatMap((code) => identities.get(code) ?? [])
    .join('、');

/** The name of the place on the map, when there is such a place. */
export const placeOf = ({ addressName, latitude, longitude }: FootprintRecord): string =>
  (latitude && longitude && addressName) || '';

/** Puts a row into the timeline behind the one before it. */
export function onTimeline(row: TimelineDay & { createTime?: string }, before?: TimelineDay) {
  if (!row.createTime) return;
  const [day, time] = dayjs(row.createTime).format('YYYY-MM-DD HH:mm:ss').split(' ');
  Object.assign(row, { day, time, hiddenTime: before?.day === day });
}
