/*
 * Checks which positions count, how stops are split into ways and how markers are thinned out,
 * using one long made-up walk of two people.
 */
import { markedStops, pointAt, waysOf } from './mapStops';

/**
 * Even numbers belong to EP2 and odd ones to EP1. Stop 5 has no position, which leaves EP1 with
 * 999 points.
 */
const stops = Array.from({ length: 2000 }, (_, i) => ({
  id: String(i),
  at: i === 5 ? undefined : { latitude: 31 + i / 10_000, longitude: 120 },
  person: i % 2 ? 'EP1' : 'EP2',
}));
const around = (latitude: number, reach: number) => ({
  target: { latitude, longitude: 120 },
  zoom: 15,
  northEast: { latitude: latitude + reach, longitude: 121 },
  southWest: { latitude: latitude - reach, longitude: 119 },
});

// A zero counts as unknown, and 120.6 fails as a latitude because it is over 90, as happens when
// the two are swapped.
test('positions that no map can show are none', () => {
  expect(pointAt('31.3', '120.6')).toEqual({ latitude: 31.3, longitude: 120.6 });
  for (const [latitude, longitude] of [
    [0, 0],
    [undefined, 120],
    ['x', 120],
    [120.6, 31],
    [31, 200],
  ])
    expect(pointAt(latitude, longitude)).toBeUndefined();
});

test('everybody has a way of their own through all points', () => {
  expect([...waysOf(stops)].map(([person, way]) => [person, way.length])).toEqual([
    ['EP2', 1000],
    ['EP1', 999],
  ]);
});

test('about a hundred markers stand for all that is in view, and one for the chosen stop wherever it is', () => {
  // All 1999 placed stops are in view. Keeping every 16th leaves 63 for each person, still too
  // many; every 32nd leaves 32 each, and the chosen stop makes 65.
  const whole = markedStops(stops, '1999', around(31.1, 1));
  expect(whole.length).toBeGreaterThan(50);
  expect(whole.length).toBeLessThanOrEqual(100);
  expect(whole.filter(({ person }) => person === 'EP2').length).toBeCloseTo(whole.length / 2, -1);
  expect(whole.at(-1)?.id).toBe('1999');
  // Stop 0 is out of view and comes first only because it is chosen. The others are few enough
  // that none is skipped.
  const near = markedStops(stops, '0', around(31.1, 0.002));
  expect(near.map(({ id }) => Number(id)).slice(1)).toEqual(Array.from({ length: near.length - 1 }, (_, i) => i + 981));
  expect(markedStops(stops, '7', undefined).map(({ id }) => id)).toContain('7');
});
