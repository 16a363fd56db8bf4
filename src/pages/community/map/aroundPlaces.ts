/*
 * Turns the text a community's record holds about its surroundings into lists of places, map
 * points and distance labels. `useAroundPlaces` fetches the record, `placesOf` takes one kind out
 * of its JSON, and `placePoint` and `distanceText` then work on single places.
 */
import { pointOf } from '@/api/mapService';
import type { AroundKind, AroundPlace, AroundPlaces, SchoolKind } from '@/api/record/community/aroundPlace';
import { readJson, readList } from '@/api/value/readJson';
import { nearestFirst } from '@/components/record/house/detail/nearestPlace';
import { useRecord } from '@/components/record/useRecord';
import type { MapPoint } from '@/platform/map/types';

/** The map service's codes for the kinds of schools. */
export const schoolTypes: readonly { label: string; key: SchoolKind; code: string }[] = [
  { label: '附近幼儿园', key: 'kindergarten', code: '141204' },
  { label: '附近小学', key: 'primarySchool', code: '141203' },
  { label: '附近初中', key: 'highSchool', code: '141202' },
];

/** Loads the places around a community that its record holds. */
export const useAroundPlaces = (residentialQuarterNo: string) =>
  useRecord({
    fetchName: 'communityDetail',
    params: { residentialQuarterNo, selectColumns: 'residential_quarter_no|around_device_info' },
  });

/** The places of one kind, the nearest first. */
export const placesOf = (aroundDeviceInfo: string | undefined, kind: AroundKind): AroundPlace[] =>
  nearestFirst(readList(readJson<AroundPlaces>(aroundDeviceInfo)[kind]));

export function placePoint({ location }: AroundPlace): MapPoint | undefined {
  if (typeof location === 'string') return pointOf(location);
  const [latitude, longitude] = [Number(location?.lat), Number(location?.lng)];
  // A missing or unreadable number is NaN and so falsy: half a pair gives undefined. A coordinate
  // of exactly 0 counts as missing too.
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/**
 * 90 gives 90m and '800' gives 800m; an unknown distance gives —m.
 */
export const distanceText = ({ distance }: { distance?: number | string }) => `${distance || '—'}m`;
