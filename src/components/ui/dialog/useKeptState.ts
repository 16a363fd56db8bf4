import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useState } from 'react';

type Kept = Map<string, unknown>;

/** What the content of an open overlay held when another screen took it away. */
export const KeptContext = createContext<Kept | undefined>(undefined);

const inner = 'overlay';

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
  // Coming back, the inner one opens after the outer one, above which it lies.
  const [isReady, setReady] = useState(!around);
  useEffect(() => setReady(true), []);
  return { times, kept, isReady };
}

/**
 * `useState` for what is chosen or typed in a popup. While another screen is in front, the popup isn't drawn and loses
 * all other state; this one is there again when the user comes back. Each opening starts from `initial`.
 *
 *     const [chosen, setChosen] = useKeptState('chosen', value);
 *
 * The name tells it from what else stands in the same popup.
 */
export function useKeptState<Value>(name: string, initial: Value | (() => Value)) {
  const kept = use(KeptContext);
  const navigation = use(NavigationContext);
  const [value, setValue] = useState<Value>(kept?.has(name) ? (kept.get(name) as Value) : initial);
  useEffect(() => {
    kept?.delete(name);
    return () => {
      if (navigation?.isFocused() === false) kept?.set(name, value);
    };
  }, [kept, navigation, name, value]);
  return [value, setValue] as const;
}
