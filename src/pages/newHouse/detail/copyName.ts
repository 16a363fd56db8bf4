import { Toast } from '@/api/toast';
import { copyText } from '@/platform/clipboard';

/** Copies one of a project's names to the clipboard. */
export function copyName(name?: string) {
  if (!name) return;
  copyText(name);
  Toast.show('复制成功');
}
