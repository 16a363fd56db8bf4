import { memo, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { fields } from './fields';
import { sameContent } from './sameContent';
import type { FieldRow, FormValues } from './schema';
import type { Register } from './useFieldChecks';

/** What the rows of a form share. */
export interface FormState {
  values: FormValues;
  /** What the record came with. */
  initial: FormValues;
  /** By field key, which of the values that the record came with may be changed; without it all may. */
  limitedData?: Record<string, unknown>;
  change(key: string | number, value: unknown): void;
  /** The values of this moment, ahead of the drawing. */
  current(): FormValues;
}

interface FormFieldProps {
  info: FieldRow;
  form: FormState;
  register: Register;
}

/** A row of a form: its field draws again only when what it shows has other content. */
export function FormField({ info, form, register }: FormFieldProps) {
  const { key } = info;
  const value = form.values[key];
  const newest = useRef(info);
  useLayoutEffect(() => {
    newest.current = info;
  });
  return (
    <Field
      info={info}
      value={value}
      initData={form.initial[key]}
      limitedInfo={form.limitedData && (form.limitedData[key] ?? [])}
      disabled={isDisabled(info, value, form.values)}
      changeValue={(changed) => form.change(key, changed)}
      register={register}
      call={(name, given) => functionOf(newest.current, name)?.(...given, form.current())}
    />
  );
}

/** Nothing when the row leaves it to the form's `limitedData`. */
function isDisabled(info: FieldRow, value: unknown, values: FormValues): boolean | undefined {
  if ('disabled' in info && info.disabled) return true;
  return 'disabledFn' in info ? info.disabledFn?.(value, values) : undefined;
}

type AnyFunction = (...given: unknown[]) => unknown;
const functionOf = (info: FieldRow, name: string) => (info as unknown as Record<string, AnyFunction | undefined>)[name];

interface FieldShellProps {
  info: FieldRow;
  value: unknown;
  initData: unknown;
  limitedInfo: unknown;
  disabled?: boolean;
  changeValue(value: unknown): void;
  register: Register;
  /** Calls a function of the row as the row is now, with the form values of that moment last. */
  call(name: string, given: unknown[]): unknown;
}

const Field = memo(function Field({ info, register, call, ...given }: FieldShellProps) {
  const { type, key, hidden, ...keys } = info;
  const Component = fields[type];
  if (!Component)
    return (
      <Txt style={styles.unknown}>
        不存在该类型表单：{info.label}-{type}
      </Txt>
    );
  const functions = Object.entries(keys)
    .filter(([, part]) => typeof part === 'function')
    .map(([name]) => [name, (...args: unknown[]) => call(name, args)]);
  return (
    <Component
      {...keys}
      {...Object.fromEntries(functions)}
      {...given}
      ref={(handle) => {
        register(key, handle);
      }}
    />
  );
}, sameContent);

const styles = StyleSheet.create({ unknown: { padding: 12 } });
