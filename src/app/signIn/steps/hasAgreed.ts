import { Toast } from '@/api/toast';
import { store } from '@/store/store';

/** Whether the user agreed to the terms; if not, a toast asks for it. */
export function hasAgreed(): boolean {
  const agreed = Boolean(store.getState().commonInfo.isAgree);
  if (!agreed) Toast.show('请同意协议');
  return agreed;
}
