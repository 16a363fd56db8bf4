import { secret } from '@/api/masked';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { unsaved } from './unsaved';

/** Fields that say which record is meant. */
const identifier = /(^[pu]?id|Id|No)s?$/;

/**
 * A key that two writes share when the second may be a repetition of the first: the user, the operation and the ids in
 * `params`. Other values are left out because they can differ from one try to the next: the suggested name of a task
 * contains the time, and a remark is typed again. Secrets are left out because the key may be saved on the phone.
 */
export const workKey = (fetchName: string, params: object) =>
  JSON.stringify([session.selfEmpId, fetchName, params], (key, value) =>
    typeof value === 'object' || !key || Number(key) >= 0 || (identifier.test(key) && !secret.test(key))
      ? value
      : undefined,
  );

/**
 * The keys (see `workKey`) of all work that is running in the app, even after its screen has closed, each with the work
 * that waits for it to end.
 */
const running = new Map<string, (() => void)[]>();

/** Runs `work` once all earlier work with the same key has ended. `work` has to call `end`. */
export function inTurn(key: string, work: (end: () => void) => void): true {
  const end = () => {
    const next = running.get(key)?.shift();
    // In a microtask, so that the caller of this work first gets its result.
    if (next) queueMicrotask(next);
    else running.delete(key);
  };
  const waiting = running.get(key);
  if (waiting) waiting.push(() => work(end));
  else {
    running.set(key, []);
    work(end);
  }
  return true;
}

/** Runs `work`, unless work with the same key is running: then it tells the user and returns false. */
export function unlessRunning(key: string, work: (end: () => void) => void): boolean {
  if (!running.has(key)) return inTurn(key, work);
  Toast.show('上一次操作还在进行，请稍候');
  return false;
}

/** Milliseconds after which another try no longer counts as a repetition. */
const doubtedFor = 24 * 3600_000;

/**
 * The keys (see `workKey`) of writes that were sent and have no response so far. They are saved with the unsaved texts,
 * so that they outlast a restart.
 */
export const doubts = {
  has: (key: string) => Date.now() - Number(unsaved.get(key) ?? 0) < doubtedFor,
  add: (key: string) => unsaved.set(key, Date.now()),
  remove: unsaved.remove,
};
