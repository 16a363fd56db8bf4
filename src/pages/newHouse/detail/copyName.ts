import { Toast } from '@/api/toast';
import { copyText } from '@/platform/clipboard';

/** One of the names that a project is sold under. */
export function copyName(name?: string) {
  if (!name) return;
  copyText(name);
  Toast.show('复制成功');
}
