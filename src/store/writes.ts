import { secret } from '@/api/masked';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { unsaved } from './unsaved';

/** Fields that say which record is meant. */
const identifier = /(^[pu]?id|Id|No)s?$/;

/**
 * What a call is about: who makes it, the operation and the records that it names. What it writes doesn't belong to it:
 * names contain the minute, and remarks change from one try to the next. Nor do secrets, since it may lie on the phone.
 */
export const aboutOf = (fetchName: string, params: object) =>
  JSON.stringify([session.selfEmpId, fetchName, params], (key, value) =>
    typeof value === 'object' || !key || Number(key) >= 0 || (identifier.test(key) && !secret.test(key))
      ? value
      : undefined,
  );

/**
 * The work that is running anywhere in the app, even after its screen has closed, each with what waits for its turn.
 */
const running = new Map<string, (() => void)[]>();

/** Runs `work` when everything else about the same has ended; it calls `end`. */
export function inTurn(about: string, work: (end: () => void) => void): true {
  const end = () => {
    const next = running.get(about)?.shift();
    // First its caller hears how this one has ended.
    if (next) queueMicrotask(next);
    else running.delete(about);
  };
  const waiting = running.get(about);
  if (waiting) waiting.push(() => work(end));
  else {
    running.set(about, []);
    work(end);
  }
  return true;
}

/** Runs `work` unless something about the same runs already: then it tells the user, and answers false. */
export function unlessRunning(about: string, work: (end: () => void) => void): boolean {
  if (!running.has(about)) return inTurn(about, work);
  Toast.show('上一次操作还在进行，请稍候');
  return false;
}

/** Milliseconds after which another try no longer counts as a repetition. */
const doubtedFor = 24 * 3600_000;

/**
 * What has gone out and got no answer so far, by what it is about. It is kept with what was typed, so that a restart
 * doesn't forget it.
 */
export const doubts = {
  has: (about: string) => Date.now() - Number(unsaved.get(about) ?? 0) < doubtedFor,
  add: (about: string) => unsaved.set(about, Date.now()),
  remove: (about: string) => unsaved.remove(about, unsaved.get(about)),
};
