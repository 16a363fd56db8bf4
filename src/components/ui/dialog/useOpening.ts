import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { type Kept, KeptContext } from './useKeptState';

const inner = 'overlay';
/** Under this name the content of an overlay finds out whether that is on screen already. */
export const isShown = 'shown';

/**
 * The openings of an overlay, and what the content of the newest one has left. An overlay within another, like a picker
 * in a sheet, is taken away together with that, which keeps its state as well.
 */
export function useOpening(isOpen: boolean) {
  const around = use(KeptContext);
  const navigation = use(NavigationContext);
  const [opening, setOpening] = useState(() => ({
    isOpen,
    times: 0,
    kept: ((isOpen && around?.get(inner)) || new Map()) as Kept,
  }));
  if (opening.isOpen !== isOpen) setOpening({ isOpen, times: opening.times + Number(isOpen), kept: new Map() });
  const { times, kept } = opening;
  useEffect(() => {
    if (!isOpen) return;
    around?.delete(inner);
    return () => {
      if (navigation?.isFocused() === false) around?.set(inner, kept);
    };
  }, [around, navigation, isOpen, kept]);
  // Coming back, the inner one opens after the outer one, above which it lies. Within one that is open, it opens at once:
  // the next tap would still hit what lies beneath.
  const [isReady, setReady] = useState(!around || around.has(isShown));
  useEffect(() => setReady(true), []);
  return { times, kept, isReady };
}
