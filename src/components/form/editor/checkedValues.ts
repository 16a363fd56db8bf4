import { Toast } from '@/api/toast';
import type { FormHandle } from '../Form';

/** What a form holds, once nothing is wrong with it; until then the user is told what is. */
export function checkedValues<Values>(form: FormHandle<Values> | null): Partial<Values> | undefined {
  if (!form) return;
  const { errors, data } = form.validate();
  if (!errors.length) return data;
  Toast.show(errors.join('、'));
}
