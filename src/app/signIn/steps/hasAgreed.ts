import { Toast } from '@/api/toast';
import { store } from '@/store/store';

/** Whether the user agreed to the terms; if not, a toast asks for it. */
export function hasAgreed(): boolean {
  const agreed = Boolean(store.getState().commonInfo.isAgree);
  if (!agreed) Toast.show('请同意协议');
  return agreed;
}

/** Whether the user accepted the terms, at the first start or by the tick: iPhones go on after a refusal at the start. */
export const hasConsented = () => Boolean(store.getState().commonInfo.isPrivacy) || hasAgreed();
