import { Toast } from '@/api/toast';
import { copyText } from '@/platform/clipboard';
import { openLink } from '@/platform/links';
import { useAppInfo } from '@/store/useAppInfo';
import { withEid } from './shareLink';

/** Opens a page of the consumer site in the phone's browser. */
export function useOpenWebPage() {
  const employeeId = useAppInfo(({ eId }) => eId);
  return async (url: string) => {
    const link = withEid(url, employeeId);
    if (await openLink(link)) return;
    copyText(link);
    Toast.show('无法打开该链接，已为您复制至剪切板');
  };
}
