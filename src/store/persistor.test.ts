import { secrets, storage } from '@/platform/storage';
import type { CommonInfo } from './section/commonInfo';

jest.mock('@/platform/storage', () => {
  const kept = () => {
    const values = new Map<string, string>();
    return {
      get: async (key: string) => values.get(key) ?? null,
      set: async (key: string, value: string) => void values.set(key, value),
      remove: async (key: string) => void values.delete(key),
    };
  };
  return { storage: kept(), secrets: kept() };
});

/** The app as a new process finds it. */
async function start() {
  jest.resetModules();
  jest.doMock('../platform/storage', () => ({ storage, secrets }));
  const { persistor } = require('./persistor') as typeof import('./persistor');
  await persistor.ready;
  return {
    ...(require('./store') as typeof import('./store')),
    ...(require('./section/commonInfo') as typeof import('./section/commonInfo')),
    ...(require('./section/loginInfo') as typeof import('./section/loginInfo')),
  };
}

const user = { token: 'T0P', userInfo: { employeeId: 'EP1', name: '王芳', departmentId: 'DP1', companyId: 'AC1' } };
const seat = { serverIp: 'x', sipName: 'x', sipPwd: 'S3CRET', agentName: 'x', agentPwd: 'x' };

test('the state survives a restart, its secrets in the key store only', async () => {
  const app = await start();
  app.store.dispatch(app.login(user));
  const registerInfo = { res: { ...user, token: 'N3W' }, trans: {} };
  const shared: CommonInfo = { isAgree: true, showReminder: true, AISeatInfo: seat, registerInfo };
  app.store.dispatch(app.updateInfo(shared));
  await new Promise((resolve) => setTimeout(resolve, 600));

  const saved = await storage.get('tesmora');
  for (const secret of ['T0P', 'S3CRET', 'N3W']) expect(saved).not.toContain(secret);
  const { loginInfo, commonInfo } = (await start()).store.getState();
  expect(loginInfo).toEqual(user);
  expect(commonInfo).toEqual({ isAgree: true, showReminder: false, AISeatInfo: seat });
});

test.each<[string, string, object]>([
  [
    'a saved user without the token',
    JSON.stringify({ loginInfo: user, currentCity: '310100' }),
    { currentCity: '310100' },
  ],
  [
    'sections of another shape',
    JSON.stringify({ commonInfo: 7, currentCity: {}, unknown: {} }),
    { currentCity: '320500' },
  ],
  ['a damaged record', '{"loginInfo":', { currentCity: '320500' }],
])('starts from %s', async (_, saved, expected) => {
  jest.spyOn(console, 'error').mockImplementation();
  await storage.set('tesmora', saved);
  await secrets.remove('token');
  const state = (await start()).store.getState();
  expect(state).toMatchObject({ loginInfo: null, commonInfo: { showReminder: false }, ...expected });
});
