/*
 * Checks how the places and the city are read from texts with unknown parts, a single place or
 * none.
 */
import { ipCity, ipPlaces } from './ipPlaces';

test.each<[text: string | undefined, places: string, city: string | undefined]>([
  ['中国|0|江苏省|苏州市|移动', '中国-江苏省-苏州市-移动', '苏州市'],
  ['0|上海', '上海', '上海'],
  ['0|0|', '', undefined],
  [undefined, '', undefined],
])('the IP location %s reads "%s"', (text, places, city) => {
  expect(ipPlaces(text).join('-')).toBe(places);
  expect(ipCity(text)).toBe(city);
});
