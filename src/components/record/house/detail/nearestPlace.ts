import type { AroundKind, AroundPlace, AroundPlaces } from '@/api/record/community/aroundPlace';
import { readJson } from '@/api/value/readJson';

/** What people ask for first comes first. */
const kinds: AroundKind[] = ['subway', 'bus', 'hospital', 'bank', 'shopping'];

const distanceOf = ({ distance }: AroundPlace) => Number(distance || Number.POSITIVE_INFINITY);

export const nearestFirst = (places: readonly AroundPlace[] = []) =>
  [...places].sort((a, b) => distanceOf(a) - distanceOf(b));

/** How far the nearest station, or else the next useful thing, is: "距离文星广场350米". Empty where nothing is known. */
export function nearestPlace(aroundDeviceInfo?: string): string {
  const around = readJson<AroundPlaces>(aroundDeviceInfo);
  const [nearest] = nearestFirst(kinds.map((kind) => around[kind] ?? []).find((list) => list.length));
  return nearest ? `距离${nearest.name || '—'}${nearest.distance || '—'}米` : '';
}
