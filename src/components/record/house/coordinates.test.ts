/*
 * Checks that a position converted to Baidu's system and back drifts by less than 0.000005
 * degrees, and that typed text gives a place only when both numbers are usable.
 */
import { baiduText, gaodeText, readBaidu, readGaode } from './coordinates';

test('a position goes to the other system and back', () => {
  // As Baidu's own conversion tells it.
  expect(baiduText({ longitude: 116.404, latitude: 39.915 })).toMatch(/^116\.41036949\d*:39\.92133699\d*$/);
  const back = readBaidu(baiduText({ longitude: '120.62', latitude: 31.32 }));
  expect(back?.longitude).toBeCloseTo(120.62, 5);
  expect(back?.latitude).toBeCloseTo(31.32, 5);
});

// The typed text is read and written again, so padding zeros vanish; swapped numbers fail because
// 120.62 exceeds the latitude limit of 90.
test.each([
  ['120.62:31.32', '120.62:31.32'],
  ['120.62000000：31.3200', '120.62:31.32'],
  ['120.62', ''],
  ['120.62:', ''],
  [':31.32', ''],
  ['120.62: ', ''],
  ['0:0', ''],
  ['31.32:120.62', ''],
  ['一百二十:三十一', ''],
  ['1:2:3', ''],
  [undefined, ''],
])('%s names the place %s', (typed, place) => expect(gaodeText(readGaode(typed))).toBe(place));
