/*
 * Checks how visits are joined to stops, by comparing each stop as a short line of text. The
 * visits of each case are given newest first, the order that the joining relies on.
 */
import type { FootprintRecord } from '@/api/record/follow/footprint';
import { footprintStops } from './footprintStops';

const home = { latitude: 31.3, longitude: 120.6 };
/**
 * Text here and numbers in `home`, so the cases cover both forms of a coordinate.
 */
const work = { latitude: '31.32', longitude: '120.71' };
const visit = (createTime: string, at: Partial<FootprintRecord> = home): FootprintRecord => ({
  id: createTime,
  createTime,
  ...at,
});

/**
 * A hidden day becomes an empty string, and trim takes away the space it leaves in front:
 * "11:00:00 11:00:00" instead of " 11:00:00 11:00:00".
 */
const spans = (visits: FootprintRecord[]) =>
  footprintStops(visits).map(({ day, startTime, endTime, hiddenTime }) =>
    [hiddenTime ? '' : day, startTime, endTime].join(' ').trim(),
  );

// In the case of unusable positions, a latitude of 120 is out of range, as latitudes end at 90.
// The skipped visits don't part the two around them, which still join to one stop.
test.each<[name: string, visits: FootprintRecord[], stops: string[]]>([
  [
    'one after the other at one place',
    [visit('2026-03-02T10:00:00'), visit('2026-03-02T09:30:00'), visit('2026-03-02T09:00:00')],
    ['2026-03-02 09:00:00 10:00:00'],
  ],
  [
    'the same place on two days',
    [visit('2026-03-02T00:10:00'), visit('2026-03-01T23:50:00')],
    ['2026-03-02 00:10:00 00:10:00', '2026-03-01 23:50:00 23:50:00'],
  ],
  [
    'back at a place after another one',
    [visit('2026-03-02T12:00:00'), visit('2026-03-02T11:00:00', work), visit('2026-03-02T10:00:00')],
    ['2026-03-02 12:00:00 12:00:00', '11:00:00 11:00:00', '10:00:00 10:00:00'],
  ],
  [
    'visits without a usable position between',
    [
      visit('2026-03-02T12:00:00'),
      visit('2026-03-02T11:00:00', { latitude: null, longitude: null }),
      visit('2026-03-02T10:30:00', { latitude: 'x', longitude: '120' }),
      visit('2026-03-02T10:20:00', { latitude: 120, longitude: 31 }),
      visit('2026-03-02T10:00:00'),
    ],
    ['2026-03-02 10:00:00 12:00:00'],
  ],
  ['nothing', [], []],
])('%s', (_name, visits, stops) => expect(spans(visits)).toEqual(stops));
