import type { AroundKind, AroundPlaces } from '@/api/record/community/aroundPlace';
import { readJson } from '@/api/value/readJson';

/** What people ask for first comes first. */
const kinds: AroundKind[] = ['subway', 'bus', 'hospital', 'bank', 'shopping'];

/** How far the nearest station, or else the next useful thing, is: "距离文星广场350米". Empty where nothing is known. */
export function nearestPlace(aroundDeviceInfo?: string): string {
  const around = readJson<AroundPlaces>(aroundDeviceInfo);
  const places = kinds.map((kind) => around[kind] ?? []).find((list) => list.length);
  const distanceOf = ({ distance }: { distance?: number | string }) => Number(distance || Number.POSITIVE_INFINITY);
  const [nearest] = [...(places ?? [])].sort((a, b) => distanceOf(a) - distanceOf(b));
  return nearest ? `距离${nearest.name || '—'}${nearest.distance || '—'}米` : '';
}
