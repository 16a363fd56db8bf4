import { AppState } from 'react-native';
import { secrets, storage } from '@/platform/storage';
import type { AISeatInfo } from './section/commonInfo';
import type { State } from './section/sections';
import { restored, store } from './store';
import { unsaved } from './unsaved';

const key = 'tesmora';
const savedAfter = 500;
type Saved = Partial<Record<keyof State, unknown>>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

async function read<T>(from: typeof storage, name: string): Promise<T | undefined> {
  try {
    return JSON.parse((await from.get(name)) ?? 'null') ?? undefined;
  } catch (error) {
    console.error('restore', name, error);
  }
}

/** Sections that were saved in a shape of their own time or were damaged start anew. */
function usable(saved: Saved): Partial<State> {
  const initial = store.getState();
  const fits = ([name, value]: [string, unknown]) => {
    if (!(name in initial)) return false;
    return typeof initial[name as keyof State] === 'string' ? typeof value === 'string' : isRecord(value);
  };
  return Object.fromEntries(Object.entries(saved).filter(fits));
}

async function restore() {
  const [saved, token, seat] = await Promise.all([
    read<Saved>(storage, key),
    read<string>(secrets, 'token'),
    read<AISeatInfo>(secrets, 'AISeatInfo'),
  ]);
  const sections = usable(isRecord(saved) ? saved : {});
  const { loginInfo, commonInfo } = sections;
  const known = token && isRecord(loginInfo?.userInfo);
  store.dispatch(
    restored({
      ...sections,
      systemInfo: { ...store.getState().systemInfo, ...sections.systemInfo },
      loginInfo: known && loginInfo ? { ...loginInfo, token } : null,
      // The reminder itself is gone with the process that showed it.
      commonInfo: { ...commonInfo, showReminder: false, ...(seat && { AISeatInfo: seat }) },
    }),
  );
}

let kept: State;
let secretsKept = '';
let timer: ReturnType<typeof setTimeout> | undefined;

/** Everything but the secrets, which the system's key store holds, and a registration under way. */
async function save() {
  clearTimeout(timer);
  timer = undefined;
  const state = store.getState();
  if (state === kept) return;
  kept = state;
  const { token, ...loginInfo } = state.loginInfo ?? {};
  const { AISeatInfo, registerInfo: _, ...commonInfo } = state.commonInfo;
  try {
    const record = { ...state, loginInfo: state.loginInfo && loginInfo, commonInfo };
    await Promise.all([storage.set(key, JSON.stringify(record)), keepSecrets({ token, AISeatInfo })]);
  } catch (error) {
    // The next change writes the secrets again.
    secretsKept = '';
    console.error('save', error);
  }
}

async function keepSecrets(values: Record<string, unknown>) {
  const now = JSON.stringify(values);
  if (now === secretsKept) return;
  secretsKept = now;
  for (const [name, value] of Object.entries(values))
    await (value ? secrets.set(name, JSON.stringify(value)) : secrets.remove(name));
}

function start() {
  kept = store.getState();
  store.subscribe(() => {
    timer ??= setTimeout(save, savedAfter);
  });
  AppState.addEventListener('change', (next) => {
    if (next !== 'active') void save();
  });
}

/** Nothing is drawn before `ready`; from then on the store is saved as it changes. */
export const persistor = { ready: Promise.all([restore(), unsaved.restore()]).then(start) };
