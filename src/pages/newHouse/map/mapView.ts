import type { Amount } from '@/api/record/amount';
import {
  type MapAnswer,
  type MapHouse,
  type MapLevel,
  type MapRegion,
  type MapView,
  mapLevels,
} from '@/api/record/house/mapSearch';
import type { Names } from '@/api/record/names';
import type { VisibleMap } from '@/platform/map/types';

/** A region with its number of houses, or a single house, on the map. */
export type MapBubble = { id: string; name: string; longitude: number; latitude: number } & (
  | { levelType: typeof mapLevels.area | typeof mapLevels.circle; count: number }
  | { levelType: typeof mapLevels.house; price?: Amount }
);

/** A view that is narrower than this, in degrees, is widened: the search would miss the house in its middle. */
const narrow = 0.0009;
const widening = 0.01;

/** From these zooms on the map shows business circles, and then single houses. */
export const circlesFrom = 12;
export const housesFrom = 15;

function levelAt(zoom: number): MapLevel {
  if (zoom >= housesFrom) return mapLevels.house;
  return zoom >= circlesFrom ? mapLevels.circle : mapLevels.area;
}

/** What the search is asked for when the map has come to rest. */
export function mapViewOf({ zoom, northEast, southWest }: VisibleMap): MapView {
  const more = northEast.longitude - southWest.longitude < narrow ? widening : 0;
  return {
    levelType: levelAt(zoom),
    leftX: southWest.longitude - more,
    leftY: northEast.latitude,
    rightX: northEast.longitude + more,
    rightY: southWest.latitude,
  };
}

/** A new house is identified by its own number, even if the answer also holds that of its community. */
const numberOf = ({ newHouseNo, residentialQuarterNo }: MapHouse, type: 'loupan' | 'community') =>
  (type === 'loupan' ? newHouseNo || residentialQuarterNo : residentialQuarterNo || newHouseNo) ?? '';

/** The bubbles to draw for an answer, without those that have no coordinates. */
export function bubblesOf(
  { data }: MapAnswer,
  names: Names,
  levelType: MapLevel,
  type: 'loupan' | 'community',
): MapBubble[] {
  const bubbles = (data ?? []).map((one): MapBubble => {
    if (levelType === mapLevels.house) {
      const house = one as MapHouse;
      const { lon, lat } = house.location ?? {};
      return {
        levelType,
        id: numberOf(house, type),
        name: house.residentialQuartersName ?? '',
        price: house.averagePrice,
        longitude: Number(lon),
        latitude: Number(lat),
      };
    }
    const { code, count } = one as MapRegion;
    const { name = '未知', xAxis, yAxis } = names[code] ?? {};
    return { levelType, id: code, name, count, longitude: Number(xAxis), latitude: Number(yAxis) };
  });
  return bubbles.filter(({ longitude, latitude }) => longitude && latitude);
}
