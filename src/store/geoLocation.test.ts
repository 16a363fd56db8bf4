/*
 * Runs the position service on a fake clock with mocked permissions and fixes. The first test
 * counts the fixes read while a user is signed in and after signing out; the second checks what a
 * caller hears when not all permissions are granted. Mocks are cleared before each test, but the
 * store keeps its state from one to the next.
 */
import { device } from '@/platform/device';
import { location } from '@/platform/location';
import { checkLocation, requestLocation } from '@/platform/permissions/locationGrants';
import { getPosition, initGeo } from './geoLocation';
import { login, logout } from './section/loginInfo';
import { store } from './store';

// Storing a fix also reports it, so the request is replaced.
jest.mock('@/api/reportPosition', () => ({ reportPosition: jest.fn() }));
jest.mock('@/platform/device', () => ({ device: { system: 'android', openSettings: jest.fn() } }));
jest.mock('@/platform/location', () => ({
  location: {
    init: jest.fn(async () => {}),
    keepAwake: jest.fn(async () => {}),
    rest: jest.fn(async () => {}),
    current: jest.fn(),
  },
}));
jest.mock('@/platform/permissions/locationGrants', () => ({ checkLocation: jest.fn(), requestLocation: jest.fn() }));

const fix = { longitude: 120.6, latitude: 31.3, city: '苏州市' };
const fixes = jest.mocked(location.current);
const fiveMinutes = 300_000;

const nothing = { all: false, any: false, foreground: false, background: false };
const inUseOnly = { ...nothing, any: true, foreground: true };
const everything = { all: true, any: true, foreground: true, background: true };

function grant(grants: typeof nothing) {
  jest.mocked(checkLocation).mockResolvedValue(grants);
  jest.mocked(requestLocation).mockResolvedValue(grants);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  fixes.mockResolvedValue(fix);
});

const user = { employeeId: 'EP1', name: '王芳', departmentId: 'DP1', companyId: 'AC1' };

test('one reporter runs, however often it is started or a prompt asks in between, until the user signs out', async () => {
  grant(everything);
  // Nobody is signed in yet, so this call starts no reporter and leaves `keepAwake` alone.
  await initGeo();
  expect(location.keepAwake).not.toHaveBeenCalled();
  store.dispatch(login({ token: 'T0P', userInfo: user }));
  // Each call without arguments stops the earlier reporter before it starts its own; the one with
  // a callback leaves the running reporter as it is.
  await initGeo();
  await initGeo();
  await initGeo(() => {});
  await jest.advanceTimersByTimeAsync(1000);
  expect(store.getState().positionInfo).toEqual(fix);
  // Drops the reads that `initGeo` made at once. In the ten minutes that follow one reporter reads
  // twice; two left running would read four times.
  fixes.mockClear();
  await jest.advanceTimersByTimeAsync(2 * fiveMinutes);
  expect(fixes).toHaveBeenCalledTimes(2);

  store.dispatch(logout());
  await jest.advanceTimersByTimeAsync(2 * fiveMinutes);
  expect(fixes).toHaveBeenCalledTimes(2);
  expect(location.rest).toHaveBeenCalledTimes(1);
});

test.each([
  ['nothing granted', nothing, ['denied'], 1],
  ['only while in use', inUseOnly, [], 0],
])('%s: the prompt hears it and no fix is taken', async (_, grants, heard, settingsOpened) => {
  grant(grants);
  const callback = jest.fn();
  await initGeo(callback, true);
  expect(await getPosition({ ask: true })).toBeUndefined();
  // An empty list means one call without an argument: permission while in use is enough for the
  // prompt, though `getPosition` needs `all`.
  expect(callback.mock.calls).toEqual([heard]);
  expect(device.openSettings).toHaveBeenCalledTimes(settingsOpened);
  expect(fixes).not.toHaveBeenCalled();
});
