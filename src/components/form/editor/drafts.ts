import { session } from '@/api/session';
import { sameContent } from '@/api/value/sameContent';
import { unsaved } from '@/store/unsaved';
import { holds } from './laidOver';

/** Names what is edited by its ids, or a new record by those of its parent. Missing for what exists only once. */
export type About = string | readonly (string | undefined)[] | undefined;

/** What was typed in an editor and isn't saved. */
export interface Draft<Values> {
  typed: Partial<Values>;
  /** The values that it replaced. */
  over: Partial<Values>;
  /** What went out and got no answer, or none so far; the newest last. */
  tries: readonly Partial<Values>[];
}

/** The key of what an employee hasn't saved. It lies readable on the phone. */
const keyOf = (name: string, about: About) => JSON.stringify([session.selfEmpId, name, about]);

/** The drafts of all editors that are open, and once more of those that are saving. */
const held: object[] = [];

const isFree = (draft: object) => !held.includes(draft);

/** The newest first. What former builds have kept in another form is left out. */
function listOf<Values>(key: string) {
  const kept = unsaved.get(key);
  return (Array.isArray(kept) ? kept.filter((one) => one?.typed) : []) as Draft<Values>[];
}

const hasFields = (part: object) => Object.keys(part).length > 0;

function keepList(key: string, drafts: readonly Draft<object>[]) {
  const needed = drafts.filter(({ typed, tries }) => hasFields(typed) || tries.length);
  if (needed.length) unsaved.set(key, needed);
  else unsaved.remove(key, unsaved.get(key));
}

const drop = <Values>(key: string, isDone: (draft: Draft<Values>) => boolean) =>
  keepList(
    key,
    listOf<Values>(key).filter((draft) => !isDone(draft)),
  );

/** Whether something waits for that editor. */
export const wasInterrupted = (name: string, about: About) => listOf(keyOf(name, about)).some(isFree);

/** Leaves something for another editor, which starts with it. What `wasSent` has gone out already and got no answer. */
export function leaveFor<Values extends object>(name: string, about: About, typed: Partial<Values>, wasSent = false) {
  const key = keyOf(name, about);
  const left: Draft<Values> = { typed, over: {}, tries: wasSent ? [typed] : [] };
  keepList(key, [left, ...listOf(key)]);
  return { remove: () => drop(key, (draft) => draft === left) };
}

/** What one editor keeps on the phone, beside the drafts of others of the same key. */
export function ownDraft<Values extends object>(name: string, about: About) {
  const key = keyOf(name, about);
  let own: Draft<Values> = { typed: {}, over: {}, tries: [] };
  const list = () => listOf<Values>(key);
  const others = () => list().filter((draft) => draft !== own);
  return {
    /** Goes on with the newest that no editor holds. What the record has got by now is dropped. */
    takeFor(record: Values) {
      const isStored = ({ typed }: Draft<Values>) => hasFields(typed) && holds(record, typed);
      drop<Values>(key, (draft) => isFree(draft) && isStored(draft));
      own = list().find(isFree) ?? own;
      return own;
    },
    /** Whether it holds what was typed before. */
    isRestored: () => hasFields(own.typed),
    /** Called while the editor is open, and while it saves; answers how to end that. */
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
    /** Whether another editor has sent the like and got no answer so far, so that the user is asked first. */
    isDoubted: () => others().some(({ tries }) => tries.length > 0),
    /**
     * Takes out of all drafts what has been stored: of a new record the same one, of an existing one the fields that were
     * typed before.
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
