/*
 * Checks and requests permissions on phones through the Expo packages, each loaded only when it is
 * asked about. A table maps the app's permission names to questions, and several names may share
 * one question object. Both check and request run through ask, which puts each distinct question
 * once and then works out an answer for each name, in the order given. A request checks first and
 * turns to the user only if something is lacking.
 */
import { device } from '@/platform/device';
import { whenActive } from '@/platform/whenActive';
import type { Permission, Permissions } from './types';

interface Answer {
  granted: boolean;
  android?: { accuracy?: string; importance?: number };
  /** How many photos the app may see. */
  accessPrivileges?: 'all' | 'limited' | 'none';
}

/** What the system asks about with one question. */
interface Question {
  get(): Promise<Answer>;
  request(): Promise<Answer>;
}

/**
 * Wraps a package that isn't loaded yet: each call awaits the import, then picks the function. A
 * failed import therefore rejects the check or request itself.
 */
const question = <Package>(load: () => Promise<Package>, of: (loaded: Package) => Question): Question => ({
  get: async () => of(await load()).get(),
  request: async () => of(await load()).request(),
});

const position = question(
  () => import('expo-location'),
  (m) => ({ get: m.getForegroundPermissionsAsync, request: m.requestForegroundPermissionsAsync }),
);
const backgroundPosition = question(
  () => import('expo-location'),
  (m) => ({ get: m.getBackgroundPermissionsAsync, request: m.requestBackgroundPermissionsAsync }),
);

const photos = question(
  () => import('expo-image-picker'),
  (m) => ({ get: m.getMediaLibraryPermissionsAsync, request: m.requestMediaLibraryPermissionsAsync }),
);

/**
 * Names that share a question must point to the same object, since ask recognises repeats by
 * identity; two equal copies would be asked about twice.
 */
const questions: Record<Permission, Question> = {
  fineLocation: position,
  coarseLocation: position,
  backgroundLocation: backgroundPosition,
  alwaysLocation: backgroundPosition,
  contacts: question(
    () => import('expo-contacts'),
    (m) => ({ get: m.getPermissionsAsync, request: m.requestPermissionsAsync }),
  ),
  camera: question(
    () => import('expo-image-picker'),
    (m) => ({ get: m.getCameraPermissionsAsync, request: m.requestCameraPermissionsAsync }),
  ),
  photos,
  allPhotos: photos,
  microphone: question(
    () => import('expo-audio'),
    (m) => ({ get: m.getRecordingPermissionsAsync, request: m.requestRecordingPermissionsAsync }),
  ),
  notifications: question(
    () => import('expo-notifications'),
    (m) => ({ get: m.getPermissionsAsync, request: m.requestPermissionsAsync }),
  ),
};

/** One question after the other, for the system shows one dialog at a time. */
async function ask(how: keyof Question, permissions: readonly Permission[]): Promise<boolean[]> {
  const answers = new Map<Question, Answer>();
  // For fineLocation and coarseLocation the second pass finds the answer already there, so the
  // user sees one dialog for both.
  for (const permission of permissions) {
    const about = questions[permission];
    if (!answers.has(about)) answers.set(about, await about[how]());
  }
  return permissions.map((permission) => {
    const answer = answers.get(questions[permission]);
    // Android reports the position as granted even if only roughly: with accuracy 'coarse',
    // coarseLocation gives true and fineLocation false.
    const coarseOnly = permission === 'fineLocation' && answer?.android?.accuracy === 'coarse';
    // Likewise a limited selection counts for photos but not for allPhotos.
    const selectedOnly = permission === 'allPhotos' && answer?.accessPrivileges === 'limited';
    return Boolean(answer?.granted) && !coarseOnly && !selectedOnly;
  });
}

export const permissions: Permissions = {
  check: (wanted) => ask('get', wanted),
  async request(wanted) {
    // Android would pause the app to ask for what it has already.
    const granted = await ask('get', wanted);
    // An empty list ends here too, as every() holds for it.
    if (granted.every(Boolean)) return granted;
    // While another question closes, iPhones would take one for the position as refused without showing it.
    if (device.system === 'ios') await new Promise<void>(whenActive);
    return ask('request', wanted);
  },
};
