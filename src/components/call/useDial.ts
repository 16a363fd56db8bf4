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
import { useWrite } from '@/store/useWrite';
import { missingFollows } from './missingFollows';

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
  return {
    /** For the `BlockedActionNotice` that tells why a call is refused. */
    notice,
    navigation,
    /** An earlier call has no answer yet; another one wouldn't be sent. */
    busy: writing,
    dial: (params: CallBindRequest) => write({ fetchName: 'callBind', params, success: openDialler, fail }),
    ringBack: (params: CallBindRequest) =>
      write({ fetchName: 'didBind', params, success: () => Toast.show('回拨成功，请稍等'), fail }),
  };
}

async function openDialler(answer: string) {
  const number = textAnswer(answer);
  if (!number) return Toast.show('未知错误');
  if (await openLink(`tel:${number}`)) return;
  copyText(number);
  Toast.show(`您的设备不支持该功能，请手动拨打 ${number}。(号码已为您复制至剪切板)`);
}
