import { secrets, storage } from '@/platform/storage';
import type { Storage } from '@/platform/storage/types';
import { treeToMap } from './rights';
import { savedSoon } from './savedSoon';
import { savedState } from './savedState';
import type { State } from './section/sections';
import { restored, store } from './store';
import { storedText } from './storedText';
import { unsaved } from './unsaved';

const stateKey = 'tesmora';
/**
 * Departments and rights have storage keys of their own: in a large firm they are megabytes that change only at a
 * sign-in, and needn't be written again with every tap.
 */
const departmentsKey = 'tesmora/departments';
const rightsKey = 'tesmora/rights';

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** What couldn't be read. It isn't written over until somebody signs in or out: the next start may read it. */
const unread = new Set<string>();

async function read(from: Storage, name: string): Promise<unknown> {
  const text = await storedText(from, name);
  if (text === undefined) unread.add(name);
  try {
    return JSON.parse(text ?? 'null');
  } catch (error) {
    console.error('restore', name, error);
  }
}

async function restore() {
  const [saved, deptTree, authInfo, token, identityCard, AISeatInfo] = await Promise.all([
    read(storage, stateKey),
    read(storage, departmentsKey),
    read(storage, rightsKey),
    read(secrets, 'token'),
    read(secrets, 'identityCard'),
    read(secrets, 'AISeatInfo'),
  ]);
  if (!isRecord(saved)) return;
  saved.authInfo = authInfo;
  const { loginInfo: user, commonInfo: common } = saved;
  if (isRecord(user)) {
    user.token = token;
    user.deptTree = deptTree;
    if (isRecord(user.userInfo)) user.userInfo.identityCard = identityCard;
  }
  if (isRecord(common)) common.AISeatInfo = AISeatInfo;

  const { loginInfo, systemInfo, ...sections } = savedState(saved) ?? {};
  store.dispatch(
    restored({
      ...sections,
      systemInfo: { ...store.getState().systemInfo, ...systemInfo },
      loginInfo: loginInfo ? { ...loginInfo, deptMap: treeToMap(loginInfo.deptTree) } : null,
    }),
  );
}

/** The values last handed to the storage, by key. */
const written = new Map<string, unknown>();

/** Whether it is stored. */
async function keep(to: Storage, name: string, value: unknown) {
  if (unread.has(name)) return false;
  if (written.has(name) && written.get(name) === value) return true;
  written.set(name, value);
  try {
    await (value ? to.set(name, JSON.stringify(value)) : to.remove(name));
    return true;
  } catch (error) {
    // The next change tries again.
    written.delete(name);
    console.error('save', name, error);
    return false;
  }
}

let kept: State;

/** Tokens, passwords and identity numbers go to the system's key store; a registration under way isn't saved at all. */
async function save() {
  const state = store.getState();
  if (state === kept) return;
  const { authInfo, ...rest } = state;
  const { token, userInfo, deptTree, baseUrl } = state.loginInfo ?? {};
  if (token !== kept.loginInfo?.token) unread.clear();
  kept = state;
  // Perhaps somebody is signed in, and that couldn't be read: saving would remove the rest of what is theirs.
  if (unread.size && !token) return;
  const { identityCard, ...user } = userInfo ?? {};
  const { AISeatInfo, registerInfo: _, ...commonInfo } = state.commonInfo;
  const loginInfo = state.loginInfo && { userInfo: user, baseUrl };
  const isStored = await keep(storage, stateKey, { ...rest, loginInfo, commonInfo });
  await Promise.all([
    keep(storage, departmentsKey, deptTree),
    keep(storage, rightsKey, authInfo),
    // A full phone may still hold the user before, who mustn't start with this one's token.
    (isStored || !token) && keep(secrets, 'token', token),
    keep(secrets, 'identityCard', identityCard),
    keep(secrets, 'AISeatInfo', AISeatInfo),
  ]);
}

function start() {
  kept = store.getState();
  // A sign-in changes several things in a row. Saved one by one, a former value might be removed after the next is written.
  store.subscribe(savedSoon(save));
}

/** No screen is rendered before `ready`; from then on the store is saved as it changes. */
export const persistor = {
  isReady: false,
  ready: Promise.all([restore(), unsaved.restore()]).then(() => {
    start();
    persistor.isReady = true;
  }),
};
