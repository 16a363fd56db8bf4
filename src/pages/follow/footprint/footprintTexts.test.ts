/*
 * Checks the texts of footprints: the labels of identity codes, the name of a place, and the day
 * and time written to timeline rows.
 */
import type { TimelineDay } from '@/api/record/follow/footprint';
import { identityLabels, onTimeline, placeOf } from './footprintTexts';

// Labels keep the order of the codes. "toString" is a property that every plain object inherits,
// so it shows that only listed codes are found.
test.each<[codes: string | undefined, labels: string]>([
  ['4|0', '小程序id、手机号'],
  ['9|toString', ''],
  [undefined, ''],
])('the identities %s read "%s"', (codes, labels) => expect(identityLabels(codes)).toBe(labels));

test('a place needs a name and a point', () => {
  const footprint = { id: '1', addressName: '金鸡湖', latitude: 31.3, longitude: '120.7' };
  expect(placeOf(footprint)).toBe('金鸡湖');
  expect(placeOf({ ...footprint, latitude: null })).toBe('');
  expect(placeOf({ ...footprint, addressName: undefined })).toBe('');
});

test('only the first row of a day is headed by it', () => {
  const rows: (TimelineDay & { createTime: string })[] = [
    { createTime: '2026-03-02T00:10:00' },
    { createTime: '2026-03-01T23:50:00' },
    { createTime: '2026-03-01T08:00:00' },
  ];
  // Goes from the top down, as each row is compared with the day already written to the one above.
  // The first gets rows[-1], which is undefined, so its day is shown.
  rows.forEach((row, i) => {
    onTimeline(row, rows[i - 1]);
  });
  expect(rows).toMatchObject([
    { day: '2026-03-02', time: '00:10:00', hiddenTime: false },
    { day: '2026-03-01', time: '23:50:00', hiddenTime: false },
    { day: '2026-03-01', time: '08:00:00', hiddenTime: true },
  ]);
});
