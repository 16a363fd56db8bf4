import type { Ref } from 'react';

/** What a form asks of its fields. */
export interface FieldHandle {
  /** The one message that names what is wrong, or an empty text; the field shows a hint of its own. */
  validate(): string;
}

/** How every field can look. */
export interface FieldLook {
  label?: string;
  /** The label gets a star, and an empty value is an error. */
  required?: boolean;
  /** An explanation behind an icon after the label. */
  tips?: string;
  bordered?: boolean;
  underLine?: boolean;
  /** No card of its own: the field stands in a group. */
  hiddenCard?: boolean;
}

/** A field keeps no state of its value: its parent does. */
export interface FieldProps<Value> extends FieldLook {
  ref?: Ref<FieldHandle>;
  value?: Value | null;
  changeValue(value: Value): void;
}

/** Lets a field refuse to change what its record came with. */
export interface Lockable {
  /** When given, the rules below don't count. */
  disabled?: boolean;
  /** From the form's `limitedData`: lists the stored values that may still be changed. Without it nothing is locked. */
  limitedInfo?: unknown;
  /** From the form's `defaultValue`: the value that the record came with. */
  initData?: unknown;
}

export const isEmpty = (value: unknown): value is undefined | null | '' =>
  value === undefined || value === null || value === '';

/** Whether the value that the record came with must stay. `numeric` compares numbers, not texts: "2.0" is 2. */
export function isLocked({ disabled, limitedInfo, initData }: Lockable, numeric = false): boolean {
  if (disabled !== undefined) return disabled;
  if (isEmpty(limitedInfo) || isEmpty(initData)) return false;
  if (typeof limitedInfo === 'string') return !limitedInfo.includes(String(initData));
  return !listOf(limitedInfo).some((one) => one === initData || (numeric && Number(one) === Number(initData)));
}

export const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);
