import { useEffect, useState } from 'react';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import { useAppInfo } from '@/store/useAppInfo';

const againAfter = 15_000;

/** Whether this device may work without the required permissions; undefined as long as nobody knows. */
export function useWhiteListed(): boolean | undefined {
  const macAddress = useAppInfo(({ deviceInfo }) => deviceInfo.macAddress);
  const [answer, setAnswer] = useState<{ macAddress: string; listed: boolean }>();

  useEffect(() => {
    if (!macAddress) return;
    const cancelFlag: CancelFlag = {};
    let timer: ReturnType<typeof setTimeout> | undefined;
    let listed = false;
    let told = false;
    const ask = () =>
      request({
        fetchName: 'checkWhite',
        params: { macAddress },
        cancelFlag,
        success: (data) => {
          listed = data === true || (typeof data === 'number' && data !== 0);
        },
        final(ok) {
          setAnswer({ macAddress, listed });
          // Asked again, or a device on the list would stay shut out until the app is restarted.
          if (!ok) timer = setTimeout(ask, againAfter);
        },
        fail({ message }) {
          if (!told) Toast.failedLoad(message);
          told = true;
        },
      });
    ask();
    return () => {
      clearTimeout(timer);
      cancelFlag.cancel?.();
    };
  }, [macAddress]);

  return answer?.macAddress === macAddress ? answer?.listed : undefined;
}
