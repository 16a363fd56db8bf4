import { Toast } from '@/api/toast';
import type { FormHandle } from '../Form';

/**
 * The values of a form; nothing if something is wrong with them, which a toast then names together with the `further`
 * errors of the caller.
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
