import { Toast } from '@/api/toast';
import type { FormHandle } from '../Form';

/**
 * What a form holds, once nothing is wrong with it; until then the user is told what is, and with that whatever else the
 * caller has found wrong.
 */
export function checkedValues<Values>(
  form: FormHandle<Values> | null,
  further: readonly string[] = [],
): Partial<Values> | undefined {
  const checked = form?.validate();
  if (!checked) return;
  const errors = [...checked.errors, ...further];
  if (!errors.length) return checked.data;
  Toast.show(errors.join('、'));
}
