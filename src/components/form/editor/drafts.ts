import { session } from '@/api/session';
import { sameContent } from '@/api/value/sameContent';
import { unsaved } from '@/store/unsaved';
import { holds, laidOver } from './laidOver';

/** Names what is edited by its ids, or a new record by those of its parent. Missing for what exists only once. */
export type About = string | readonly (string | undefined)[] | undefined;

/** What was typed in an editor and isn't saved. */
export interface Draft<Values> {
  typed: Partial<Values>;
  /** The values that it replaced. */
  over: Partial<Values>;
  /** What was sent to be saved and has no answer yet, or never got one; the newest last. */
  tries: readonly Partial<Values>[];
}

/** The key of an employee's drafts. It is stored in plain text, so no secret may be part of it. */
const keyOf = (name: string, about: About) => JSON.stringify([session.selfEmpId, name, about]);

/** The drafts that are open in an editor. One that is being saved is listed a second time. */
const held: object[] = [];

const isFree = (draft: object) => !held.includes(draft);

/** The newest first. */
const listOf = <Values>(key: string) => (unsaved.get(key) ?? []) as Draft<Values>[];

const hasFields = (part: object) => Object.keys(part).length > 0;

function keepList(key: string, drafts: readonly Draft<object>[]) {
  const needed = drafts.filter(({ typed, tries }) => hasFields(typed) || tries.length);
  if (needed.length) unsaved.set(key, needed);
  else unsaved.remove(key);
}

const drop = <Values>(key: string, isDone: (draft: Draft<Values>) => boolean) =>
  keepList(
    key,
    listOf<Values>(key).filter((draft) => !isDone(draft)),
  );

/** Whether there is an unfinished draft with which that editor would open. */
export const wasInterrupted = (name: string, about: About) => listOf(keyOf(name, about)).some(isFree);

/** Makes a draft with which another editor opens. `wasSent` says that it was sent to the backend and got no answer. */
export function leaveFor<Values extends object>(name: string, about: About, typed: Partial<Values>, wasSent = false) {
  const key = keyOf(name, about);
  const left: Draft<Values> = { typed, over: {}, tries: wasSent ? [typed] : [] };
  keepList(key, [left, ...listOf(key)]);
  return { remove: () => drop(key, (draft) => draft === left) };
}

/** What one editor keeps on the phone, beside the drafts of others of the same key. */
export function ownDraft<Values extends object>(name: string, about: About) {
  const key = keyOf(name, about);
  const own: Draft<Values> = { typed: {}, over: {}, tries: [] };
  const list = () => listOf<Values>(key);
  const others = () => list().filter((draft) => draft !== own);
  return {
    /** Takes over the newest draft that no editor has open; removes those that would change nothing in the record. */
    takeFor(record: Values, note?: keyof Values) {
      const isStored = ({ typed, over, tries }: Draft<Values>) => {
        const edited = { ...typed, ...(note && { [note]: undefined }) };
        return hasFields(typed) && holds(record, laidOver(record, { opened: over, edited, tries }));
      };
      const needed = list().filter((draft) => !isFree(draft) || !isStored(draft));
      const left = needed.find(isFree);
      // A copy, since uploads of the editor that has left the draft may still be running, and change the original.
      keepList(
        key,
        needed.map((draft) => (draft === left ? Object.assign(own, left) : draft)),
      );
      return own;
    },
    /** Whether the editor goes on with what was typed earlier. */
    isRestored: () => hasFields(own.typed),
    /** Marks the draft as open, for as long as the editor is open or a save is running; returns what ends that. */
    hold() {
      held.push(own);
      return () => void held.splice(held.indexOf(own), 1);
    },
    keep(draft: Draft<Values>) {
      // A picture may have been uploaded after the editor was left.
      if (isFree(own)) return;
      Object.assign(own, draft);
      keepList(key, [own, ...others()]);
    },
    remove: () => drop(key, (draft) => draft === own),
    /** The backend has refused the newest try. */
    refused() {
      own.tries = own.tries.slice(0, -1);
      keepList(key, list());
    },
    /** Whether another draft of this key was sent without an answer, so that the user must be asked first. */
    isDoubted: () => others().some(({ tries }) => tries.length > 0),
    /**
     * Removes from the drafts what has been stored now: of a new record the drafts with the same content, of an
     * existing one its fields in older drafts.
     */
    saved(stored: Partial<Values>, isNew: boolean) {
      const rest = (part: Partial<Values>) =>
        Object.fromEntries(Object.entries(part).filter(([field]) => !(field in stored))) as Partial<Values>;
      const drafts = list();
      const older = drafts.includes(own) ? drafts.slice(drafts.indexOf(own) + 1) : [];
      for (const draft of isNew ? [] : older) {
        const tries = draft.tries.map(rest).filter(hasFields);
        Object.assign(draft, { typed: rest(draft.typed), over: rest(draft.over), tries });
      }
      drop<Values>(key, (draft) => draft === own || (isNew && sameContent(draft.typed, stored)));
    },
  };
}
