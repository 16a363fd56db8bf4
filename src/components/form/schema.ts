import type { ComponentProps, ComponentType, ReactElement } from 'react';
import type { FieldLook, FieldProps } from './FieldProps';
import type { fields } from './fields';

/** The flat record that a form edits. */
export type FormValues = Record<string, unknown>;

type Fields = typeof fields;

/** Properties of a field that its form sets, and those that rows state in another way. */
type Given = 'ref' | 'value' | 'changeValue' | 'limitedInfo' | 'initData' | 'validate';

/** The names in the record under which a field can keep what it reports. */
type KeyFor<Value, Values> = Extract<
  {
    [Key in keyof Values]-?: [Value] extends [Values[Key]]
      ? Key
      : [NonNullable<Values[Key]>] extends [Value]
        ? Key
        : never;
  }[keyof Values],
  string | number
>;

interface Rules<Value, Values> {
  /** Whether the field is read-only, whatever the form's `limitedData` says. */
  disabledFn?(value: Value, values: Values): boolean;
  /** Returns what is wrong, or an empty text. Replaces the field's format checks; isn't called without a value. */
  validate?(value: Value, values: Values): string;
}

/** The rules that a row can have: only those whose property its field takes. */
type RulesOf<Props, Value, Values> = Pick<
  Rules<Value, Values>,
  ('disabled' extends keyof Props ? 'disabledFn' : never) | ('validate' extends keyof Props ? 'validate' : never)
>;

interface Hideable<Values> {
  /** While it answers true, the row is neither drawn nor checked; its value stays. */
  hidden?(values: Values): boolean;
}

/** The rows that a field allows, one for each way to use it: a field whose value depends on its mode has several. */
type RowOf<Type, Props, Values> = Props extends { changeValue(value: infer Value): void }
  ? {
      type: Type;
      /** Where the value is kept; no two rows of a form share one. */
      key: KeyFor<Value, Values>;
    } & Omit<Props, Given> &
      RulesOf<Props, Value, Values> &
      Hideable<Values>
  : never;

type CommonRow<Values> = {
  [Type in keyof Fields]: RowOf<Type, ComponentProps<Fields[Type]>, Values>;
}[keyof Fields];

/** A field of the screen's own: any component that takes the properties that every field takes. */
type OwnRow<Values> = {
  [Key in keyof Values & string]-?: {
    type: ComponentType<FieldProps<NonNullable<Values[Key]>>>;
    key: Key;
  } & FieldLook &
    Hideable<Values>;
}[keyof Values & string];

export type FieldRow<Values = FormValues> = CommonRow<Values> | OwnRow<Values>;

export interface GroupRow<Row, Values = FormValues> extends Hideable<Values>, Omit<FieldLook, 'underLine'> {
  type: 'cardGroup';
  /** Names the group; the form keeps no value under it. */
  key: string | number;
  items: readonly Row[];
  /** The form's `limitedData` locks nothing here. */
  unLimited?: boolean;
  /** Shows a strip that keeps the value `lock`. */
  lock?: boolean;
}

interface CustomRow<Values> extends Hideable<Values> {
  type: 'custome';
  key: string | number;
  custome: ReactElement;
}

/**
 * One row of a form. `Values` is the record that the form edits: it decides which rows can stand under which key, and
 * what their functions get.
 *
 *     const forms: FormFieldSchema<Building>[] = [
 *       { type: 'cardTextInput', key: 'name', label: '楼栋名称', required: true },
 *       { type: 'cardDate', key: 'sold', label: '售出日期', hidden: ({ status }) => status !== 'sold' },
 *       { type: KeeperField, key: 'keeper', label: '管理员' }, // (props: FieldProps<Keeper>) => …
 *     ];
 */
export type FormFieldSchema<Values = FormValues> =
  FieldRow<Values> | GroupRow<FieldRow<Values>, Values> | CustomRow<Values>;

/** A row as the form itself reads it: what its functions take was checked where it was written. */
export interface AnyFieldRow extends FieldLook, Hideable<object> {
  type: keyof Fields | ComponentType<never>;
  key: string | number;
  disabled?: boolean;
  disabledFn?(value: unknown, values: object): boolean;
  validate?(value: unknown, values: object): string;
}

export type AnyRow = AnyFieldRow | GroupRow<AnyFieldRow, object> | CustomRow<object>;
