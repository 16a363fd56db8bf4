/*
 * Checks which point and address the hook holds while lookups answer late, out of order or not at
 * all, and while the map reports its movements. Both lookups of the map service are mocked. `open`
 * renders the hook and lets a city that is found at once settle; `rest` then plays a finished
 * movement of the map, and `answer` resolves one address lookup by its number.
 */
import { act, renderHook } from '@testing-library/react-native';
import { findAddress, findPoint, type PointAddress } from '@/api/mapService';
import type { MapPoint } from '@/platform/map/types';
import { type PinStart, usePinnedPoint } from './usePinnedPoint';

jest.mock('@/api/mapService', () => ({
  ...jest.requireActual('@/api/mapService'),
  findAddress: jest.fn(),
  findPoint: jest.fn(),
}));

const suzhou = { latitude: 31.3, longitude: 120.6 };
/**
 * The resolvers of the address lookups in the order they were asked for, so `answers[0]` belongs
 * to the first lookup of a test.
 */
const answers: ((found?: PointAddress) => void)[] = [];
const found = (street: string) => ({ address: `苏州市姑苏区${street}`, district: '姑苏区', city: '苏州市' });

beforeEach(() => {
  jest.useFakeTimers();
  answers.length = 0;
  // Some tests give `findPoint` another result; the reset keeps that from reaching the next test.
  jest.mocked(findPoint).mockReset().mockResolvedValue(suzhou);
  jest.mocked(findAddress).mockImplementation(() => new Promise((resolve) => void answers.push(resolve)));
});
afterEach(() => jest.useRealTimers());

async function open(start: Partial<PinStart> = {}) {
  const { result } = renderHook(() => usePinnedPoint({ initCity: '苏州', ...start }));
  // Lets the promise of the city lookup settle before the test goes on.
  await act(async () => {});
  const rest = (target: MapPoint) =>
    act(async () => {
      result.current.onMove(target);
      result.current.onRest({ target, zoom: 16, northEast: target, southWest: target });
      // Time has to pass under fake timers before the tests expect a lookup to have gone out.
      jest.advanceTimersByTime(500);
    });
  // Called without an address, it plays a lookup that found nothing.
  const answer = (at: number, address?: PointAddress) => act(async () => answers[at]?.(address));
  return { result, rest, answer };
}

test('the address is that of the point now under the pin', async () => {
  const { result, rest, answer } = await open({ cutAddress: true });
  expect(result.current).toMatchObject({ pinned: { point: suzhou }, isKnown: false });
  await rest(suzhou);
  const moved = { latitude: 31.31, longitude: 120.61 };
  await rest(moved);
  // The second lookup answers first. The late answer for the point left behind must not replace
  // it. With `cutAddress`, "苏州市姑苏区平江路1号" comes out as "平江路1号".
  await answer(1, found('平江路1号'));
  await answer(0, found('干将路2号'));
  expect(result.current).toMatchObject({ pinned: { point: moved, address: '平江路1号' }, isKnown: true });

  const unknown = { latitude: 31.32, longitude: 120.62 };
  await rest(unknown);
  expect(result.current.isKnown).toBe(false);
  // A failed lookup still ends the wait, with an empty address, so the point can be confirmed.
  await answer(2);
  expect(result.current).toMatchObject({ pinned: { point: unknown, address: '' }, isKnown: true });
});

test('a stored address stays until the map is moved', async () => {
  const initValue = { ...suzhou, address: '东门，二楼' };
  const { result, rest } = await open({ initValue });
  // 0.000004 degrees of latitude is less than half a metre: this doesn't count as moving the map,
  // and no address is looked up. The 0.1 degrees further down do count.
  await rest({ latitude: suzhou.latitude + 0.000004, longitude: suzhou.longitude });
  expect(result.current).toMatchObject({ pinned: { address: '东门，二楼' }, isKnown: true });
  expect(answers).toHaveLength(0);
  await rest({ latitude: 31.4, longitude: 120.6 });
  expect(answers).toHaveLength(1);
});

test('what a map reports on its way to a place is nobody’s choice, and the place can be confirmed meanwhile', async () => {
  const { result, rest, answer } = await open({ initValue: { ...suzhou, address: '东门，二楼' } });
  const beijing = { latitude: 39.9, longitude: 116.4 };
  const wuxi = { latitude: 31.5, longitude: 120.3 };
  const report = (centre: MapPoint) => act(() => void result.current.onMove(centre));
  const expectKnown = (point: MapPoint) => expect(result.current).toMatchObject({ pinned: { point }, isKnown: true });
  // The map hasn't reached its starting point yet, so resting elsewhere changes nothing. It asks
  // for no address either: the first lookup answered below is the one for `wuxi`.
  await rest(beijing);
  for (const centre of [beijing, suzhou]) {
    report(centre);
    expectKnown(suzhou);
  }
  await act(async () => void result.current.pin(wuxi));
  await answer(0, found('太湖大道1号'));
  for (const centre of [suzhou, wuxi]) {
    report(centre);
    expectKnown(wuxi);
  }
  // The map arrived at `wuxi` in the loop above, so leaving it now is the user's movement and the
  // address is open again.
  report(suzhou);
  expect(result.current.isKnown).toBe(false);
});

test('a place chosen before the city is found stays', async () => {
  const cities: ((at?: MapPoint) => void)[] = [];
  // The city's point stays on its way until the test resolves it, which happens after a place has
  // been pinned.
  jest.mocked(findPoint).mockReturnValue(new Promise((resolve) => void cities.push(resolve)));
  const { result, answer } = await open();
  const place = { latitude: 31.32, longitude: 120.62 };
  await act(async () => void result.current.pin(place));
  await act(async () => cities[0]?.(suzhou));
  await answer(0, found('东北街178号'));
  // The late city doesn't move the pin, and without `cutAddress` the address stays whole.
  expect(result.current.pinned).toEqual({ point: place, address: '苏州市姑苏区东北街178号' });
});

test('without any answer the map still opens', async () => {
  jest.mocked(findPoint).mockResolvedValue(undefined);
  const { result } = await open();
  // `AddressSearch` draws its map only once there is a pinned point, so a fixed one has to stand
  // in when the city isn't found.
  expect(result.current.pinned?.point).toEqual({ latitude: 31.298886, longitude: 120.585315 });
});
