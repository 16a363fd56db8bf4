/*
 * Checks what outlives a restart of the app: a store is changed, time for saving passes, and the
 * modules are loaded anew over the same two in-memory stores. The cases cover secrets kept out of
 * plain storage, what signing out deletes, damaged records, reads that fail for a while, failing
 * writes and saving in the background. The stores keep their content from test to test, so a test
 * that needs the token to be missing removes it first.
 */
import type { AppState } from 'react-native';
import { secrets, storage } from '@/platform/storage';
import type { CommonInfo } from './section/commonInfo';
import type { SavedFilter } from './section/filterInfo';

/**
 * Keys whose reading throws, in either store. Jest lifts `jest.mock` above the declarations and
 * accepts this variable in the factory because its name begins with `mock`.
 */
const mockFailing = new Set<string>();
jest.mock('@/platform/storage', () => {
  const kept = () => {
    const values = new Map<string, string>();
    return {
      values,
      async get(key: string) {
        if (mockFailing.has(key)) throw new Error('not open');
        return values.get(key) ?? null;
      },
      set: jest.fn(async (key: string, value: string) => void values.set(key, value)),
      /** Takes longer than writing. */
      async remove(key: string) {
        // The deletion comes one step after the call, while `set` stores at once: a `set` that
        // doesn't wait for an earlier `remove` of its key would lose its value.
        await null;
        values.delete(key);
      },
    };
  };
  return { storage: kept(), secrets: kept() };
});

beforeEach(() => void jest.useFakeTimers());

/** The app as a new process finds it; `opens` tells after how many milliseconds all stores can be read. */
async function start(opens = 0) {
  // Freshly loaded modules act as the new process. Without the `doMock` below, the factory would
  // run again and hand them empty stores.
  jest.resetModules();
  jest.doMock('../platform/storage', () => ({ storage, secrets }));
  const { persistor } = require('./persistor') as typeof import('./persistor');
  // Reads fail for `opens` milliseconds and then work; the further second leaves time for another
  // attempt.
  if (opens) {
    await jest.advanceTimersByTimeAsync(opens);
    mockFailing.clear();
    await jest.advanceTimersByTimeAsync(1000);
  }
  await persistor.ready;
  return {
    ...(require('./store') as typeof import('./store')),
    ...(require('./section/authInfo') as typeof import('./section/authInfo')),
    ...(require('./section/commonInfo') as typeof import('./section/commonInfo')),
    ...(require('./section/filterInfo') as typeof import('./section/filterInfo')),
    ...(require('./section/loginInfo') as typeof import('./section/loginInfo')),
  };
}

/**
 * Lets a postponed save run on the fake clock, so it has to be longer than that delay.
 */
const saved = () => jest.advanceTimersByTimeAsync(600);
/**
 * Reads plain storage only: what lies in `secrets` doesn't show here.
 */
const onDisk = () => JSON.stringify([...(storage as unknown as { values: Map<string, string> }).values]);

const user = {
  token: 'T0P',
  userInfo: { employeeId: 'EP1', name: '王芳', departmentId: 'DP1', companyId: 'AC1', identityCard: '32050819' },
  deptTree: [{ departmentId: 'DP1', name: '总部', children: [{ departmentId: 'DP2', name: '门店', children: [] }] }],
  deptMap: { DP1: ['DP1', 'DP2'], DP2: ['DP2'] },
};
const seat = { serverIp: 'x', sipName: 'x', sipPwd: 'S3CRET', agentName: 'x', agentPwd: 'x' };

test('the state survives a restart, its secrets in the key store only', async () => {
  const app = await start();
  app.store.dispatch(app.login(user));
  app.store.dispatch(app.setAuth({ MU1: { PA1: '{}' } }));
  const registerInfo = { res: { ...user, token: 'N3W' }, trans: {} };
  const shared: CommonInfo = { isAgree: true, showReminder: true, AISeatInfo: seat, registerInfo };
  app.store.dispatch(app.updateInfo(shared));
  await saved();
  for (const secret of ['T0P', 'S3CRET', 'N3W', '32050819']) expect(onDisk()).not.toContain(secret);

  const restarted = await start();
  const { loginInfo, authInfo, commonInfo } = restarted.store.getState();
  expect(loginInfo).toEqual(user);
  expect(authInfo).toEqual({ MU1: { PA1: '{}' } });
  // `showReminder` and `registerInfo` don't come back, while the seat does with its password,
  // which plain storage didn't hold.
  expect(commonInfo).toEqual({ isAgree: true, AISeatInfo: seat });

  restarted.store.dispatch(restarted.updateInfo({ isAgree: false }));
  await saved();
  // From here only the writes of the next change count: the rows for rights and departments, which
  // it doesn't touch, must not be written again.
  jest.mocked(storage.set).mockClear();
  restarted.store.dispatch(restarted.updateInfo({ isAgree: true }));
  await saved();
  expect(jest.mocked(storage.set).mock.calls.map(([key]) => key)).toEqual(['tesmora']);
});

test('with the user go the customers searched for, the numbers and the secrets; consent and filters stay', async () => {
  const app = await start();
  app.store.dispatch(app.login(user));
  app.store.dispatch(
    app.updateInfo({ isPrivacy: true, phones: [{ belongAddress: '苏州', phoneNo: '1390', displayType: 1 }] }),
  );
  app.store.dispatch(
    app.updateInfo({ phoneX: '1381', AISeatInfo: seat, didCallInfo: { taskNo: 'T', resourceNo: '1372' } }),
  );
  const chosen = { fuzzySearch: '赵先生', statusId: [1] };
  const filter: SavedFilter = {
    date: '2025-06-01',
    formatValue: chosen,
    originValue: chosen,
    initValue: chosen,
    initOtherValue: null,
  };
  app.store.dispatch(app.setInfo({ EP1_customer: filter }));
  app.store.dispatch(app.logout());
  await saved();
  for (const personal of ['赵先生', '1390', '1381', '1372', '王芳', '门店']) expect(onDisk()).not.toContain(personal);
  expect(await secrets.get('token')).toBeNull();
  const { commonInfo, filterInfo } = (await start()).store.getState();
  expect(commonInfo.isPrivacy).toBe(true);
  expect(filterInfo.EP1_customer?.formatValue).toEqual({ statusId: [1] });
});

// Each row gives a raw record and the sections expected from it. A wrong part costs only itself:
// of the three `phones` the one object stays, and `isPrivacy` survives beside a wrong `isAgree`.
test.each<[string, string, object]>([
  ['a saved user without the token', JSON.stringify({ loginInfo: user }), { loginInfo: null }],
  ['sections of another shape', JSON.stringify({ commonInfo: 7, currentCity: {}, unknown: {} }), { commonInfo: {} }],
  ['a damaged record', '{"loginInfo":', { currentCity: '320500' }],
  ['a city code that was a number', JSON.stringify({ currentCity: 310100 }), { currentCity: '310100' }],
  [
    'single wrong fields',
    JSON.stringify({
      commonInfo: { isPrivacy: true, isAgree: 'yes', phones: [{ phoneNo: '139' }, 'x', null], cityHistorys: {} },
      filterInfo: { EP1_a: { date: '2025-06-01' }, EP1_b: 'x' },
      systemInfo: { barHeight: 'x', baseUrl: 'https://dev', customer: true },
    }),
    {
      commonInfo: { isPrivacy: true, phones: [{ phoneNo: '139' }] },
      filterInfo: {},
      authInfo: { MU1: { PA1: '{}' } },
      systemInfo: { barHeight: expect.any(Number), baseUrl: 'https://dev' },
    },
  ],
])('starts from %s', async (_, record, expected) => {
  jest.spyOn(console, 'error').mockImplementation();
  await storage.set('tesmora', record);
  // Only `PA1` is a text inside an object, so `PA2` and `MU2` are missing from the rights that the
  // last row expects.
  await storage.set('tesmora/rights', JSON.stringify({ MU1: { PA1: '{}', PA2: 7 }, MU2: 'x' }));
  await secrets.remove('token');
  const state: object = (await start()).store.getState();
  for (const [section, value] of Object.entries(expected)) expect(state).toHaveProperty(section, value);
});

test.each(['token', 'tesmora', 'tesmora/departments'])('%s that can’t be read isn’t taken for missing', async (row) => {
  jest.spyOn(console, 'error').mockImplementation();
  const app = await start();
  app.store.dispatch(app.login(user));
  await saved();
  mockFailing.add(row);
  expect((await start(2000)).store.getState().loginInfo).toEqual(user);

  mockFailing.add(row);
  // After nine seconds of failing reads another section is changed and saved; the next start must
  // still find the user.
  const without = await start(9000);
  without.store.dispatch(without.updateInfo({ isAgree: true }));
  await saved();
  expect((await start()).store.getState().loginInfo).toEqual(user);

  mockFailing.add(row);
  // A new sign-in does replace what couldn't be read: the old department tree must not return
  // beside the new token.
  const signedIn = await start(9000);
  signedIn.store.dispatch(signedIn.login({ ...user, token: 'N3W', deptTree: [] }));
  await saved();
  expect((await start()).store.getState().loginInfo).toMatchObject({ token: 'N3W', deptTree: [] });
});

test('a full phone doesn’t start with the record of one user and the token of the next', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const app = await start();
  app.store.dispatch(app.login(user));
  await saved();
  const set = jest.mocked(storage.set);
  // `mockRejectedValue` replaces the implementation, so this one is kept to be put back. Only
  // plain storage fails; `secrets` still accepts writes.
  const write = set.getMockImplementation();
  set.mockRejectedValue(new Error('full'));
  app.store.dispatch(app.logout());
  await saved();
  const next = { ...user, token: 'N3W', userInfo: { ...user.userInfo, employeeId: 'EP2' } };
  app.store.dispatch(app.login(next));
  await saved();
  // Plain storage still holds the record of EP1, written before the failure; it must not be joined
  // with the token N3W.
  expect((await start()).store.getState().loginInfo).toBeNull();

  // The running app has the new user in memory, so once writing works again, its next change has
  // to save that user too.
  set.mockImplementation(write);
  app.store.dispatch(app.updateInfo({ isAgree: true }));
  await saved();
  expect((await start()).store.getState().loginInfo).toEqual(next);
});

test('what changes in the background, where timers stand still, is saved at once', async () => {
  await secrets.remove('token');
  const app = await start();
  // Required after `start`, this is the `AppState` that the freshly loaded modules use.
  (require('react-native').AppState as typeof AppState).currentState = 'background';
  app.store.dispatch(app.updateInfo({ phoneX: '1381' }));
  app.store.dispatch(app.login(user));
  // One millisecond stays below the usual delay. The sign-in that directly follows the first
  // change has to be saved as well.
  await jest.advanceTimersByTimeAsync(1);
  expect(onDisk()).toContain('1381');
  expect((await start()).store.getState().loginInfo).toEqual(user);
});
