import type { AppState } from 'react-native';

const mockRows = new Map<string, string>();
jest.mock('@/platform/storage', () => ({
  storage: {
    get: async (key: string) => mockRows.get(key) ?? null,
    set: async (key: string, value: string) => void mockRows.set(key, value),
    remove: async (key: string) => void mockRows.delete(key),
  },
}));

/** Starts like a new process; `leave` sends the app into the background. */
async function start() {
  jest.resetModules();
  const listen = jest.spyOn(require('react-native').AppState as typeof AppState, 'addEventListener');
  const { unsaved } = require('./unsaved') as typeof import('./unsaved');
  await unsaved.restore();
  const leave = async () => listen.mock.calls.at(-1)?.[1]('background');
  return { unsaved, leave };
}

test('what was typed before the system ended the app is there after the restart, emptied fields included', async () => {
  const { unsaved, leave } = await start();
  const number = '320501199203042468';
  const numbers = { certificateNo: number, identityCard: number, legalPersonId: number, bankCard: number };
  unsaved.set('a', { name: '周女士', phone: undefined, identity: '2', ...numbers });
  unsaved.set('b', 'given up');
  unsaved.remove('b', 'given up');
  await leave();
  const again = await start();
  expect([again.unsaved.get('a'), again.unsaved.get('b')]).toStrictEqual([
    { name: '周女士', phone: undefined, identity: '2' },
    undefined,
  ]);
  again.unsaved.remove('a', again.unsaved.get('a'));
  await again.leave();
  expect(mockRows.size).toBe(0);
});

test('a damaged row costs only itself', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockRows.set('unsaved', '[["a"');
  expect((await start()).unsaved.get('a')).toBeUndefined();
  mockRows.set('unsaved', '{"a":1}');
  expect((await start()).unsaved.get('a')).toBeUndefined();
});
