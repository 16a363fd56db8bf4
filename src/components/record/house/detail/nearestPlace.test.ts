/*
 * Checks which place nearestPlace names and when it stays silent.
 */
import { nearestPlace } from './nearestPlace';

/**
 * The nearer one comes second and has its distance as text, so both sorting and conversion count.
 */
const bus = [
  { name: '东兴路口', distance: 480 },
  { name: '文星广场', distance: '120' },
];

test.each([
  ['the nearest of the first kind that has any', { subway: [], bus, hospital: [{ name: '儿童医院', distance: 9 }] }],
  ['a place whose distance is known', { bus: [{ name: '旧站' }, ...bus] }],
])('%s', (_, around) => expect(nearestPlace(JSON.stringify(around))).toBe('距离文星广场120米'));

// The last case holds a place, but repast is not among the kinds looked through.
test.each([undefined, '{}', '{"subway":[]}', '{"bus":', '{"repast":[{"name":"面馆","distance":3}]}'])(
  'nothing is said of %s',
  (around) => expect(nearestPlace(around)).toBe(''),
);
