import { type FieldLook, isEmpty } from './FieldProps';
import type { Failure } from './useField';

/** Most things are chosen: nothing chosen fails. */
export const notChosen = ({ required, label = '' }: FieldLook, value: unknown): Failure | undefined =>
  required && isEmpty(value) ? { message: `请选择${label}`, hint: '请选择' } : undefined;

export const missing = ({ required, label = '' }: FieldLook, value: unknown, hint = '请输入'): Failure | undefined =>
  required && isEmpty(value) ? { message: `${label}不得为空`, hint } : undefined;
