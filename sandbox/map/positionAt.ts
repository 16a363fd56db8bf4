/*
 * Sorts the known places by their distance from the point and builds the address from the nearest,
 * however far away it is.
 */
import { getDistance } from '@/api/value/getDistance';
import { places } from './places';

/** The address of a point: that of the nearest place known. */
export function positionAt(longitude: number, latitude: number) {
  const distance = (place: (typeof places)[number]) =>
    getDistance(latitude, longitude, place.latitude, place.longitude);
  const [nearest] = places.toSorted((a, b) => distance(a) - distance(b));
  if (!nearest) throw new Error('no places');
  // Splits before the first digit: 星湖街328号 gives 星湖街 and 328号. An address that starts with a digit
  // leaves both empty.
  const [, street = '', streetNumber = ''] = nearest.address.match(/^(\D+)(.*)$/) ?? [];
  const where = distance(nearest) < 60 ? nearest.name : `${nearest.name}附近`;
  return {
    latitude,
    longitude,
    province: '江苏省',
    city: '苏州市',
    district: nearest.district,
    street,
    streetNumber,
    poiName: nearest.name,
    description: `在${where}`,
    address: `江苏省苏州市${nearest.district}${nearest.address}${where}`,
  };
}
