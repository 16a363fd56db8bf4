import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import type { WriteName } from '@/store/staleAfter';
import { unsaved } from '@/store/unsaved';
import { useWrite, type WriteOptions } from '@/store/useWrite';
import type { Lists } from '../listFields';
import { changesOf, type Edit, laidOver } from './laidOver';

/** Names what is edited by its ids, or a new record by those of its parent. Missing for what exists only once. */
export type About = string | readonly (string | undefined)[] | undefined;

/** What was typed in an editor that was interrupted. */
interface Draft<Values> {
  typed: Partial<Values>;
  /** The values that it replaced. */
  over: Partial<Values>;
  /** Never missing: what isn't there is null after a restart. */
  tries: readonly Partial<Values>[];
}

/** The key of what an employee hasn't saved. It lies readable on the phone. */
const draftOf = (name: string, about: About) => JSON.stringify([session.selfEmpId, name, about]);

/** Drafts on their way to the backend: an editor that opens meanwhile starts without them. */
const sent = new Set<unknown>();

/** The keys of editors that are open: what they hold isn't left for another that opens above them. */
const open = new Set<{ key: string }>();

/** Whether something waits for that editor. */
export const wasInterrupted = (name: string, about: About) => leftIn(draftOf(name, about)) !== undefined;

/** Leaves something for another editor, which starts with it; `remove` takes it back. */
export function leaveFor<Values extends object>(name: string, about: About, typed: Partial<Values>) {
  const key = draftOf(name, about);
  const draft: Draft<Values> = { typed, over: {}, tries: [] };
  unsaved.set(key, draft);
  return { remove: () => unsaved.remove(key, draft) };
}

/**
 * Lays what was edited over the record as it is now; without one it answers the changes alone. `lists` names the fields
 * that hold several things; forms tell by themselves.
 */
export interface Onto<Values> {
  (): Partial<Values>;
  <Now extends object>(now: Now, lists?: Lists<Values>): Now & Partial<Values>;
}

export interface SaveOptions<Values> {
  /** The name of the route, or the title of a sheet. */
  name: string;
  about?: About;
  /** What the editor starts with; missing until it is loaded. */
  opened: Values | undefined;
  /** What the route decides, whatever was entered before. */
  given?: Partial<Values>;
  /** The editor stays open after saving and can save again. */
  stays?: boolean;
  /** Whether a sheet is open: it is mounted before it opens and after it has closed. */
  isOpen?: boolean;
}

type State = 'open' | 'saving' | 'saved' | 'left';

interface Saving<Values> {
  /** Changes fields of it; a late answer or upload may do so too, where needed out of what they hold by then. */
  change(part: Partial<Values> | ((newest: Values) => Partial<Values>)): void;
  /** What the editor shows is laid over what it was opened with: `opened` locks fields, `values` fill them. */
  onto: Onto<Values>;
  save<Name extends WriteName>(options: WriteOptions<Name>): void;
  leave(go: () => void): void;
  saving: boolean;
}

/**
 * What an editor holds, and how it is saved: once, and then its screen is left.
 *
 *     const { values, change, save, onto, leave, saving } = useSave({ name: route.name, about: courseNo, opened });
 *
 * What was typed, and what it was typed over, stays on the phone until it is saved, or given up by leaving. When the
 * sign-in ends, the system closes the app, or a save fails too late for the user to see it, the same editor goes on with
 * it the next time that the same employee opens it, as if it had never closed.
 */
export function useSave<Values extends object>(
  options: SaveOptions<Values> & { opened: Values },
): Saving<Values> & { values: Values; opened: Values };
export function useSave<Values extends object>(
  options: SaveOptions<Values>,
): Saving<Values> & { values: Values | undefined; opened: Values | undefined };
export function useSave<Values extends object>({ name, about, isOpen = true, ...options }: SaveOptions<Values>) {
  const { opened, stays } = options;
  // Whoever opened the editor owns what is typed in it, whatever happens to the sign-in meanwhile.
  const [owner] = useState(() => session.selfEmpId);
  const [key] = useState(() => draftOf(name, about));
  const [left] = useState(() => leftIn<Values>(key));
  const [edit, draw] = useState(() => opened && started(opened, left, options.given));
  /** The newest also between two drawings. */
  const newest = useRef(edit);
  const draft = useRef(left);
  const state = useRef<State>('open');
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();

  const put = (next: Edit<Values>) => {
    newest.current = next;
    draw(next);
  };
  const isLoaded = Boolean(opened);
  // What the fields show first counts from then on, also when the record loads anew behind them.
  // biome-ignore lint/correctness/useExhaustiveDependencies: later ones don't count
  useLayoutEffect(() => {
    if (opened && !newest.current) put(started(opened, left, options.given));
  }, [isLoaded]);
  useEffect(() => {
    if (isLoaded && left && Object.keys(left.typed).length) Toast.show('已恢复上次未保存的内容');
  }, [isLoaded, left]);
  useEffect(() => {
    if (!isOpen) return;
    if (state.current === 'left') state.current = 'open';
    const self = { key };
    open.add(self);
    return () => {
      open.delete(self);
      if (state.current !== 'open' || session.selfEmpId !== owner) return;
      unsaved.remove(key, draft.current);
      state.current = 'left';
    };
  }, [isOpen, key, owner]);

  const keep = (next: Edit<Values>) => {
    put(next);
    // An upload may end after its editor was left.
    if (state.current === 'saved' || state.current === 'left') return;
    const typed = changesOf({ ...next, tries: [] });
    const over = Object.fromEntries(Object.keys(typed).map((field) => [field, next.opened[field as keyof Values]]));
    const before = draft.current;
    const { tries = [] } = next;
    draft.current = { typed, over: over as Partial<Values>, tries };
    if (Object.keys(typed).length || tries.length) unsaved.set(key, draft.current);
    else unsaved.remove(key, before);
  };
  const onto = (now?: object, lists?: Lists<Values>) => {
    const changed = { opened: {}, edited: {}, ...newest.current, lists };
    return now ? laidOver(now, changed) : changesOf(changed);
  };

  const save = <Name extends WriteName>(saved: WriteOptions<Name>) => {
    const { current } = newest;
    if (state.current !== 'open' || !current) return;
    const waiting = draft.current;
    state.current = 'saving';
    sent.add(waiting);
    const end = (next: State) => {
      state.current = next;
      sent.delete(waiting);
    };
    write({
      ...saved,
      final(ok, isUnanswered) {
        end(ok && !stays ? 'saved' : 'open');
        if (ok) unsaved.remove(key, draft.current);
        if (ok && stays) put({ opened: current.edited, edited: { ...newest.current?.edited } as Partial<Values> });
        if (isUnanswered) keep({ ...current, tries: [...(current.tries ?? []), changesOf(current)] });
        saved.final?.(ok, isUnanswered);
      },
    });
  };
  return {
    values: edit?.edited,
    opened: edit?.opened,
    change: (part: Partial<Values> | ((newest: Values) => Partial<Values>)) => {
      const { current } = newest;
      if (!current) return;
      const { edited } = current;
      keep({ ...current, edited: { ...edited, ...(typeof part === 'function' ? part(edited as Values) : part) } });
    },
    onto: onto as Onto<Values>,
    save,
    leave,
    saving: writing || leaving,
  };
}

function leftIn<Values>(key: string) {
  const draft = unsaved.get(key) as Draft<Values> | undefined;
  const isHeld = sent.has(draft) || [...open].some((editor) => editor.key === key);
  return isHeld ? undefined : draft;
}

/** An editor goes on where it was interrupted, on top of what the record holds by now. */
function started<Values extends object>(stored: Values, left?: Draft<Values>, given?: Partial<Values>): Edit<Values> {
  const opened = { ...stored, ...left?.over, ...given };
  return { opened, edited: { ...opened, ...left?.typed, ...given }, tries: left?.tries };
}
