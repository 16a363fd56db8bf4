import { useImperativeHandle, useState } from 'react';
import { sameContent } from '@/api/value/sameContent';
import type { FieldProps } from './FieldProps';

/** What is wrong with a value: `message` is for the toast of the form, `hint` is shown beside the label. */
export interface Failure {
  message: string;
  hint: string;
}

/** Runs a field's check on every value that it reports, and when its form asks. */
export function useField<Value>(
  { ref, value, changeValue }: FieldProps<Value>,
  check: (value?: Value | null) => Failure | undefined,
) {
  const [checked, setChecked] = useState({ value, hint: '' });
  const run = (tried?: Value | null) => {
    const failure = check(tried);
    setChecked({ value: tried, hint: failure?.hint ?? '' });
    return failure?.message ?? '';
  };
  useImperativeHandle(ref, () => ({ validate: () => run(value) }));
  const report = (changed: Value) => {
    changeValue(changed);
    run(changed);
  };
  // A value that was set from outside, for example by another field, hasn't been checked.
  return { hint: sameContent(checked.value, value) ? checked.hint : '', report };
}
