import { type FieldLook, isEmpty } from './FieldProps';
import type { Failure } from './useField';

/** For fields with a choice: a required one must not be empty. */
export const notChosen = ({ required, label = '' }: FieldLook, value: unknown): Failure | undefined =>
  required && isEmpty(value) ? { message: `请选择${label}`, hint: '请选择' } : undefined;

const isBlank = (value: unknown) => isEmpty(value) || (typeof value === 'string' && !value.trim());

/** For fields with a text: a required one must not be blank. */
export const missing = ({ required, label = '' }: FieldLook, value: unknown, hint = '请输入'): Failure | undefined =>
  required && isBlank(value) ? { message: `${label}不得为空`, hint } : undefined;
