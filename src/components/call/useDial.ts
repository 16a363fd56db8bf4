import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { CallBindRequest } from '@/api/record/customer/contact';
import type { ApiResponse } from '@/api/request';
import { Toast } from '@/api/toast';
import { textAnswer } from '@/api/value/textAnswer';
import type { BlockedActionHandle } from '@/components/record/BlockedActionNotice';
import type { Navigation } from '@/components/ui/screen/route';
import { copyText } from '@/platform/clipboard';
import { openLink } from '@/platform/links';
import { whenActive } from '@/platform/whenActive';
import { useWrite } from '@/store/useWrite';
import { missingFollows } from './missingFollows';
import { endPlayback } from './useRecording';

/** Tells a user who has left the screen that they were calling from. */
export const notDialled = '您已离开该页面，电话未拨出';

/** Calls go through the backend, which tells the number to dial or rings the user back. */
export function useDial() {
  const navigation = useNavigation<Navigation>();
  const notice = useRef<BlockedActionHandle>(null);
  const { write, writing } = useWrite();

  const fail = (refusal: ApiResponse & { message: string }) => {
    const blocked = missingFollows(refusal, (myCustomerNo) => navigation.push('WriteFollow', { myCustomerNo }));
    if (blocked) notice.current?.show(blocked);
    else Toast.show(refusal.message);
  };
  const openDialler = async (answer: string) => {
    const number = textAnswer(answer);
    if (!number) return Toast.show('未知错误');
    // The user may have gone to another app, and no dialler opens from the background.
    await new Promise<void>(whenActive);
    // Over another customer's page, the number would be taken for theirs.
    if (!navigation.isFocused()) return Toast.show(notDialled);
    // Otherwise it goes on aloud after the call.
    endPlayback();
    if (await openLink(`tel:${number}`)) return;
    copyText(number);
    Toast.show(`您的设备不支持该功能，请手动拨打 ${number}。(号码已为您复制至剪切板)`);
  };
  return {
    /** For the `BlockedActionNotice` that tells why a call is refused. */
    notice,
    navigation,
    /** An earlier call has no answer yet; another one wouldn't be sent. */
    busy: writing,
    dial(params: CallBindRequest) {
      // The contacts may have loaded after the user left, and each number that the backend hands out counts as a call.
      if (navigation.isFocused()) write({ fetchName: 'callBind', params, success: openDialler, fail });
      else Toast.show(notDialled);
    },
    ringBack(params: CallBindRequest) {
      const success = () => {
        endPlayback();
        Toast.show('回拨成功，请稍等');
      };
      write({ fetchName: 'didBind', params, success, fail });
    },
  };
}
