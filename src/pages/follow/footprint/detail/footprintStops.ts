import type { FootprintRecord } from '@/api/record/follow/footprint';
import { pointAt } from '@/components/media/stops/mapStops';
import type { MapPoint } from '@/platform/map/types';

/** Consecutive visits from the same place on the same day. */
export interface FootprintStop {
  /** The id of its newest visit. */
  id: string;
  day: string;
  startTime: string;
  endTime: string;
  at: MapPoint;
  addressName?: string;
  /** Hides the day, which the stop above shows already. */
  hiddenTime: boolean;
}

/** Joins visits to stops. Both are ordered newest first; visits without a position are left out. */
export function footprintStops(footprints: readonly FootprintRecord[]): FootprintStop[] {
  const stops: FootprintStop[] = [];
  for (const { id, createTime = '', latitude, longitude, addressName } of footprints) {
    const at = pointAt(latitude, longitude);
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
