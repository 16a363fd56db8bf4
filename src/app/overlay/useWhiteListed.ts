import { useEffect, useState } from 'react';
import { type CancelFlag, request } from '@/api/request';
import { useAppInfo } from '@/store/useAppInfo';

/** Whether this device may work without the required permissions; undefined as long as nobody knows. */
export function useWhiteListed(): boolean | undefined {
  const macAddress = useAppInfo(({ deviceInfo }) => deviceInfo.macAddress);
  const [answer, setAnswer] = useState<{ macAddress: string; listed: boolean }>();

  useEffect(() => {
    if (!macAddress) return;
    const cancelFlag: CancelFlag = {};
    let listed = false;
    request({
      fetchName: 'checkWhite',
      params: { macAddress },
      cancelFlag,
      success: (data) => {
        listed = data === true || (typeof data === 'number' && data !== 0);
      },
      final: () => setAnswer({ macAddress, listed }),
    });
    return () => cancelFlag.cancel?.();
  }, [macAddress]);

  return answer?.macAddress === macAddress ? answer?.listed : undefined;
}
