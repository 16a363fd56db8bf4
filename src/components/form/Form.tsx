import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { CardGroup } from './CardGroup';
import { FormField, type FormState } from './FormField';
import type { FormFieldSchema, FormValues } from './schema';
import { useFieldChecks } from './useFieldChecks';

export interface FormHandle<Values = FormValues> {
  /** What is wrong with the rows on screen, and a copy of all values, those of hidden rows included. */
  validate(): { errors: string[]; data: Partial<Values> };
  /** Puts a loaded record in the place of all values. */
  setDefaultData(values: Partial<Values>): void;
  /** Sets some values, for example those that follow from another. */
  updateData(values: Partial<Values>): void;
}

interface FormProps<Values> {
  ref?: Ref<FormHandle<Values>>;
  forms: readonly FormFieldSchema<Values>[];
  /** By group key, what stands above the group's fields. */
  slots?: Record<string, ReactNode>;
  /** Read once, when the form is created. */
  defaultValue?: Partial<Values>;
  /**
   * Given it, fields refuse to change the values that the record came with, except those that it lists
   * under the field's key: `{}` freezes them all, while empty fields stay open.
   */
  limitedData?: Record<string, unknown>;
  /** After each change that the user makes; the handle knows the new values by then. */
  changeValue?(key: string, value: unknown, values: Partial<Values>): void;
}

/** Edits a record through a list of rows. */
export function Form<Values extends object = FormValues>({ ref, slots, defaultValue, ...props }: FormProps<Values>) {
  const forms = props.forms as unknown as readonly FormFieldSchema[];
  const { limitedData, changeValue } = props;
  const [initial, setInitial] = useState<FormValues>({ ...defaultValue });
  const [values, setValues] = useState(initial);
  const latest = useRef(initial);
  const reports = useRef<[key: string, value: unknown, values: FormValues][]>([]);
  const { register, validate } = useFieldChecks();

  const keep = (kept: FormValues) => {
    latest.current = kept;
    setValues(kept);
  };
  const form: FormState = {
    values,
    initial,
    limitedData,
    current: () => latest.current,
    change(key, value) {
      keep({ ...latest.current, [key]: value });
      reports.current.push([String(key), value, latest.current]);
    },
  };
  useEffect(() => {
    for (const [key, value, changed] of reports.current.splice(0))
      changeValue?.(key, value, changed as Partial<Values>);
  });
  useImperativeHandle(ref, () => ({
    validate: () => ({ errors: validate(), data: { ...latest.current } as Partial<Values> }),
    setDefaultData(record) {
      setInitial({ ...record });
      keep({ ...record });
    },
    updateData: (record) => keep({ ...latest.current, ...record }),
  }));

  return (
    <View>
      {forms.map((info) => {
        const { key } = info;
        if (info.hidden?.(values)) return null;
        if (info.type === 'custome') return <View key={key}>{info.custome}</View>;
        if (info.type !== 'cardGroup') return <FormField key={key} info={info} form={form} register={register} />;
        return (
          <CardGroup
            key={key}
            ref={(handle) => {
              register(key, handle);
            }}
            info={info}
            form={form}
            slot={slots?.[key]}
          />
        );
      })}
    </View>
  );
}
