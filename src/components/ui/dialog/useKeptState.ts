import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useState } from 'react';

export type Kept = Map<string, unknown>;

/** What the content of an open overlay held when another screen took it away. */
export const KeptContext = createContext<Kept | undefined>(undefined);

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
