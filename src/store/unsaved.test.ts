/*
 * Plays several runs of the app against one map of stored rows, to check what typed texts survive.
 * The map belongs to the test module, so it outlasts the module reset with which `start` gives
 * each run a fresh `unsaved`, and rows also pass from one test to the next. Setting a text changes
 * memory, `leave` brings it to storage, and the next `start` reads it back.
 */
import type { AppState } from 'react-native';

/**
 * Jest lifts the mock's factory above the other code and lets it use outer variables whose names
 * begin with `mock`.
 */
const mockRows = new Map<string, string>();
let mockFails = false;
jest.mock('@/platform/storage', () => ({
  storage: {
    async get(key: string) {
      if (mockFails) throw new Error('not open');
      return mockRows.get(key) ?? null;
    },
    set: async (key: string, value: string) => void mockRows.set(key, value),
    /** Looks first for what there is to remove. */
    async remove(key: string) {
      await null;
      mockRows.delete(key);
    },
  },
}));

beforeEach(() => void jest.useFakeTimers());
/** Too short for what waits half a second. */
const written = () => jest.advanceTimersByTimeAsync(1);

/** Starts like a new process; `leave` sends the app into the background. */
async function start() {
  jest.resetModules();
  const state = require('react-native').AppState as typeof AppState;
  const listen = jest.spyOn(state, 'addEventListener');
  const { unsaved } = require('./unsaved') as typeof import('./unsaved');
  const restored = unsaved.restore();
  // The read tries again every 300 ms until 3000 ms have passed. Under fake timers it would wait
  // for ever unless the clock is moved before `restore` is awaited.
  if (mockFails) await jest.advanceTimersByTimeAsync(9000);
  await restored;
  const leave = () => {
    state.currentState = 'background';
    listen.mock.calls.at(-1)?.[1]('background');
    return written();
  };
  return { unsaved, leave };
}

test('what was typed before the system ended the app is there after the restart, emptied fields included', async () => {
  const { unsaved, leave } = await start();
  const number = '320501199203042468';
  const numbers = { certificateNo: number, identityCard: number, legalPersonId: number, bankCard: number };
  unsaved.set('a', { name: '周女士', phone: undefined, identity: '2', ...numbers });
  unsaved.set('b', 'given up');
  unsaved.remove('b');
  await leave();
  const again = await start();
  // A strict comparison tells a missing field from an undefined one: `phone` must come back as a
  // key, the four numbers must not.
  expect([again.unsaved.get('a'), again.unsaved.get('b')]).toStrictEqual([
    { name: '周女士', phone: undefined, identity: '2' },
    undefined,
  ]);
  // With its last text gone, the row itself is removed instead of keeping an empty list.
  again.unsaved.remove('a');
  await again.leave();
  expect(mockRows.size).toBe(0);
});

test('what changes in the background is stored at once, though an older text is just being removed', async () => {
  const { unsaved, leave } = await start();
  await leave();
  unsaved.set('a', 'typed');
  // Without the queue in `writeSoon`, the delayed delete begun here would also wipe the row that
  // is written for `b` meanwhile.
  unsaved.remove('a');
  unsaved.set('b', 'uploaded');
  await written();
  expect((await start()).unsaved.get('b')).toBe('uploaded');
});

test('what can’t be read is there for the next run, and this one keeps its own texts as long as it runs', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { unsaved, leave } = await start();
  unsaved.set('a', 'earlier');
  await leave();
  // Reads fail from here, but a write would still succeed: `earlier` survives because this run
  // withholds its own.
  mockFails = true;
  const without = await start();
  without.unsaved.set('a', 'typed');
  await without.leave();
  expect(without.unsaved.get('a')).toBe('typed');
  mockFails = false;
  expect((await start()).unsaved.get('a')).toBe('earlier');
});

test('a damaged row costs only itself', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockRows.set('unsaved', '[["a"');
  expect((await start()).unsaved.get('a')).toBeUndefined();
  // This parses, but isn't a list of entries, so the array check has to leave it out.
  mockRows.set('unsaved', '{"a":1}');
  expect((await start()).unsaved.get('a')).toBeUndefined();
});
