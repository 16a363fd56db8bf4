import type { ImageSource } from '@/api/value/toUri';
import type { MapPoint, VisibleMap } from '@/platform/map/types';

/** Where somebody was. */
export interface MapStop {
  id: string;
  /** Missing where the position isn't known or can't be on a map. */
  at?: MapPoint;
  /** The person who was there. */
  person?: string;
  photo?: string | ImageSource;
}

type OnMap<Stop> = Stop & { at: MapPoint };

/** A position as records tell it, if a map can show it. */
export function pointAt(latitude: unknown, longitude: unknown): MapPoint | undefined {
  const at = { latitude: Number(latitude), longitude: Number(longitude) };
  const isOnMap = at.latitude && at.longitude && Math.abs(at.latitude) <= 90 && Math.abs(at.longitude) <= 180;
  return isOnMap ? at : undefined;
}

const placed = <Stop extends MapStop>(stops: readonly Stop[]): OnMap<Stop>[] =>
  stops.filter((stop): stop is OnMap<Stop> => Boolean(stop.at));

/** Each person's way. */
export function waysOf(stops: readonly MapStop[]): Map<string | undefined, MapPoint[]> {
  const ways = new Map<string | undefined, MapPoint[]>();
  for (const { person, at } of placed(stops)) {
    const way = ways.get(person);
    if (way) way.push(at);
    else ways.set(person, [at]);
  }
  return ways;
}

/** More markers than this would keep a phone's map from moving. */
const most = 100;

/**
 * The stops that get a marker: those in view and always the chosen one. Where there are too many, every second, fourth
 * or eighth of each person stands for them, so that most stay when the map moves on.
 */
export function markedStops<Stop extends MapStop>(stops: readonly Stop[], chosen?: string, view?: VisibleMap) {
  const counts = new Map<string | undefined, number>();
  const seen = placed(stops).flatMap((stop) => {
    const place = counts.get(stop.person) ?? 0;
    counts.set(stop.person, place + 1);
    const isChosen = stop.id === chosen;
    return isChosen || !view || isIn(view, stop.at) ? [{ stop, place, isChosen }] : [];
  });
  let marked = seen;
  for (let step = 2; marked.length > most && step < 2 * stops.length; step *= 2)
    marked = marked.filter(({ place, isChosen }) => isChosen || place % step === 0);
  return marked.map(({ stop }) => stop);
}

const isIn = ({ northEast, southWest }: VisibleMap, { latitude, longitude }: MapPoint) =>
  latitude <= northEast.latitude &&
  latitude >= southWest.latitude &&
  longitude <= northEast.longitude &&
  longitude >= southWest.longitude;
