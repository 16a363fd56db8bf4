/*
 * Checks the texts of gapOf at the points where rounding or the unit changes, and with places that
 * can't be read.
 */
import { gapOf } from './punchGap';

/**
 * The longitude is fixed, so the distance between two punches depends on their latitudes alone.
 */
const punch = (time: string, latitude?: number) => ({
  id: time,
  workTime: `2025-03-03 ${time}`,
  address: JSON.stringify({ latitude, longitude: 120 }),
});
/** Converts metres to degrees of latitude. */
const metres = (count: number) => count / 111_319.49;

// The second row is 1:59:30 apart and loses its half minute; 1000 metres keep their unit, and one
// more turns to kilometres.
test.each([
  ['06:50:00', 350, '2小时15分', '350m'],
  ['07:05:30', 1000, '1小时59分', '1000m'],
  ['07:05:00', 1001, '2小时', '1km'],
  ['08:20:00', 1500, '45分', '1.5km'],
  ['09:04:30', 0, '', ''],
])('a punch at 09:05 after one at %s, %i m away', (before, away, time, distance) => {
  expect(gapOf(punch('09:05:00', 31 + metres(away)), punch(before, 31))).toEqual({ time, distance });
});

test('a broken or missing place leaves out only the distance', () => {
  const broken = { ...punch('08:05:00'), address: '{"address":"星湖' };
  expect(gapOf(punch('09:05:00', 31), broken)).toEqual({ time: '1小时', distance: '' });
  expect(gapOf(broken)).toBeUndefined();
});
