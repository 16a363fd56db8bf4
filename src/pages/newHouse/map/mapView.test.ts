/*
 * Checks how a resting map becomes a search view, and how an answer becomes bubbles. The views
 * differ only in zoom and width, so the level and the widening are tested apart.
 */
import { bubblesOf, mapViewOf } from './mapView';

const view = (zoom: number, width: number) =>
  mapViewOf({
    zoom,
    target: { longitude: 120, latitude: 31 },
    northEast: { longitude: 120 + width, latitude: 32 },
    southWest: { longitude: 120, latitude: 30 },
  });

test.each([
  [11.99, 0],
  [12, 1],
  [14.9, 1],
  [15, 2],
])('at zoom %s the level is %s', (zoom, levelType) =>
  expect(view(zoom, 1)).toEqual({ levelType, leftX: 120, leftY: 32, rightX: 121, rightY: 30 }),
);

test('a very narrow view is widened', () => {
  // 0.0005 degrees is below the limit of 0.0009, so both sides move out by 0.01: 120 becomes
  // 119.99, and 120.0005 becomes 120.0105.
  const { leftX, rightX } = view(19, 0.0005);
  expect([leftX, rightX]).toEqual([119.99, expect.closeTo(120.0105)]);
});

test('regions lie where the dictionary says, and houses go by the number of their kind', () => {
  const names = { 1: { name: '湖东', xAxis: '120.7', yAxis: 31.3 }, 2: { name: '无' } };
  // Code 2 has a name but no coordinates and code 3 has no entry, so both are dropped.
  const regions = [1, 2, 3].map((code) => ({ code: String(code), count: code }));
  expect(bubblesOf({ data: regions }, names, 1, 'loupan')).toEqual([
    { levelType: 1, id: '1', name: '湖东', count: 1, longitude: 120.7, latitude: 31.3 },
  ]);

  const location = { lon: 120.7, lat: '31.3' };
  const houses = [{ newHouseNo: 'BNH1', residentialQuarterNo: 'RD1', location }, { newHouseNo: 'BNH2' }];
  expect(bubblesOf({ data: houses }, {}, 2, 'loupan').map(({ id }) => id)).toEqual(['BNH1']);
  expect(bubblesOf({ data: houses }, {}, 2, 'community').map(({ id }) => id)).toEqual(['RD1']);
  expect(bubblesOf({}, {}, 2, 'loupan')).toEqual([]);
});
