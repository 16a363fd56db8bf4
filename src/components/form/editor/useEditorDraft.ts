import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { KeptContext } from '@/components/ui/dialog/useKeptState';
import { type About, type Draft, ownDraft } from './drafts';
import type { Edit } from './laidOver';
import { RootGoneContext } from './RootKeeper';

export interface DraftOptions<Values> {
  /** The name of the route, or the title of a sheet. */
  name: string;
  about?: About;
  /** What the editor starts with; missing until it is loaded. */
  opened: Values | undefined;
  /** What the route decides, whatever was entered before. */
  given?: Partial<Values>;
  /** The field, if any, that tells how others were worked out. No record holds it, so a draft isn't compared by it. */
  note?: keyof Values;
  /** Whether a sheet is open: it is mounted before it opens and after it has closed. */
  isOpen?: boolean;
}

/**
 * What an editor holds, from its opening until it is left.
 *
 * What was typed stays on the phone, with the values that it replaced, until it is saved or given up. Leaving the
 * editor gives it up, unless the sign-in has ended, the phone has taken the whole screen, or a save has neither
 * succeeded nor been refused by the backend, which `isUnsettled` tells. The next editor of the same record, opened by
 * the same employee, goes on as if it had never closed.
 */
export function useEditorDraft<Values extends object>(options: DraftOptions<Values>, isUnsettled: () => boolean) {
  const { name, about, opened, isOpen = true } = options;
  // Whoever opened the editor owns what is typed in it, whatever happens to the sign-in meanwhile.
  const [owner] = useState(() => session.selfEmpId);
  const [draft] = useState(() => ownDraft<Values>(name, about));
  const begun = (record: Values) => started(record, draft.takeFor(record, options.note), options.given);
  const [edit, draw] = useState(() => opened && begun(opened));
  const newest = useRef(edit);
  const around = use(KeptContext);
  const navigation = use(NavigationContext);
  const isRootGone = use(RootGoneContext);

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
  const isGivenUp = useEffectEvent(() => {
    // Another screen takes away an open sheet, and with it an editor that stands in it.
    const isCovered = around && navigation?.isFocused() === false;
    return !isUnsettled() && !isCovered && !isRootGone.current && session.selfEmpId === owner;
  });
  useEffect(() => {
    if (!isOpen || !isBegun) return;
    if (draft.isRestored()) Toast.show('已恢复上次未保存的内容');
    const release = draft.hold();
    return () => {
      release();
      if (isGivenUp()) draft.remove();
    };
  }, [isOpen, isBegun, draft]);

  return {
    draft,
    /** As it was last drawn. */
    edit,
    /** The newest state, also between two renders. */
    newest: () => newest.current,
    put,
  };
}

/** An editor goes on where it was interrupted, on top of what the record holds by now. */
function started<Values extends object>(stored: Values, left: Draft<Values>, given?: Partial<Values>): Edit<Values> {
  const opened = { ...stored, ...left.over, ...given };
  return { opened, edited: { ...opened, ...left.typed, ...given }, tries: left.tries };
}
