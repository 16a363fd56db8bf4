import axios from 'axios';
import type { MapPoint } from '@/platform/map/types';
import { setting } from '@/platform/settings';

/** A place that a search found; what the service leaves out is empty. */
export interface MapPlace {
  id: string;
  name: string;
  cityname: string;
  adname: string;
  address: string;
  location?: MapPoint;
}

/** A place near a point. */
export interface NearbyPlace {
  id: string;
  name: string;
  /** With city and district. */
  address: string;
  /** Metres. */
  distance: number;
  /** Longitude, comma, latitude; `pointOf` reads it. */
  location: string;
  /** The address of its picture, if it has one. */
  photo: string;
}

export interface PointAddress {
  address: string;
  district: string;
  city: string;
}

type Query = Record<string, string | number>;
/** The service writes an empty list for a text that it doesn't have. */
type MaybeText = string | [];

/** Rounded to 8 decimals, which is finer than any address and removes floating-point errors. */
export const rounded = (degrees: number) => Number(degrees.toFixed(8));

const text = (value?: MaybeText) => (typeof value === 'string' ? value : '');
const pairOf = ({ longitude, latitude }: MapPoint) => `${longitude},${latitude}`;
export function pointOf(pair?: MaybeText): MapPoint | undefined {
  const [longitude, latitude] = text(pair).split(',').map(Number);
  return longitude && latitude ? { longitude, latitude } : undefined;
}

const addressOf = (path: string, query: Query) =>
  `${setting('MAP_SERVICE_URL')}${path}?${Object.entries(query)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&')}`;

/** Undefined after a failure. */
const ask = <Answer>(path: string, query: Query, timeout = 30_000): Promise<Answer | undefined> =>
  axios.get<Answer>(addressOf(path, query), { timeout }).then(
    ({ data }) => data,
    () => undefined,
  );

const key = () => setting('MAP_SERVICE_KEY');

export async function searchPlaces(keywords: string, city: string): Promise<MapPlace[] | undefined> {
  const query = { keywords, city, offset: 6, page: 1, key: key(), extensions: 'all' };
  type Poi = Record<keyof MapPlace, MaybeText | undefined>;
  const answer = await ask<{ pois?: Poi[] }>('/v3/place/text', query);
  return (
    answer &&
    (answer.pois ?? []).map((poi) => ({
      id: text(poi.id),
      name: text(poi.name),
      cityname: text(poi.cityname),
      adname: text(poi.adname),
      address: text(poi.address),
      location: pointOf(poi.location),
    }))
  );
}

const walkable = 3000;

/** One page of the places around a point. `types` is the service's code for a kind; `total` counts all pages. */
export async function searchAround(
  point: MapPoint,
  types: string,
  page: number,
): Promise<{ places: NearbyPlace[]; total: number } | undefined> {
  type Poi = Record<Exclude<keyof NearbyPlace, 'photo'> | 'cityname' | 'adname', MaybeText | undefined> & {
    photos?: { url?: MaybeText }[];
  };
  const query = { location: pairOf(point), types, page, radius: walkable, key: key() };
  const answer = await ask<{ count?: string; pois?: Poi[] }>('/v3/place/around', query);
  if (!answer) return;
  const places = (answer.pois ?? []).map((poi) => ({
    id: text(poi.id),
    name: text(poi.name),
    address: [poi.cityname, poi.adname, poi.address].map(text).join(''),
    distance: Number(text(poi.distance)),
    location: text(poi.location),
    photo: text(poi.photos?.[0]?.url),
  }));
  return { places, total: Number(answer.count) || 0 };
}

/** Where an address or a city lies. */
export async function findPoint(address: string): Promise<MapPoint | undefined> {
  const answer = await ask<{ geocodes?: { location?: string }[] }>('/v3/geocode/geo', { address, key: key() });
  return pointOf(answer?.geocodes?.[0]?.location);
}

/** Gives up after 5 seconds, since users can't save a point as long as its address may still come. */
export async function findAddress(point: MapPoint): Promise<PointAddress | undefined> {
  const query = { location: pairOf(point), key: key(), radius: 1000, extensions: 'all' };
  type Found = { formatted_address?: MaybeText; addressComponent?: { district?: MaybeText; city?: MaybeText } };
  const answer = await ask<{ regeocode?: Found }>('/v3/geocode/regeo', query, 5000);
  const { formatted_address, addressComponent } = answer?.regeocode ?? {};
  const address = text(formatted_address);
  if (!address) return;
  return { address, district: text(addressComponent?.district), city: text(addressComponent?.city) };
}

interface Picture extends MapPoint {
  zoom: number;
  width: number;
  height: number;
  hiddenMarker?: boolean;
}

/** The address of a picture of the map around a point. */
export function mapPicture({ longitude, latitude, zoom, width, height, hiddenMarker }: Picture): string {
  // With a marker the point lies a little below the middle, so that both are seen.
  const location = pairOf({ longitude, latitude: hiddenMarker ? latitude : rounded(latitude + 0.0003) });
  const marker = `-1,${setting('MAP_MARKER_URL')},0:${longitude},${latitude}`;
  const query = { location, zoom, size: `${width}*${height}`, scale: 2, key: key() };
  return addressOf('/v3/staticmap', hiddenMarker ? query : { ...query, markers: marker });
}
