import type { FootprintRecord } from '@/api/record/follow/footprint';
import { pointOf } from '@/components/media/stops/mapStops';
import type { MapPoint } from '@/platform/map/types';

/** Visits from one place on one day, one after the other. */
export interface FootprintStop {
  /** That of the newest visit. */
  id: string;
  day: string;
  startTime: string;
  endTime: string;
  at: MapPoint;
  addressName?: string;
  /** The stop before it is of the same day. */
  hiddenTime: boolean;
}

/** The stops of a visitor; visits come and stops go newest first. Those without a position are left out. */
export function footprintStops(footprints: readonly FootprintRecord[]): FootprintStop[] {
  const stops: FootprintStop[] = [];
  for (const { id, createTime = '', latitude, longitude, addressName } of footprints) {
    const at = pointOf(latitude, longitude);
    if (!at) continue;
    const [day = '', time = ''] = createTime.split('T');
    const open = stops.at(-1);
    const sameDay = open?.day === day;
    if (open && sameDay && open.at.latitude === at.latitude && open.at.longitude === at.longitude)
      open.startTime = time;
    else stops.push({ id, day, startTime: time, endTime: time, at, addressName, hiddenTime: sameDay });
  }
  return stops;
}
