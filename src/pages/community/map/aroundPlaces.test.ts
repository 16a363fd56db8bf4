/*
 * Pins down how stored text becomes an ordered list of places, and how either form of a location
 * becomes a map point.
 */
import type { AroundPlace } from '@/api/record/community/aroundPlace';
import { placePoint, placesOf } from './aroundPlaces';

test('places come nearest first, those of unknown distance last', () => {
  // Distances come as text or as numbers; compared as text, '800' would come before 90.
  const bus = [{ id: 'a', distance: '800' }, null, { id: 'b' }, { id: 'c', distance: 90 }];
  const text = JSON.stringify({ bus, subway: 'broken' });
  expect(placesOf(text, 'bus').map(({ id }) => id)).toEqual(['c', 'a', 'b']);
  expect(placesOf(text, 'subway')).toEqual([]);
  expect(placesOf('{}', 'bus')).toEqual([]);
  expect(placesOf('{"bus"', 'bus')).toEqual([]);
});

const point = { latitude: 31.3, longitude: 120.7 };
// Text holds the longitude first, while an object names both; half a pair gives no point.
test.each<[AroundPlace['location'], typeof point | undefined]>([
  [{ lat: 31.3, lng: 120.7 }, point],
  ['120.7,31.3', point],
  [{ lat: 31.3 }, undefined],
  ['', undefined],
  [undefined, undefined],
])('the location %j', (location, expected) => expect(placePoint({ location })).toEqual(expected));
