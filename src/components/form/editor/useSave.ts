import { type RefObject, useEffect, useRef, useState } from 'react';
import { secret } from '@/api/masked';
import type { FetchName } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { changesIn } from '@/store/readFirst';
import { store } from '@/store/store';
import { unsaved } from '@/store/unsaved';
import { useWrite, type WriteOptions } from '@/store/useWrite';

const signedIn = () => store.getState().loginInfo?.userInfo.employeeId;

/** Values on their way to the backend: an editor that opens meanwhile starts without them. */
const sent = new Set<unknown>();

function leftIn(editor: string): unknown {
  const values = unsaved.get(editor);
  return sent.has(values) ? undefined : values;
}

/**
 * The key of what an employee hasn't saved in the editor of this route. It lies readable on the phone, so it contains
 * no secrets.
 */
export const editorOf = (owner: string | undefined, name: string, params?: object) =>
  JSON.stringify([owner, name, params], (field, value) => (secret.test(field) ? undefined : value));

interface SaveOptions<Values> {
  /** The route's. */
  name: string;
  params?: object;
  /**
   * Of an editor that changes a record: what it starts with. Only what was typed over it waits then, since others may
   * have changed the rest by the time that the editor opens again.
   */
  opened?: Partial<Values>;
  /** The editor stays open after saving and can save again. */
  stays?: boolean;
  /** Of a sheet: holds something for as long as it is open, also while its screen has taken it to the back. */
  sheet?: RefObject<object | undefined>;
}

/**
 * Saves what an editor holds, once, and leaves its screen. What it is told to `keep` stays on the phone until it is
 * saved, or given up by leaving: when the sign-in ends or the system closes the app, when another screen takes the place
 * of a sheet, and when a save fails too late for the user to see it, the same editor starts with the `unsaved` values
 * the next time that the same employee opens it.
 */
export function useSave<Values>({ name, params, opened, stays, sheet }: SaveOptions<Values>) {
  // Whoever opened the editor owns what is typed in it, whatever happens to the sign-in meanwhile.
  const [owner] = useState(signedIn);
  const editor = editorOf(owner, name, params);
  const [start] = useState(() => leftIn(editor) as Values | undefined);
  const newest = useRef(start);
  const state = useRef<'open' | 'saving' | 'saved' | 'left'>('open');
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();

  useEffect(() => {
    if (start !== undefined) Toast.show('已恢复上次未保存的内容');
  }, [start]);
  useEffect(() => {
    if (state.current === 'left') state.current = 'open';
    return () => {
      if (state.current !== 'open' || sheet?.current || signedIn() !== owner) return;
      unsaved.remove(editor, newest.current);
      state.current = 'left';
    };
  }, [editor, owner, sheet]);

  const keep = (values: Values) => {
    // An upload may end after its editor was left.
    if (state.current === 'saved' || state.current === 'left') return;
    const entered = opened ? (changesIn(Object(values), opened) as Values) : values;
    const isEntered = Object.keys(Object(entered)).length > 0;
    if (!isEntered && !opened) return;
    if (isEntered) unsaved.set(editor, entered);
    else unsaved.remove(editor, newest.current);
    newest.current = entered;
  };
  const save = <Name extends FetchName>(values: Values, options: WriteOptions<Name>) => {
    if (state.current !== 'open') return;
    keep(values);
    state.current = 'saving';
    const waiting = newest.current;
    sent.add(waiting);
    write({
      ...options,
      final(ok) {
        state.current = ok && !stays ? 'saved' : 'open';
        sent.delete(waiting);
        if (ok) unsaved.remove(editor, newest.current);
        options.final?.(ok);
      },
    });
  };
  return { unsaved: start, keep, save, leave, saving: writing || leaving };
}
