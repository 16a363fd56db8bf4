import { Toast } from '@/api/toast';
import type { FormHandle } from '../Form';

type Handle<Values> = FormHandle<Values> | null;

/**
 * What a form holds, once nothing is wrong with it; until then the user is told what is. Several forms of one record are
 * checked together, and with them whatever else the caller has found wrong.
 */
export function checkedValues<Values>(
  forms: Handle<Values> | readonly Handle<Values>[],
  further: readonly string[] = [],
): Partial<Values> | undefined {
  const checked = [forms].flat().map((form) => (form as Handle<Values>)?.validate());
  if (checked.includes(undefined)) return;
  const errors = [...checked.flatMap((one) => one?.errors ?? []), ...further];
  if (!errors.length) return Object.assign({}, ...checked.map((one) => one?.data));
  Toast.show(errors.join('、'));
}
