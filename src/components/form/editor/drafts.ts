import { session } from '@/api/session';
import { sameContent } from '@/api/value/sameContent';
import { unsaved } from '@/store/unsaved';

/** Names what is edited by its ids, or a new record by those of its parent. Missing for what exists only once. */
export type About = string | readonly (string | undefined)[] | undefined;

/** What was typed in an editor that was interrupted. */
export interface Draft<Values> {
  typed: Partial<Values>;
  /** The values that it replaced. */
  over: Partial<Values>;
  /** What went out and got no answer. */
  tries: readonly Partial<Values>[];
  before?: readonly unknown[];
}

/** The key of what an employee hasn't saved. It lies readable on the phone. */
const keyOf = (name: string, about: About) => JSON.stringify([session.selfEmpId, name, about]);

/**
 * Where the drafts of one key lie. The newest editor has the first place; whoever was there before it, and may still wait
 * for an answer, moves to the second.
 */
const placesOf = (key: string) => [key, `${key} before`] as const;

/** Editors that are open or saving, by their keys: what they hold isn't left for another that opens meanwhile. */
const busy = new Set<{ key: string }>();

function putFirst([first, second]: ReturnType<typeof placesOf>, draft: object) {
  const before = unsaved.get(first);
  if (before) unsaved.set(second, before);
  unsaved.set(first, draft);
}

function draftsOf<Values>(key: string) {
  const drafts = placesOf(key).map((place) => unsaved.get(place) as Draft<Values> | undefined);
  // Former builds kept the values alone, in forms that today's editors may not know.
  return drafts.filter((draft) => draft?.typed !== undefined) as Draft<Values>[];
}

const leftIn = <Values>(key: string) =>
  [...busy].some((editor) => editor.key === key) ? undefined : draftsOf<Values>(key)[0];

/** Whether something waits for that editor. */
export const wasInterrupted = (name: string, about: About) => leftIn(keyOf(name, about)) !== undefined;

/**
 * Leaves something for another editor, which starts with it; `remove` takes it back, and what lay there before is first
 * again. What `wasSent` has gone out already and got no answer.
 */
export function leaveFor<Values extends object>(name: string, about: About, typed: Partial<Values>, wasSent = false) {
  const places = placesOf(keyOf(name, about));
  const draft: Draft<Values> = { typed, over: {}, tries: wasSent ? [typed] : [] };
  putFirst(places, draft);
  return {
    remove() {
      for (const place of places) unsaved.remove(place, draft);
    },
  };
}

/** What one editor keeps on the phone, beside others of the same that are open or still wait for an answer. */
export function ownDraft<Values>(name: string, about: About) {
  const key = keyOf(name, about);
  const left = leftIn<Values>(key);
  let own = left;
  const holds = new Set<{ key: string }>();
  let wasAsked = false;
  const placeOf = (draft?: Draft<Values>) => draft && placesOf(key).find((place) => unsaved.get(place) === draft);
  const others = () => draftsOf<Values>(key).filter((draft) => draft !== own);
  const remove = (draft?: Draft<Values>) => {
    const place = placeOf(draft);
    if (place) unsaved.remove(place, draft);
  };
  return {
    /** What an interrupted editor has left for this one. */
    left,
    keep(draft: Draft<Values>) {
      const place = placeOf(own);
      if (place) unsaved.set(place, draft);
      else putFirst(placesOf(key), draft);
      own = draft;
    },
    remove: () => remove(own),
    /** Whether it is there: it may have been given up, or settled by another editor. */
    isKept: () => placeOf(own) !== undefined,
    /** Whether another editor has sent the like and got no answer so far, so that the user is asked first. */
    isDoubted() {
      wasAsked = others().some(({ tries }) => tries.length > 0);
      return wasAsked;
    },
    /**
     * Called after a save, and when the editor is given up. With it goes what another has sent that holds the same, or
     * whose loss the user was asked about.
     */
    end(isSaved: boolean) {
      const isOnly = ![...busy].some((editor) => editor.key === key && !holds.has(editor));
      for (const draft of others()) {
        const isAnswered = wasAsked && isOnly && draft.tries.length > 0;
        if (isAnswered || (isSaved && sameContent(draft.typed, own?.typed))) remove(draft);
      }
      remove(own);
    },
    /** Called while the editor is open or saving; answers how to end that. */
    hold() {
      const self = { key };
      busy.add(self);
      holds.add(self);
      return () => {
        busy.delete(self);
        holds.delete(self);
      };
    },
  };
}
