import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import type { WriteName } from '@/store/staleAfter';
import { useWrite, type WriteOptions } from '@/store/useWrite';
import type { Lists } from '../listFields';
import { type About, type Draft, ownDraft } from './drafts';
import { changesOf, type Edit, laidOver, triedEntry } from './laidOver';

/**
 * Lays what was edited over the record as it is now; without one it answers the changes alone. `lists` names the fields
 * that hold several things; forms tell by themselves.
 */
export interface Onto<Values> {
  (): Partial<Values>;
  <Now extends object>(now: Now, lists?: Lists<Values>): Now & Partial<Values>;
}

/**
 * For editors of one entry in a stored list, at each save: finds the entry that an unanswered try has added to the list,
 * or changed in it.
 */
export type Tried = <Entry extends object>(now: readonly Entry[]) => Entry | undefined;

export interface SaveOptions<Values> {
  /** The name of the route, or the title of a sheet. */
  name: string;
  about?: About;
  /** What the editor starts with; missing until it is loaded. */
  opened: Values | undefined;
  /** What the route decides, whatever was entered before. */
  given?: Partial<Values>;
  /** Leaves the editor after a save, once its screen is in front; it gets what the backend has answered. */
  leave?(answer: unknown): void;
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
  tried: Tried;
  /** What has succeeded is told with "操作成功", unless `success` tells it. */
  save<Name extends WriteName>(options: WriteOptions<Name>): void;
  leave(go: () => void): void;
  saving: boolean;
  /** The last try got no answer: it may be stored. */
  isUnsure: boolean;
}

/**
 * What an editor holds, and how it is saved: once, and then its screen is left.
 *
 *     const { values, change, save, onto, saving } = useSave({ name, about: courseNo, opened, leave: navigation.goBack });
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
  const [draft] = useState(() => ownDraft<Values>(name, about));
  const { left } = draft;
  const [edit, draw] = useState(() => opened && started(opened, left, options.given));
  /** The newest also between two drawings. */
  const newest = useRef(edit);
  /** What is on its way to the backend. */
  const sent = useRef<readonly Partial<Values>[]>([]);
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
    const release = draft.hold();
    return () => {
      release();
      if (state.current !== 'open' || session.selfEmpId !== owner) return;
      draft.end(false);
      state.current = 'left';
    };
  }, [isOpen, draft, owner]);

  const keep = (next: Edit<Values>) => {
    put(next);
    // An upload may end after its editor was left.
    if (state.current === 'saved' || state.current === 'left') return;
    const typed = changesOf({ ...next, tries: [] });
    const over = Object.fromEntries(Object.keys(typed).map((field) => [field, next.opened[field as keyof Values]]));
    const tries = [...(next.tries ?? []), ...sent.current];
    if (Object.keys(typed).length || tries.length)
      draft.keep({ typed, over: over as Partial<Values>, tries, before: next.before });
    else draft.remove();
  };
  const tried: Tried = (now) => {
    const { current } = newest;
    if (!current?.tries?.length) {
      if (current) keep({ ...current, before: now });
      return;
    }
    const { opened: start, before = [], tries } = current;
    return triedEntry(
      now,
      before,
      tries.map((one) => ({ ...start, ...one })),
    );
  };
  const onto = (now?: object, lists?: Lists<Values>) => {
    const changed = { opened: {}, edited: {}, ...newest.current, lists };
    return now ? laidOver(now, changed) : changesOf(changed);
  };

  const save = <Name extends WriteName>(saved: WriteOptions<Name>) => {
    const { current } = newest;
    if (state.current !== 'open' || !current) return;
    const { tries = [] } = current;
    const release = draft.hold();
    state.current = 'saving';
    // Noted before it goes out: the system may close the app before the answer is in.
    sent.current = [changesOf(current)];
    keep(current);
    write({
      // An entry that this editor has sent before is found by `tried`.
      isRepeated: () => draft.isDoubted() || (tries.length > 0 && !saved.isEntry),
      ...saved,
      success(data, names) {
        if (saved.success) saved.success(data, names);
        else Toast.show('操作成功');
        if (options.leave) leave(() => options.leave?.(data));
      },
      final(ok, isUnanswered) {
        const lost = isUnanswered ? sent.current : [];
        sent.current = [];
        release();
        state.current = ok && !stays ? 'saved' : 'open';
        if (ok) draft.end(true);
        if (ok && stays) put({ opened: current.edited, edited: { ...newest.current?.edited } as Partial<Values> });
        // Another editor may have settled it meanwhile.
        if (!ok) (draft.isKept() ? keep : put)({ ...(newest.current ?? current), tries: [...tries, ...lost] });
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
    tried,
    save,
    leave,
    saving: writing || leaving,
    isUnsure: Boolean(edit?.tries?.length),
  };
}

/** An editor goes on where it was interrupted, on top of what the record holds by now. */
function started<Values extends object>(stored: Values, left?: Draft<Values>, given?: Partial<Values>): Edit<Values> {
  const opened = { ...stored, ...left?.over, ...given };
  return { opened, edited: { ...opened, ...left?.typed, ...given }, tries: left?.tries, before: left?.before };
}
