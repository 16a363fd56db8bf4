import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { CardGroup } from './CardGroup';
import { FormField, type FormState } from './FormField';
import { type Lists, listFields } from './listFields';
import type { AnyRow, FormFieldSchema, FormValues } from './schema';
import { useFieldChecks } from './useFieldChecks';

export interface FormHandle<Values = FormValues> {
  /** What is wrong with the rows on screen, and a copy of all values, those of hidden rows included. */
  validate(): { errors: string[]; data: Partial<Values> };
  /** Which fields hold several things. */
  lists(): Lists<Values>;
  /** Puts a loaded record in place of all values. */
  setDefaultData(values: Partial<Values>): void;
  /** Sets some values, for example those that follow from another. */
  updateData(values: Partial<Values>): void;
}

type Change<Values> = [
  key: Extract<keyof Values, string>,
  value: Values[keyof Values],
  values: Partial<Values>,
  /** That value, and those that `follow` has changed with it. */
  changed: Partial<Values>,
];

export interface FormProps<Values> {
  ref?: Ref<FormHandle<Values>>;
  /** A function where the rows depend on what was entered. */
  forms: readonly FormFieldSchema<Values>[] | ((values: Partial<Values>) => readonly FormFieldSchema<Values>[]);
  /** What stands above the fields of a group, by the group's key. */
  slots?: Record<string, ReactNode>;
  /**
   * The values that the fields start with. If the record loads anew behind the form, only what is locked follows it.
   */
  defaultValue?: Partial<Values>;
  /** Default values that follow the clock, like the date of a new record: shown until the user changes them. */
  presets?: Partial<Values>;
  /** Values that were typed before and never saved; they replace the default ones. Read once too, and never locked. */
  unsaved?: Partial<Values>;
  /**
   * Given it, fields refuse to change the values that the record came with, except those that it lists
   * under the field's key: `{}` freezes them all, while empty fields stay open.
   */
  limitedData?: { readonly [Key in keyof Values]?: unknown };
  /** What changes in other fields when the user changes one: `values` have the new value by then. */
  follow?(changed: keyof Values, values: Partial<Values>): Partial<Values> | undefined;
  /** After each change that the user makes: `values` and the handle have the new value by then. */
  changeValue?(...change: Change<Values>): void;
}

/** Edits a record through a list of rows. */
export function Form<Values extends object = FormValues>({
  ref,
  slots,
  defaultValue,
  unsaved,
  ...props
}: FormProps<Values>) {
  const { forms, limitedData, presets, follow, changeValue } = props;
  const [loaded, setLoaded] = useState<FormValues>();
  const [kept, setKept] = useState<FormValues>({ ...defaultValue, ...unsaved });
  const values: FormValues = { ...presets, ...kept };
  const latest = useRef(kept);
  // A photo may be stored while another screen is in front, and this form isn't drawn.
  const listeners = useRef({ follow, changeValue });
  const { register, validate } = useFieldChecks();

  const keep = (changed: FormValues) => {
    latest.current = changed;
    setKept(changed);
  };
  const form: FormState = {
    values,
    initial: loaded ?? { ...defaultValue },
    limitedData,
    current: () => ({ ...presets, ...latest.current }),
    change(key, value) {
      const further = listeners.current.follow?.(
        key as keyof Values,
        { ...latest.current, [key]: value } as Partial<Values>,
      );
      const changed = { [key]: value, ...further };
      keep({ ...latest.current, ...changed });
      listeners.current.changeValue?.(...([String(key), value, latest.current, changed] as Change<Values>));
    },
  };
  useLayoutEffect(() => {
    listeners.current = { follow, changeValue };
  });
  // From here on the rows are treated alike, whatever record they were written for.
  const rows = (typeof forms === 'function' ? forms(values as Partial<Values>) : forms) as readonly AnyRow[];
  useImperativeHandle(ref, () => ({
    validate: () => ({ errors: validate(), data: form.current() as Partial<Values> }),
    lists: () => listFields(rows),
    setDefaultData(record) {
      setLoaded({ ...record });
      keep({ ...record });
    },
    updateData: (record) => keep({ ...latest.current, ...record }),
  }));

  return (
    <View>
      {rows.map((info) => {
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
