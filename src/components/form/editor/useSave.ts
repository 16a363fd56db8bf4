import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { KeptContext } from '@/components/ui/dialog/useKeptState';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import type { WriteName } from '@/store/staleAfter';
import { isOnce, useWrite, type WriteOptions } from '@/store/useWrite';
import type { Lists } from '../listFields';
import { type About, type Draft, ownDraft } from './drafts';
import { changesOf, type Edit, laidOver, triedEntry } from './laidOver';

/**
 * Lays the user's changes over the record as it is now; without a record it returns the changes alone. `lists` names
 * the fields that hold several things, which a form knows by itself.
 */
export interface Onto<Values> {
  (): Partial<Values>;
  <Now extends object>(now: Now, lists?: Lists<Values>): Now & Partial<Values>;
}

/**
 * For editors of one entry in a stored list, called at each save: finds the entry that an earlier save of the same
 * editor, which got no answer, has added to the list or changed in it.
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
  /** The field, if any, that tells how others were worked out. No record holds it, so a draft isn't compared by it. */
  note?: keyof Values;
  /** Leaves the editor after a save, once its screen is in front; it gets what the backend has answered. */
  leave?(answer: unknown): void;
  /** The editor stays open after saving and can save again. */
  stays?: boolean;
  /** Whether a sheet is open: it is mounted before it opens and after it has closed. */
  isOpen?: boolean;
}

interface Saving<Values> {
  /** Changes some fields. A late answer or upload passes a function, which gets the values as they are by then. */
  change(part: Partial<Values> | ((newest: Values) => Partial<Values>)): void;
  onto: Onto<Values>;
  tried: Tried;
  /** Shows "操作成功" after a success, unless `success` is given. */
  save<Name extends WriteName>(options: WriteOptions<Name>): void;
  leave(go: () => void): void;
  saving: boolean;
  /** An earlier save got no answer: it may have succeeded. */
  isUnsure: boolean;
}

/**
 * Holds what an editor shows, and saves it: once, and then the editor is left.
 *
 *     const { values, change, save, onto, saving } = useSave({ name, about: courseNo, opened, leave: goBack });
 *
 * `values` are what the editor shows, `opened` what it started from: by these a form decides which fields are locked.
 *
 * What was typed stays on the phone, with the values that it replaced, until it is saved or given up. Leaving the
 * editor gives it up, unless the sign-in has ended, or a save has neither succeeded nor been refused by the backend.
 * The next editor of the same record, opened by the same employee, goes on as if it had never closed.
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
  const begun = (record: Values) => started(record, draft.takeFor(record, options.note), options.given);
  const [edit, draw] = useState(() => opened && begun(opened));
  /** The newest state, also between two renders. */
  const newest = useRef(edit);
  /** What is on its way to the backend. */
  const sent = useRef<Partial<Values>>(undefined);
  /** Everything is saved: later changes aren't kept. */
  const isDone = useRef(false);
  const ownTries = useRef<Tries<Values>>(noTries);
  const around = use(KeptContext);
  const navigation = use(NavigationContext);
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();

  const put = (next: Edit<Values>) => {
    newest.current = next;
    draw(next);
  };
  const isLoaded = Boolean(opened);
  // The editor starts from the record as it was first loaded, also when that is loaded again behind it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: later ones don't count
  useLayoutEffect(() => {
    if (opened && !newest.current) put(begun(opened));
  }, [isLoaded]);
  const isBegun = Boolean(edit);
  /** Another screen takes away an open sheet, and with it an editor that stands in it. */
  const isCovered = useEffectEvent(() => around && navigation?.isFocused() === false);
  useEffect(() => {
    if (!isOpen || !isBegun) return;
    if (draft.isRestored()) Toast.show('已恢复上次未保存的内容');
    const release = draft.hold();
    return () => {
      release();
      if (sent.current || ownTries.current.isOpenEnded || isCovered() || session.selfEmpId !== owner) return;
      draft.remove();
    };
  }, [isOpen, isBegun, draft, owner]);

  const keep = (next: Edit<Values>) => {
    put(next);
    if (isDone.current) return;
    const typed = changesOf(next);
    const over = Object.fromEntries(Object.keys(typed).map((field) => [field, next.opened[field as keyof Values]]));
    const tries = [...(next.tries ?? []), ...(sent.current ? [sent.current] : [])];
    draft.keep({ typed, over: over as Partial<Values>, tries });
  };
  const tried: Tried = (now) => {
    const { unanswered, before } = ownTries.current;
    if (!unanswered.length) ownTries.current = { ...ownTries.current, before: now };
    return triedEntry(
      now,
      before,
      unanswered.map((one) => ({ ...newest.current?.opened, ...one })),
    );
  };
  const onto = (now?: object, lists?: Lists<Values>) => {
    const changed = { opened: {}, edited: {}, ...newest.current, lists };
    return now ? laidOver(now, changed) : changesOf(changed);
  };

  const save = <Name extends WriteName>(saved: WriteOptions<Name>) => {
    const { current } = newest;
    if (!current || sent.current || isDone.current) return;
    const { tries = [] } = current;
    const release = draft.hold();
    // Noted before it goes out: the system may close the app before the answer is in.
    const content = changesOf(current);
    sent.current = content;
    keep(current);
    let isRefused = false;
    write({
      // `isOnce` is given for entries of a stored list. There `tried` finds what an unanswered save of this editor has
      // stored, so that the user is only asked about older ones.
      wasSent: () => draft.isDoubted() || tries.length > (saved.isOnce ? ownTries.current.unanswered.length : 0),
      ...saved,
      fail(refusal) {
        isRefused = refusal.code !== undefined;
        if (saved.fail) saved.fail(refusal);
        else Toast.show(refusal.message);
      },
      success(data, names) {
        if (saved.success) saved.success(data, names);
        else Toast.show('操作成功');
        if (options.leave) leave(() => options.leave?.(data));
      },
      final(ok, isUnanswered) {
        sent.current = undefined;
        isDone.current = ok && !stays;
        if (ok) {
          ownTries.current = noTries;
          draft.saved(content, isOnce(saved));
          if (stays) put({ opened: current.edited, edited: { ...newest.current?.edited } as Partial<Values> });
        } else {
          const { before, unanswered, isOpenEnded } = ownTries.current;
          const lost = isUnanswered ? [content] : [];
          ownTries.current = {
            before,
            unanswered: [...unanswered, ...lost],
            isOpenEnded: isOpenEnded || !isRefused,
          };
          put({ ...(newest.current ?? current), tries: [...tries, ...lost] });
          if (!isUnanswered) draft.refused();
        }
        release();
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

interface Tries<Values> {
  unanswered: readonly Partial<Values>[];
  /** The stored list that holds the record, as it was before the first of these saves. */
  before: readonly unknown[];
  /** One has neither succeeded nor been refused: what was typed is still there after the user has left to check. */
  isOpenEnded: boolean;
}

const noTries = { unanswered: [], before: [], isOpenEnded: false };

/** An editor goes on where it was interrupted, on top of what the record holds by now. */
function started<Values extends object>(stored: Values, left: Draft<Values>, given?: Partial<Values>): Edit<Values> {
  const opened = { ...stored, ...left.over, ...given };
  return { opened, edited: { ...opened, ...left.typed, ...given }, tries: left.tries };
}
