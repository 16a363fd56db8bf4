import { useImperativeHandle, useState } from 'react';
import type { FieldProps } from './FieldProps';

/** What is wrong with a value: told by the form, and shortly beside the label. */
export interface Failure {
  message: string;
  hint: string;
}

/** Runs a field's check on every value that it reports, and when its form asks. */
export function useField<Value>(
  { ref, value, changeValue }: FieldProps<Value>,
  check: (value?: Value | null) => Failure | undefined,
) {
  const [hint, setHint] = useState('');
  const run = (checked?: Value | null) => {
    const failure = check(checked);
    setHint(failure?.hint ?? '');
    return failure?.message ?? '';
  };
  useImperativeHandle(ref, () => ({ validate: () => run(value) }));
  const report = (changed: Value) => {
    changeValue(changed);
    run(changed);
  };
  return { hint, report };
}
