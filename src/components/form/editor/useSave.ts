import { useEffect, useRef, useState } from 'react';
import type { RequestOptions } from '@/api/request';
import type { FetchName } from '@/api/table/operations';
import { useLeave } from '@/components/ui/screen/useLeave';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';

/** By user and editor, what was typed and neither saved nor given up. */
const lost = new Map<string, unknown>();

/**
 * Saves what an editor holds, once, and leaves its screen. When that fails too late for the user to see it, or when the
 * sign-in ends over what the editor was told to `keep`, the same editor starts with the `unsaved` values the next time.
 */
export function useSave<Values>({ name, params }: { name: string; params?: object }) {
  const employeeId = useAppInfo((info) => info.eId);
  const editor = JSON.stringify([employeeId, name, params]);
  const [unsaved] = useState(() => lost.get(editor) as Values | undefined);
  const isOpen = useRef(true);
  const typed = useRef<Values>(undefined);
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();

  useEffect(() => {
    lost.delete(editor);
    isOpen.current = true;
    const forget = store.subscribe(() => {
      if (!store.getState().loginInfo && typed.current) lost.set(editor, typed.current);
    });
    return () => {
      forget();
      isOpen.current = false;
    };
  }, [editor]);

  const save = <Name extends FetchName>(values: Values, options: Omit<RequestOptions<Name>, 'cancelFlag' | 'final'>) =>
    write({
      ...options,
      final(ok) {
        if (!ok && !isOpen.current) lost.set(editor, values);
      },
    });
  const keep = (values: Values) => {
    typed.current = values;
  };
  return { unsaved, keep, save, leave, saving: writing || leaving };
}
