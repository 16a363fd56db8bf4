import { useRef } from 'react';
import { Toast } from '@/api/toast';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import type { WriteName } from '@/store/staleAfter';
import { isOnce, useWrite, type WriteOptions } from '@/store/useWrite';
import type { Lists } from '../listFields';
import { changesOf, type Edit, laidOver, triedEntry } from './laidOver';
import { type DraftOptions, useEditorDraft } from './useEditorDraft';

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

export interface SaveOptions<Values> extends DraftOptions<Values> {
  /** Leaves the editor after a save, once its screen is in front; it gets what the backend has answered. */
  leave?(answer: unknown): void;
  /** The editor stays open after saving and can save again. */
  stays?: boolean;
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
 */
export function useSave<Values extends object>(
  options: SaveOptions<Values> & { opened: Values },
): Saving<Values> & { values: Values; opened: Values };
export function useSave<Values extends object>(
  options: SaveOptions<Values>,
): Saving<Values> & { values: Values | undefined; opened: Values | undefined };
export function useSave<Values extends object>({ leave: goOn, stays, ...options }: SaveOptions<Values>) {
  /** What is on its way to the backend. */
  const sent = useRef<Partial<Values>>(undefined);
  /** Everything is saved: later changes aren't kept. */
  const isDone = useRef(false);
  const ownTries = useRef<Tries<Values>>(noTries);
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();
  const { draft, edit, newest, put } = useEditorDraft(
    options,
    () => Boolean(sent.current) || ownTries.current.isOpenEnded,
  );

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
      unanswered.map((one) => ({ ...newest()?.opened, ...one })),
    );
  };
  const onto = (now?: object, lists?: Lists<Values>) => {
    const changed = { opened: {}, edited: {}, ...newest(), lists };
    return now ? laidOver(now, changed) : changesOf(changed);
  };

  const save = <Name extends WriteName>(saved: WriteOptions<Name>) => {
    const current = newest();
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
        if (goOn) leave(() => goOn(data));
      },
      final(ok, isUnanswered) {
        sent.current = undefined;
        isDone.current = ok && !stays;
        if (ok) {
          ownTries.current = noTries;
          draft.saved(content, isOnce(saved));
          if (stays) put({ opened: current.edited, edited: { ...newest()?.edited } as Partial<Values> });
        } else {
          const { before, unanswered, isOpenEnded } = ownTries.current;
          const lost = isUnanswered ? [content] : [];
          ownTries.current = {
            before,
            unanswered: [...unanswered, ...lost],
            isOpenEnded: isOpenEnded || !isRefused,
          };
          put({ ...(newest() ?? current), tries: [...tries, ...lost] });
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
      const current = newest();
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
