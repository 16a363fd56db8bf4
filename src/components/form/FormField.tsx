import { type ComponentType, memo, type Ref, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { sameContent } from '@/api/value/sameContent';
import { Txt } from '@/components/ui/Txt';
import type { FieldHandle } from './FieldProps';
import { fields } from './fields';
import type { AnyFieldRow, FormValues } from './schema';
import type { Register } from './useFieldChecks';

/** What the rows of a form share. */
export interface FormState {
  values: FormValues;
  /** What the record came with. */
  initial: FormValues;
  /** Which of the stored values may be changed, by field key. Without it all may. */
  limitedData?: FormValues;
  change(key: string | number, value: unknown): void;
  /** The newest values, also before the next render. */
  current(): FormValues;
}

interface FormFieldProps {
  info: AnyFieldRow;
  form: FormState;
  register: Register;
}

/** A row of a form: its field draws again only when what it shows has other content. */
export function FormField({ info, form, register }: FormFieldProps) {
  const { type, key, hidden, disabled, disabledFn, validate, ...look } = info;
  const value = form.values[key];
  const newest = useRef(validate);
  useLayoutEffect(() => {
    newest.current = validate;
  });
  const given = {
    ...look,
    value,
    changeValue: (changed: unknown) => form.change(key, changed),
    initData: form.initial[key],
    limitedInfo: form.limitedData && (form.limitedData[key] ?? []),
    // Undefined leaves it to the form's `limitedData`.
    disabled: disabled || disabledFn?.(value, form.values),
    // A field that isn't drawn again still asks the newest rule about the newest values.
    validate: validate && ((typed: unknown) => newest.current?.(typed, form.current()) ?? ''),
  };
  return <Field type={type} name={key} given={given} register={register} />;
}

interface GivenProps {
  ref: Ref<FieldHandle>;
  value: unknown;
  changeValue(value: unknown): void;
}

interface FieldShellProps {
  type: AnyFieldRow['type'];
  name: string | number;
  given: Omit<GivenProps, 'ref'> & { label?: string };
  register: Register;
}

/** Two functions count as the same content, two components don't. */
const isSame = (before: FieldShellProps, now: FieldShellProps) => before.type === now.type && sameContent(before, now);

const Field = memo(function Field({ type, name, given, register }: FieldShellProps) {
  // The types of its properties were checked where the row was written.
  const Component = (typeof type === 'string' ? fields[type] : type) as ComponentType<GivenProps> | undefined;
  if (!Component)
    return (
      <Txt style={styles.unknown}>
        不存在该类型表单：{given.label}-{String(type)}
      </Txt>
    );
  return (
    <Component
      {...given}
      ref={(handle) => {
        register(name, handle);
      }}
    />
  );
}, isSame);

const styles = StyleSheet.create({ unknown: { padding: 12 } });
