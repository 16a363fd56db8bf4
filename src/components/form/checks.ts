import { type FieldLook, isEmpty } from './FieldProps';
import type { Failure } from './useField';

/** Most things are chosen: nothing chosen fails. */
export const notChosen = ({ required, label = '' }: FieldLook, value: unknown): Failure | undefined =>
  required && isEmpty(value) ? { message: `请选择${label}`, hint: '请选择' } : undefined;

const isBlank = (value: unknown) => isEmpty(value) || (typeof value === 'string' && !value.trim());

/** Blanks alone are no text. */
export const missing = ({ required, label = '' }: FieldLook, value: unknown, hint = '请输入'): Failure | undefined =>
  required && isBlank(value) ? { message: `${label}不得为空`, hint } : undefined;
