import { useRef } from 'react';

/** A field answers one message, a group those of its fields. */
interface Checked {
  validate(): string | string[];
}

export type Register = (key: string | number, handle: Checked | null) => void;

/**
 * The checks of the rows that are drawn. They run in the order in which their rows first appeared,
 * those with whole numbers for keys before all others: the order of an object's keys.
 */
export function useFieldChecks() {
  const handles = useRef<Record<string, Checked | null>>({});
  const register: Register = (key, handle) => {
    handles.current[key] = handle;
  };
  const validate = (): string[] =>
    Object.values(handles.current)
      .flatMap((handle) => handle?.validate() ?? [])
      .filter(Boolean);
  return { register, validate };
}
